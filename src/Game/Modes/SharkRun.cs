namespace LarderLane;

/// <summary>Towed by a shark.</summary>
public sealed partial class SharkRun : RunMode<SharkRun>
{
    public bool isActive, canReplaceRope;
    public LineRenderer? sharkLineRenderer;
    public Transform? lineTransform;
    public Curve lineCurve = Curve.Linear();

    public void SharkRunStop() => isActive = false;                 // [Later] hides the rope, puts the shark back

    public override IEnumerator Begin() => BackToRunning();         // [Later] the mode itself
}
