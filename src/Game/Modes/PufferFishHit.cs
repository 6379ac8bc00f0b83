namespace LarderLane;

/// <summary>Knocked about by a puffer fish.</summary>
public sealed partial class PufferFishHit : RunMode<PufferFishHit>
{
    public override IEnumerator Begin() => BackToRunning();         // [Later] the mode itself
}
