namespace LarderLane;

/// <summary>Draws coins to the runner.</summary>
public sealed partial class CoinMagnet : CharacterAttachment<CoinMagnet>
{
    public bool IsActive;

    public void ReSetCoinMagnet(ClipPlayer player) { }              // [Later] the arm that holds the magnet

    public override bool ShouldPauseInFlypack => false;

    public override IEnumerator Begain()
    {
        yield break;                                                // [Later] the power-up itself
    }
}
