namespace LarderLane;

/// <summary>The curved runway.</summary>
public sealed partial class CurvedRunway : RunMode<CurvedRunway>
{
    public bool isActive;
    public Spline? spline;
    public CurvedCameraConfig? curvedCameraConfig;
    public AudioSource? curvedAudioSource;

    public event Action? OnCurvedRunwayStart, OnCurvedRunwayJump, OnCurvedRunwayFly, OnCurvedRunwayFlyToHang, OnCurvedRunwayHangTime, OnCurvedRunwayLanding,
        OnCurvedRunwayRoll, OnCurvedRunwayRollToRun, OnCurvedRunwaySprint, OnCurvedRunwayStop;

    public void NotifyOnStart() => OnCurvedRunwayStart?.Invoke();
    public void NotifyOnJump() => OnCurvedRunwayJump?.Invoke();
    public void NotifyOnFly() => OnCurvedRunwayFly?.Invoke();
    public void NotifyOnFlyToHang() => OnCurvedRunwayFlyToHang?.Invoke();
    public void NotifyOnHangTime() => OnCurvedRunwayHangTime?.Invoke();
    public void NotifyOnLanding() => OnCurvedRunwayLanding?.Invoke();
    public void NotifyOnRoll() => OnCurvedRunwayRoll?.Invoke();
    public void NotifyOnRollToRun() => OnCurvedRunwayRollToRun?.Invoke();
    public void NotifyOnCurvedSprint() => OnCurvedRunwaySprint?.Invoke();
    public void NotifyOnStop() => OnCurvedRunwayStop?.Invoke();

    public override IEnumerator Begin() => BackToRunning();         // [Later] the mode itself
}
