namespace LarderLane;

/// <summary>Lets the view live: it widens a little as the run gets faster, and gives way when the runner lands.</summary>
public sealed class CameraBreath : Component
{
    /// <summary>Degrees of view at the highest speed, and seconds in which they come.</summary>
    const float Widening = 5, SecondsToWiden = 0.6f;

    /// <summary>The landing pushes the view down; a spring brings it back.</summary>
    const float PushPerSpeed = 0.09f, MostPush = 12, Stiffness = 260, Damping = 24;

    CharacterCamera _camera = null!;
    Character _runner = null!;
    float _widening, _wideningSpeed, _dip, _dipSpeed, _fallSpeed;

    protected override int Order => 10;

    protected override void Start()
    {
        _camera = Get<CharacterCamera>()!;
        _runner = Character.Instance;
        _runner.OnLanding += _ => _dipSpeed -= MathF.Min(MostPush, -_fallSpeed * PushPerSpeed);
    }

    protected override void LateUpdate()
    {
        if (_runner.verticalSpeed < 0) _fallSpeed = _runner.verticalSpeed;
        var game = Game.Instance;
        if (!_camera.Enabled || game.characterState == null || Time.Delta == 0) return;
        float pace = Maths.InverseLerp(game.speed.min, game.speed.max, game.currentSpeed);
        _widening = Maths.SmoothDamp(_widening, pace * Widening, ref _wideningSpeed, SecondsToWiden, Time.Delta);
        _dipSpeed += (-_dip * Stiffness - _dipSpeed * Damping) * Time.Delta;
        _dip += _dipSpeed * Time.Delta;
        _camera.Camera.FieldOfView += _widening;
        _camera.Transform.Position += Vector3.UnitY * _dip;
    }
}
