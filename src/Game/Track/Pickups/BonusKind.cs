namespace LarderLane;

/// <summary>What the bonus tip shows.</summary>
public static class BonusKind
{
    public const int Box = 0, Coins = 1, Gem = 2;
}
