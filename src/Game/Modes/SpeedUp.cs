namespace LarderLane;

/// <summary>The sprint over a speed strip.</summary>
public sealed partial class SpeedUp : RunMode<SpeedUp>
{
    public Action? OnStart, OnStop;

    public void NotifyOnStart() => OnStart?.Invoke();
    public void NotifyOnStop() => OnStop?.Invoke();

    public override IEnumerator Begin() => BackToRunning();         // [Later] the mode itself
}
