namespace LarderLane;

/// <summary>A weighted entry of what a bag, a wheel or a gift pack can give.</summary>
public sealed class Card
{
    public CardType type = CardType.Gem;
    public IngredientType ingredientType = IngredientType.None;
    public SymbolType characterSymbolType = SymbolType.None;
    public CardBagType cardbagtype = CardBagType.None;

    /// <summary>It may be the one good card that opening ten bags at once promises.</summary>
    public bool canTenHit;
    public int percentNum;
    public int rewardNum;
    public int openCardIndex;
    public int getLevel;
    public int minNum = 1, maxNum = 3;

    /// <summary>How rare it looks: shards by their kind, all else by whether it counts among a bag's good cards.</summary>
    public SymbolQuality quality => type switch
    {
        CardType.CharSymbol => GlobalData.Instance.GetSymbolQualityByType(characterSymbolType),
        CardType.Gem => SymbolQuality.purple,
        _ => canTenHit ? SymbolQuality.orange : SymbolQuality.blue,
    };

    /// <summary>The key of what it is called.</summary>
    public string NameKey => type switch
    {
        CardType.Gem => "Box_Gems",
        CardType.Coin => "Box_Coins",
        CardType.Ingredient => GlobalData.Instance.GetIngredientData(ingredientType)?.LanguageKey_Title ?? "",
        _ => GlobalData.Instance.GetCharacterSymbolData(characterSymbolType)?.LanguageKey_Title ?? "",
    };

    public bool IsMoney => type is CardType.Gem or CardType.Coin;
}
