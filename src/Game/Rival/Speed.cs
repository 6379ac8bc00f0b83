namespace LarderLane;

/// <summary>The rival's own speed. It follows one of the tables of <see cref="SpeedManager"/>; what stands on the track changes it.</summary>
public sealed class Speed : Component
{
    /// <summary>He never gives his all.</summary>
    public const float Effort = 0.8f;

    const float SecondsOnTable = 2;

    readonly SpeedInfo _speed = new();
    SpeedManager manager = null!;

    public float currentLevelSpeed, currentSpeed;

    /// <summary>How much wider the view gets while he sprints.</summary>
    public float highSpeedFOV;

    /// <summary>He runs as fast as the player, whatever the tables say.</summary>
    public bool IsFriendAI;

    public event Action<float>? OnSpeedChanged;

    public SpeedInfo speed => _speed;

    protected override void Awake()
    {
        manager = SpeedManager.Instance;
        Begin(manager.normalSpeed);
    }

    void Begin(SpeedInfo table)
    {
        _speed.Reset(table);
        currentLevelSpeed = currentSpeed = SetSpeed(0, true);
    }

    public float SetSpeed(float t, bool rising) => manager.SetSpeed(t, _speed, rising);
    public void ResetSpeed() => _speed.Reset(manager.raceSpeed);
    public void SetCurrentSpeedToLevelSpeed() => currentSpeed = currentLevelSpeed;

    public void Intro()
    {
        StopAllRoutines();
        Begin(manager.raceSpeed);
        OnSpeedChanged?.Invoke(currentSpeed);
    }

    public void OnUpdate(float X)
    {
        if (IsFriendAI)
        {
            currentLevelSpeed = currentSpeed = Game.Instance.currentSpeed * X;
            return;
        }
        currentLevelSpeed = SetSpeed(SecondsOnTable, false);
        currentSpeed = currentLevelSpeed * Effort;
    }

    // ---- what the track tells him

    public void ActivateHighSpeedInfo(bool ishaloing) => _speed.Reset(manager.highSpeed);
    public void ActivateLowSpeedInfo() => _speed.Reset(manager.lowSpeed);
    public void DeactivateLowSpeedInfo() => ResetSpeed();

    public void DeactivateHighSpeedInfo(Action? then) => StartRoutine(SlowDown(then, () =>
    {
        const float hurry = 0.5f, usual = 150;
        _speed.min = currentLevelSpeed;
        _speed.max = manager.raceSpeed.max;
        return hurry * usual / _speed.min;
    }));

    public void ActivateSprintSpeed()
    {
        _speed.Reset(manager.sprintSpeed);
        currentLevelSpeed = MathF.Max(currentLevelSpeed, _speed.min);
        Widen(highSpeedFOV);
    }

    public void DeactivateSprintSpeed(Action? then)
    {
        StartRoutine(SlowDown(then, () =>
        {
            const float hurry = 0.1f;
            (_speed.min, _speed.max) = (manager.sprintSpeed.max, manager.raceSpeed.max);
            return hurry;
        }));
        Widen(0);
    }

    /// <param name="then">Called once he is no faster than the race.</param>
    /// <param name="change">Sets the ends of the table; answers how much quicker than usual it is passed.</param>
    IEnumerator SlowDown(Action? then, Func<float> change)
    {
        float hurry = change(), gain = manager.GetAcc(manager.raceSpeed);
        _speed.rampUpDuration = gain == 0 ? 0 : MathF.Abs(_speed.max - _speed.min) / gain * hurry;
        while (currentLevelSpeed > _speed.max) yield return null;
        then?.Invoke();
    }

    void Widen(float by)
    {
        var camera = CharacterCamera.Instance.Camera;
        StartRoutine(nameof(resetFov), resetFov(camera, camera.FieldOfView, (Running.Instance.cameraFOV + by) / camera.Aspect));
    }

    IEnumerator resetFov(Camera camera, float from, float to)
    {
        for (float factor = 0; factor < 1 && Game.Instance.IsInGame.Value;)
        {
            factor += Time.Delta;
            camera.FieldOfView = Maths.Lerp(from, to, factor);
            yield return null;
        }
    }
}
