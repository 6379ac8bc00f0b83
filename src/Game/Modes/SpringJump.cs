namespace LarderLane;

/// <summary>The high jump off a spring.</summary>
public sealed partial class SpringJump : RunMode<SpringJump>
{
    public PropType powerType;
    public bool willShowPickup, isActive;
    public JumpCoinsManager? coinsManager;

    public Action? OnStart, OnHangtime, OnStop;

    public void NotifyOnStart() => OnStart?.Invoke();
    public void NotifyHangtime() => OnHangtime?.Invoke();
    public void NotifyOnStop() => OnStop?.Invoke();

    public override IEnumerator Begin() => BackToRunning();         // [Later] the mode itself
}
