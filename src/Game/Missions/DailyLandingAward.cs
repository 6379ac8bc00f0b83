/*
 * Holds one gift of a sign-in day and turns it into goods the game can hand out.
 * DailyLandingAwards.LoadFile fills it through Parse, which returns the same object so that the
 * calls chain. DailyLandingHelp then calls ToGoods, where type decides which of the other fields
 * count.
 */
namespace LarderLane;

/// <summary>One award of a sign-in day.</summary>
public sealed class DailyLandingAward
{
    public DailyLandingRewardType type;
    public IngredientType ingredientType;
    public SymbolType symbolType = SymbolType.Q_Tovin;
    public int Amount = 1;
    public Chest.Type chestType;

    /// <summary>What the calendar hands out for it; nothing for a chest.</summary>
    public GoodsData? ToGoods(int times) => type switch
    {
        DailyLandingRewardType.Coins => new(GoodsType.Money, GoodsId.Coin, Amount * times),
        DailyLandingRewardType.Keys => new(GoodsType.Money, GoodsId.Gem, Amount * times),
        DailyLandingRewardType.Ingredient => new(GoodsType.Ingredient, GlobalData.Instance.CoverIngredientToGoodId(ingredientType), Amount * times),
        DailyLandingRewardType.CharacterSymbol => new(GoodsType.Symbol, GlobalData.Instance.ConverSymbolTypeToGoodId(symbolType), Amount * times),
        DailyLandingRewardType.EpicBoxKey => new(GoodsType.BoxKey, GoodsId.EpicBoxKey, Amount * times),
        DailyLandingRewardType.LegendBoxKey => new(GoodsType.BoxKey, GoodsId.LegendBoxKey, Amount * times),
        DailyLandingRewardType.BuildIngredient => new(GoodsType.BuildIngredient, GoodsId.BuildIngredient, Amount * times),
        _ => null,
    };

    /// <summary>Reads a kind, an amount and a chest; unknown names keep the defaults.</summary>
    public DailyLandingAward Parse(string text)
    {
        // Text that holds no JSON object leaves the award as it was: one that is newly made stays
        // at Coins, 1.
        if (Json.Parse(text) is not JsonObject award) return this;
        ReadName(award["type"], ref type);
        if (award["Amount"] is { } amount) Amount = (int)amount;
        ReadName(award["chestType"], ref chestType);
        return this;

        void ReadName<T>(JsonNode? name, ref T value) where T : struct, Enum
        {
            if (name == null) return;
            // TryParse minds upper and lower case and takes digits too: "Keys" and "2" both give
            // Keys. A name it does not know is logged and value keeps what it had.
            if (Enum.TryParse(name.ToString(), out T known)) value = known;
            else GlobalInit.Log(text + "Parse Error.");
        }
    }
}
