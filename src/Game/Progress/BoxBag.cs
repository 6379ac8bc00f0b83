namespace LarderLane;

/// <summary>A weighted entry of a shard box.</summary>
public sealed class BoxBag
{
    public CardType cardType = CardType.Coin;
    public IngredientType ingredientType = IngredientType.None;
    public SymbolType characterSymbolType = SymbolType.None;
    public CardBagType cardbagtype = CardBagType.None;
    public int percentNum = 10;
    public int getLevel;
    public int getMin = 20, getMax = 30;
}
