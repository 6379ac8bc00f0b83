/*
 * Hands out goods, finds their pictures and reads them from JSON. ClaimGoodsReward sends each line
 * to Claim, where the goods type decides which stock grows. Several enumerations name the same
 * things, so ConvertEnumType and GetGoodsIdByName cross from one to another by member name; a name
 * that is missing on the other side is logged and becomes a default value. GoodsIn builds the kind
 * of list that ClaimGoodsReward takes from the rows of the account service.
 */
namespace LarderLane;

/// <summary>Goods: what they are called, what they look like, and how they are handed out.</summary>
public sealed partial class XGlobal
{
    /// <summary>
    /// Passed on when a won box is claimed, whatever number the line of goods carries.
    /// </summary>
    const int OpensOfWonBox = 3;

    /// <summary>
    /// The texts are the names under which the counts are stored, so changing one would lose sight
    /// of keys already saved.
    /// </summary>
    public static readonly Stored<int> EpicBoxKeys = new("VipBoxKeyNum"), LegendBoxKeys = new("LegendBoxKeyNum");

    /// <summary>Hands out every line of a list. Only money, bags and ingredients can be doubled.</summary>
    public void ClaimGoodsReward(List<GoodsData>? goods, GoodsRewardPos source = GoodsRewardPos.None, bool isDouble = false)
    {
        // A null list counts as an empty one.
        foreach (var line in goods ?? []) Claim(line, isDouble ? 2 : 1);
    }

    static void Claim(GoodsData line, int factor)
    {
        var player = PlayerInfo.Instance;
        // For 50 pieces and a factor of 2, doubled is 100 and amount stays 50; each case below
        // picks the one that applies to it.
        int amount = line.goodsNum, doubled = amount * factor;
        switch (line.goodsType)
        {
            case GoodsType.Money:
                if (line.goodsId == GoodsId.Coin) player.amountOfCoins += doubled;
                else if (line.goodsId == GoodsId.Gem) player.amountOfKeys += doubled;
                // Sent for any line of money, even when its id is neither coins nor gems and
                // nothing was added.
                GameCloudDataManager.Instance.SendLocalGameData(false);
                break;
            // CardBagAllChar matches no other case either, so such a line books nothing.
            case GoodsType.CardBag when line.goodsId != GoodsId.CardBagAllChar:
                LocalDB.UpdateCardBagCount(ConvertEnumType<CardBagType>(line.goodsId.ToString()), doubled, true);
                break;
            case GoodsType.Ingredient:
                LocalDB.UpdateIngredientCount(ConvertEnumType<IngredientType>(line.goodsId.ToString()), doubled);
                break;
            case GoodsType.Symbol:
                player.CollectSymbol(ConvertEnumType<SymbolType>(line.goodsId.ToString()), amount);
                break;
            case GoodsType.Exp:
                LocalDB.UpdateCharacterExp(amount);
                break;
            case GoodsType.BoxKey:
                if (line.goodsId == GoodsId.EpicBoxKey) LocalDB.AddToStock(EpicBoxKeys, amount);
                else if (line.goodsId == GoodsId.LegendBoxKey) LocalDB.AddToStock(LegendBoxKeys, amount);
                break;
            case GoodsType.BuildIngredient:
                LocalDB.UpdateBuildIngredientCount(amount);
                break;
            case GoodsType.CardBox:
                // A box does not go into stock: it is opened at once, and other ids do nothing.
                if (line.goodsId == GoodsId.EpicBox) GlobalInit.Instance.OpenBoxPop(CardBagType.CardBagPurpleSymbol, OpensOfWonBox);
                else if (line.goodsId == GoodsId.LegendBox) GlobalInit.Instance.OpenBoxPop(CardBagType.CardBagOrangeSymbol, OpensOfWonBox);
                break;
            case GoodsType.HeadSprint:
                LocalDB.UpdateHeadSprintCount(amount);
                break;
            case GoodsType.HeadMultiple:
                LocalDB.UpdateHeadMultipleCount(amount);
                break;
            case GoodsType.HeadCointoBag:
                LocalDB.UpdateCoinToBagCount(amount);
                break;
            case GoodsType.PuzzleZuoluo:
                // Counts for skin 5 of Quillo, the same skin whose shards OpenSymbolBoxBag
                // replaces once it is owned; the next case does so for skin 1 of Bexel.
                LocalDB.UpdateCharCollectNumnew(CharacterType.Quillo, 5, amount);
                break;
            case GoodsType.PuzzleDianwan:
                LocalDB.UpdateCharCollectNumnew(CharacterType.Bexel, 1, amount);
                break;
        }
    }

    // ---- the same thing in several enumerations: the member's name leads from one to the other

    /// <summary>The member of that name, whatever its letter case; the first member when there is none.</summary>
    public static T ConvertEnumType<T>(string name) where T : struct, Enum =>
        TryMember(name, "vorn tip, Convert Enum Type Error ::: ", out T member) ? member : default;

    /// <summary>
    /// Falls back to FirstNone by name, where ConvertEnumType gives the value that is zero.
    /// </summary>
    public static GoodsId GetGoodsIdByName(string name) =>
        TryMember(name, "vorn tip, Parse GoodsId By Name Error ::: ", out GoodsId id) ? id : GoodsId.FirstNone;

    static bool TryMember<T>(string name, string complaint, out T member) where T : struct, Enum
    {
        // Besides names, this accepts a number written as text, even one that no member has.
        if (Enum.TryParse(name, ignoreCase: true, out member)) return true;
        // The stack trace is logged because the faulty name comes from the caller.
        GlobalInit.LogError($"{complaint}\n{Environment.StackTrace}\n\"{name}\" is no {typeof(T).Name}");
        return false;
    }

    /// <summary>Reads the number that the account service sends.</summary>
    public static GoodsType GetGoodsTypeByName(string text)
    {
        // The number is not compared with the members; Claim books nothing for a type it does not
        // know.
        if (int.TryParse(text, out int number)) return (GoodsType)number;
        GlobalInit.LogError($"Parse GoodsType Error ::::\n{Environment.StackTrace}\n\"{text}\" is no number");
        return GoodsType.None;
    }

    /// <summary>
    /// Both markers are shut out: FirstNone, LastNone and numbers beyond them all give FirstNone.
    /// </summary>
    public static GoodsId GetGoodsIdByIdx(int number) =>
        number is > (int)GoodsId.FirstNone and < (int)GoodsId.LastNone ? (GoodsId)number : GoodsId.FirstNone;

    /// <summary>Reads goods as the account service lists them; where it has none, there is no list.</summary>
    public static List<GoodsData> GoodsIn(JsonNode? rows)
    {
        // Entries of the array that are not objects are skipped. A row without goods_type is
        // logged and kept with type None.
        return rows is not JsonArray list ? [] :
            [.. list.OfType<JsonObject>().Select(static row => new GoodsData(
                GetGoodsTypeByName(row["goods_type"]?.ToString() ?? ""), GetGoodsIdByIdx(Number(row, "goods_id")), Number(row, "goods_num")))];

        // Going through text lets a count arrive as 12 or as "12"; a missing field counts as 0.
        static int Number(JsonObject row, string field) => row[field]?.ToString().AsNumber() ?? 0;
    }

    /// <summary>
    /// Null for types without a picture, such as CardBox, and for a box key with another id. Where
    /// a name has no counterpart, the picture of the default member is asked for.
    /// </summary>
    public static Sprite? GetGoodsSprite(GoodsType type, GoodsId id)
    {
        var catalogue = GlobalData.Instance;
        return type switch
        {
            GoodsType.Money => catalogue.GetPropSprite(ConvertEnumType<PropType>(id.ToString())),
            GoodsType.CardBag => catalogue.GetCardBagTexture(ConvertEnumType<CardBagType>(id.ToString())),
            GoodsType.Ingredient => catalogue.GetIngredientSprite(ConvertEnumType<IngredientType>(id.ToString())),
            GoodsType.Symbol => catalogue.GetCharacterSymbolHeadIconSprite(ConvertEnumType<SymbolType>(id.ToString())),
            GoodsType.Exp => catalogue.def_EXP_Sprite,
            GoodsType.BoxKey when id == GoodsId.EpicBoxKey => catalogue.EpicBoxKeySprite,
            GoodsType.BoxKey when id == GoodsId.LegendBoxKey => catalogue.LegendBoxKeySprite,
            GoodsType.BuildIngredient => catalogue.buildIngredientSprite,
            GoodsType.HeadSprint => catalogue.GetPropSprite(PropType.headstart),
            GoodsType.HeadMultiple => catalogue.GetPropSprite(PropType.scorebooster),
            GoodsType.HeadCointoBag => catalogue.GetPropSprite(PropType.headcointobag),
            _ => null,
        };
    }
}
