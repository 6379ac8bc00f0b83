namespace LarderLane;

/// <summary>The pages of the shop.</summary>
public enum ShopTabType
{
    Card, Gem, Coin, None,
}
