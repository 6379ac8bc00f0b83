namespace LarderLane;

/// <summary>Kinds of goods.</summary>
public enum GoodsType
{
    None, Money, CardBag, Ingredient, Symbol, Exp, BoxKey, BuildIngredient, CardBox, HeadSprint, HeadMultiple,
    HeadCointoBag, PuzzleZuoluo, PuzzleDianwan,
}
