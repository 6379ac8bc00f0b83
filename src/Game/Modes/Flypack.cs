namespace LarderLane;

/// <summary>Flying with the jetpack.</summary>
public sealed partial class Flypack : RunMode<Flypack>
{
    public bool headStart, activateHeadstart, isActive, IsInLanding;
    public PropType powerType;
    public float characterChangeTrackLength = 30;

    /// <summary>How long the empty jetpack falls, how far ahead of the runner it drifts, and how high it still is.</summary>
    public float boomFlyTime = 1, boomFlyZ_Ratio = 2;
    public Curve boomFlyDownCurve = Curve.Linear(1, 0);
    public InAirCoinsManager? coinsManager;

    public void EndFly() { }                                        // [Later] ends the flight at once

    public Action? OnStart, OnFlyAheadStart, OnFlyAheadEnd, OnFlyEndToLanding, OnStop;
    public Action<float>? OnFlyAheadUpdate;
    public event Action? OnHidTurboHeadstartButtons, OnStartFlyDown, OnDeactivateTurboHeadstart;

    public void NotifyOnStart() => OnStart?.Invoke();
    public void NotifyOnStop()
    {
        OnStop?.Invoke();
        IsInLanding = false;
    }

    public override IEnumerator Begin() => BackToRunning();         // [Later] the mode itself
}
