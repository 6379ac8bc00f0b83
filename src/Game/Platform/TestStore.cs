/*
 * Shows a shop window over the halted game and lets the player choose how a purchase ends. Show
 * builds the window from the price table and the money pack, if the product has one, and keeps the
 * caller's callback. Each button and Escape lead to End, which removes the window and reports the
 * result. PriceOf reads the same table, so the price the game asks for and the one shown here
 * agree.
 */
using static LarderLane.XGlobal.XReadOnly;

namespace LarderLane;

/// <summary>A store in which nothing is charged: every purchase can be made, cancelled or made to fail.</summary>
sealed class TestStore : Overlay
{
    /// <summary>
    /// In dollars, by billing id. An id missing here can still be opened in Show, where its price
    /// reads "-".
    /// </summary>
    static readonly Dictionary<int, double> prices = new()
    {
        [BuyGem40] = 0.99, [BuyGem105] = 1.99, [BuyGem220] = 3.99, [BuyGem480] = 7.99, [BuyGem1300] = 19.99, [BuyGem3000] = 39.99,
        [BuyCoin8000] = 0.99, [BuyCoin21000] = 1.99, [BuyCoin44000] = 3.99, [BuyCoin96000] = 7.99, [BuyCoin260000] = 19.99, [BuyCoin600000] = 39.99,
        [BuyNewYearChar] = 4.99, [BuyNewTamsyChar] = 4.99, [BuyGifts1] = 1.99, [BuyGifts2] = 4.99, [BuyGifts3] = 9.99,
        [BuyGiftsLimit1] = 0.99, [BuyGiftsLimit2] = 2.99, [BuyBalckFriday] = 4.99,
        [BuyGifts1_level3_8] = 1.99, [BuyGifts1_level9_] = 2.99, [BuyGifts2_level5_9] = 3.99, [BuyGifts2_level10_15] = 4.99, [BuyGifts2_level16_] = 6.99,
        [BuyGiftsLimit_Novice] = 0.99, [BuyGiftsLimit_Leading] = 2.99, [CampaignRole] = 3.99, [CampaignFood] = 1.99, [BuyBuildFood] = 1.99,
        [BuyCard1] = 0.99, [BuyCard10] = 7.99,
    };

    /// <summary>
    /// Set in Show before the window opens, and called by End.
    /// </summary>
    Action<PaymentResult> _done = null!;

    /// <summary>A product's price as the game asks for it; "{}" for what isn't sold.</summary>
    public static string PriceOf(int billingId) => !prices.TryGetValue(billingId, out double price) ? "{}"
        : Json.Write(new JsonObject { ["price_amount"] = price.ToString("0.00"), ["currency"] = "$" });

    public static void Show(int billingId, Action<PaymentResult> done)
    {
        var store = new TestStore { _done = done };
        // 0.99 becomes "$0.99". PriceOf, by contrast, keeps amount and currency in separate
        // fields.
        string price = prices.TryGetValue(billingId, out double amount) ? "$" + amount.ToString("0.00") : "-";
        store.Open(
            Widgets.Shade(),
            Widgets.Panel("Panel", 0, 0, 600, 640, "Store_Title").Holding(
                Widgets.Picture("Shelf", 0, 110, 500, 190, Skins.Inside, "D6ECFF").Holding(
                    Widgets.Picture("Icon", -150, 0, 130, 130, IconOf(billingId)),
                    Widgets.Label("Price", 70, 22, 280, 80, Lettering.Title, price),
                    Widgets.Label("Product", 70, -42, 280, 40, Lettering.Label,
                        MoneyPack.Of(billingId) is { } pack ? "x" + Text.Write(pack.Amount) : "")),
                Widgets.Saying("Note", 0, -22, 500, 56, Lettering.Body, "Store_Note"),
                Widgets.Button("StoreBuy", 0, -102, 500, 92, Skins.GreenButton, () => store.End(PaymentResult.Success), "Store_Buy", Icons.Get("check"))
                    .With(new AnswersKeys()),
                Widgets.Button("StoreCancel", -128, -212, 244, 80, Skins.BlueButton, () => store.End(PaymentResult.Cancel), "Store_Cancel"),
                Widgets.Button("StoreFail", 128, -212, 244, 80, Skins.CoralButton, () => store.End(PaymentResult.Failed), "Store_Fail")));
    }

    /// <summary>
    /// A money pack's own icon goes first; a product without a pack, or whose pack has no icon, is
    /// sorted by its id, with the gift for the rest.
    /// </summary>
    static Sprite? IconOf(int billingId) => MoneyPack.Of(billingId)?.Icon ?? Icons.Get(billingId switch
    {
        BuyNewYearChar or BuyNewTamsyChar or CampaignRole => "character",
        BuyCard1 or BuyCard10 => "cards",
        _ => "gift",
    });

    /// <summary>
    /// Escape counts as the cancel button, so the caller gets an answer this way too.
    /// </summary>
    public override void OnBack() => End(PaymentResult.Cancel);

    /// <summary>
    /// The window is told to go before the callback runs, so a fault in the callback cannot leave
    /// it standing with the game halted.
    /// </summary>
    void End(PaymentResult result)
    {
        Object.Destroy();
        _done(result);
    }
}
