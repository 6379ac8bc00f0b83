using static LarderLane.XGlobal.XReadOnly;

namespace LarderLane;

/// <summary>
/// Gifts that the store sells together, from some level of the player on. The discount is the share that is left of what they cost alone.
/// </summary>
public sealed record GiftPack(int BillingId, string Title, string Model, Tone Tone, float Discount, List<Card> Gifts, int FromLevel = 0)
{
    static GiftPack[] All => field ??= Make(GlobalData.Instance);

    public static GiftPack? Of(int billingId) => Array.Find(All, pack => pack.BillingId == billingId);

    static GiftPack[] Make(GlobalData tables) =>
    [
        new(BuyGiftsLimit_Novice, "Shop_Starter", "box_wood", Tones.Orange, 0.5f, tables.BuyGiftsNovice_Data),
        new(BuyGiftsLimit_Leading, "Shop_Champion", "box_blue", Tones.Sky, 0.55f, tables.BuyGiftsLeading_Data),
        new(BuyGifts1_level3_8, "Menu_Sale", "box_purple", Tones.Violet, 0.81f, tables.BuyGifts1_Level3_8Data, 3),
        new(BuyGifts1_level9_, "Menu_Sale", "box_purple", Tones.Violet, 0.6f, tables.BuyGifts1_Level9_Data, 9),
        new(BuyGifts2_level5_9, "Menu_Discount", "box_gold", Tones.Yellow, 0.65f, tables.BuyGifts2_Level5_9Data, 5),
        new(BuyGifts2_level10_15, "Menu_Discount", "box_gold", Tones.Yellow, 0.7f, tables.BuyGifts2_Level10_15Data, 10),
        new(BuyGifts2_level16_, "Menu_Discount", "box_gold", Tones.Yellow, 0.7f, tables.BuyGifts2_Level16_Data, 16),
        new(BuyBuildFood, "Shop_Builder", "gift", Tones.Teal, 0.81f, tables.BuyGifts1_Level3_8Data),
    ];
}
