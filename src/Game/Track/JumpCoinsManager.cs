namespace LarderLane;

/// <summary>Coins above a spring.</summary>
public sealed partial class JumpCoinsManager
{
    public void ReleaseCoins() { }                                  // [Later]
}
