namespace LarderLane;

/// <summary>Rewards of the daily sign-in.</summary>
public enum DailyLandingRewardType
{
    Coins, Chest, Keys, Ingredient, CharacterSymbol, EpicBoxKey, LegendBoxKey, BuildIngredient,
}
