namespace LarderLane;

/// <summary>More points for every metre.</summary>
public sealed partial class DoubleScoreMultiplier : CharacterAttachment<DoubleScoreMultiplier>
{
    public override bool ShouldPauseInFlypack => false;

    public override IEnumerator Begain()
    {
        yield break;                                                // [Later] the power-up itself
    }
}
