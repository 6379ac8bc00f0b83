namespace LarderLane;

/// <summary>The sprint over a speed strip.</summary>
public sealed partial class SpeedUp : RunMode<SpeedUp>
{
    public override IEnumerator Begin() => BackToRunning();         // [Later] the mode itself
}
