namespace LarderLane;

/// <summary>Towed by a shark.</summary>
public sealed partial class SharkRun : RunMode<SharkRun>
{
    public bool isActive, canReplaceRope;

    /// <summary>The runner's first clip of the tow is playing; his last one is this long.</summary>
    public bool isInStart;
    public float sharkExitAlltime;
    public LineRenderer? sharkLineRenderer;
    public Transform? lineTransform;
    public Curve lineCurve = Curve.Linear();

    public void SharkRunStop() => isActive = false;                 // [Later] hides the rope, puts the shark back

    public event Action? OnSharkRunStart, OnSharkStartExit, OnSharkExit, OnSharkRunStop;

    public void NotifySharkRunStart() => OnSharkRunStart?.Invoke();
    public void NotifySharkStartExit() => OnSharkStartExit?.Invoke();
    public void NotifySharkExit() => OnSharkExit?.Invoke();
    public void NotifySharkRunStop() => OnSharkRunStop?.Invoke();

    public override IEnumerator Begin() => BackToRunning();         // [Later] the mode itself
}
