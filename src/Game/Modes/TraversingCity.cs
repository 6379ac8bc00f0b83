namespace LarderLane;

/// <summary>The way from one city into the next.</summary>
public sealed partial class TraversingCity : RunMode<TraversingCity>
{
    public override IEnumerator Begin() => BackToRunning();         // [Later] the mode itself
}
