namespace LarderLane;

/// <summary>What a card gives.</summary>
public enum CardType
{
    Gem, Coin, Ingredient, CharSymbol, CardBag, BuildIngredient, HeadSprint, HeadMultiple, HeadCoinToBag,
}
