namespace LarderLane;

/// <summary>What a price is paid with.</summary>
public enum PriceType
{
    free, symbols, coins, gems, money, playerLevel, buildIngredient, activityCollection,
}
