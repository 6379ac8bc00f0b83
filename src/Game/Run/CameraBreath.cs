namespace LarderLane;

/// <summary>Lets the view live: it widens a little as the run gets faster, and gives way when the runner lands.</summary>
public sealed class CameraBreath : Component
{
    /// <summary>Degrees of view at the highest speed, and seconds in which they come.</summary>
    const float Widening = 5, SecondsToWiden = 0.6f;

    /// <summary>The landing pushes the view down; a spring brings it back.</summary>
    const float PushPerSpeed = 0.25f, MostPush = 30, Stiffness = 260, Damping = 24;

    /// <summary>A push at the view comes back more slowly.</summary>
    const float ViewStiffness = 60, ViewDamping = 11, SpeedPerDegree = 20;

    /// <summary>With longer steps the spring would swing itself up.</summary>
    const float LongestStep = 0.04f;

    float _widening, _wideningSpeed, _dip, _dipSpeed, _fallSpeed, _view, _viewSpeed;

    protected override void Start() =>
        Character.Instance.OnLanding += _ => _dipSpeed -= MathF.Min(MostPush, -_fallSpeed * PushPerSpeed);

    /// <summary>Opens the view for a moment, about so many degrees; below 0 it narrows.</summary>
    public void Push(float degrees) => _viewSpeed = degrees * SpeedPerDegree;

    /// <summary>Adds to the pose that the camera has just taken.</summary>
    public void Breathe(Camera camera, float deltaTime)
    {
        var game = Game.Instance;
        _fallSpeed = game.character.verticalSpeed;
        float pace = Maths.InverseLerp(game.speed.min, game.speed.max, game.currentSpeed);
        _widening = Maths.SmoothDamp(_widening, pace * Widening, ref _wideningSpeed, SecondsToWiden, deltaTime);
        float step = MathF.Min(deltaTime, LongestStep);
        _dipSpeed += (-_dip * Stiffness - _dipSpeed * Damping) * step;
        _dip += _dipSpeed * step;
        _viewSpeed += (-_view * ViewStiffness - _viewSpeed * ViewDamping) * step;
        _view += _viewSpeed * step;
        camera.FieldOfView += _widening + _view;
        camera.Transform.Position += Vector3.UnitY * _dip;
    }
}
