namespace LarderLane;

/// <summary>Lets the view live: it widens a little as the run gets faster, gives way when the runner lands, and takes the blow out of a sudden speed.</summary>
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

    /// <summary>Where the runner's speed changes from one frame to the next, the view comes after him in some three times these seconds.</summary>
    const float SecondsToCatchUp = 0.1f;

    /// <summary>No ride changes his speed by so much: he has been put elsewhere.</summary>
    const float Elsewhere = 600;

    /// <summary>After a longer time without a look at him his speed says nothing.</summary>
    const float LongestLook = 0.1f;

    /// <summary>Degrees by which the view opens for each unit a second that he loses at once.</summary>
    const float ViewPerBrake = 0.03f;
    const float HardBrake = 60;

    float _lag, _lagSpeed, _speed, _z;
    double _seen;

    float _widening, _wideningSpeed, _dip, _dipSpeed, _fallSpeed, _view, _viewSpeed;

    protected override void Start() =>
        Character.Instance.OnLanding += _ => _dipSpeed -= MathF.Min(MostPush, -_fallSpeed * PushPerSpeed);

    /// <summary>A new run begins as calm as the first one.</summary>
    public void Rest() => _widening = _wideningSpeed = _dip = _dipSpeed = _view = _viewSpeed = 0;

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
        KeepPace(game.character.Transform.Position.Z, deltaTime);
        camera.Transform.Position += new Vector3(0, _dip, _lag);
    }

    /// <summary>The view keeps its speed for a moment when the runner's changes.</summary>
    void KeepPace(float z, float deltaTime)
    {
        float since = (float)(Time.Now - _seen);
        if (since <= 0) return;                                     // the same moment, seen again
        float speed = (z - _z) / since, change = speed - _speed;
        (_z, _speed, _seen) = (z, speed, Time.Now);
        if (MathF.Abs(change) > Elsewhere || since > LongestLook) _lag = _lagSpeed = 0;
        else if (Game.Instance.characterState != CurvedRunway.Instance)         // there the view goes around him
        {
            _lagSpeed -= change;
            if (change < -HardBrake) Push(-change * ViewPerBrake);
        }
        _lag = Maths.SmoothDamp(_lag, 0, ref _lagSpeed, SecondsToCatchUp, deltaTime);
    }
}
