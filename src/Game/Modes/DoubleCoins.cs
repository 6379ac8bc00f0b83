namespace LarderLane;

/// <summary>Every coin counts twice.</summary>
public sealed partial class DoubleCoins : CharacterAttachment<DoubleCoins>
{
    public override bool ShouldPauseInFlypack => true;

    public override IEnumerator Begain()
    {
        yield break;                                                // [Later] the power-up itself
    }
}
