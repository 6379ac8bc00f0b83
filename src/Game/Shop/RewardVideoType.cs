namespace LarderLane;

/// <summary>Kinds of free-video buttons.</summary>
public enum RewardVideoType
{
    None, Gem, Coin, Card, Revive, Ingredient,
}
