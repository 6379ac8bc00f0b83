namespace LarderLane;

/// <summary>Coins along a flight.</summary>
public sealed partial class InAirCoinsManager : Component
{
    public void ReleaseCoins() { }                                  // [Later]
}
