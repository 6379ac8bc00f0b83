/*
 * Builds the popups for two kinds of owner: a PackPopup with a hidden panel for each billing id,
 * and a CampaignPopup with one panel whose goods the popup has to fill. Both use Gifts for the row
 * of cells and BuyButton for the price. BuyButton comes with an empty click, so its caller must
 * set Clicked afterwards, as both do.
 */
using static LarderLane.Widgets;

namespace LarderLane;

/// <summary>The popups that sell packs look alike: the box on its stage, what is in it, and the price on the button.</summary>
static class PackOffers
{
    const float Width = 640, Height = 900, Row = 556;

    public static SceneObject Make(PackPopup popup, params ReadOnlySpan<int> billingIds)
    {
        var root = Ui.Stretched(popup.GetType().Name).With(popup).Holding(Shade(alpha: 0.75f));
        // An id for which GiftPack.Of returns null gets past the ! and throws in Panel.
        foreach (int billingId in billingIds) root.Holding(Panel(popup, GiftPack.Of(billingId)!));
        // Has to follow the loop, as each call of Panel adds an offer; the close buttons then
        // stand in the order of the offers.
        popup.clsoeBtns = [.. popup.Offers.Select(static offer => offer.Panel.Find("Close")!)];
        return root;
    }

    static SceneObject Panel(PackPopup popup, GiftPack pack)
    {
        var gifts = Gifts(pack.Gifts.Count, out var cells);
        for (int i = 0; i < cells.Length; i++) cells[i].Show(XGlobal.ToGoods(pack.Gifts[i]));
        var before = OldPrice("Before", 0, -252, 36);
        var button = BuyButton(pack.BillingId, pack.Discount, before.Get<Text>());
        // the enter key closes it: nobody buys by a key that he pressed for something else
        var panel = Widgets.Panel("Panel" + pack.BillingId, 0, 0, Width, Height, pack.Title).Holding(
            Stage(0, 174, Row, 400, pack.Tone, Prop("Box", 0, 0, 460, 350, pack.Model, "idle", 14)), gifts, before, button,
            CloseButton(Width, Height, popup.OnClose).With(new AnswersKeys(), new CanvasGroup(), new Appears()));
        // The offer needs the finished panel and button, and the click needs the offer, so the
        // click is set last.
        var offer = new PackPopup.Offer(pack, panel, button.Get<Button>()!);
        offer.Buy.Clicked = () => popup.Buy(offer);
        popup.Offers.Add(offer);
        return Hidden(panel);
    }

    /// <summary>The pack of a campaign: it changes, and it goes after some days.</summary>
    public static SceneObject Make(CampaignPopup popup, string title, Tone tone, int billingId, SceneObject thing)
    {
        const int most = 4;
        var time = Countdown("Time", Row / 2 - 104, 340, 190, 52);
        // The popup keeps the same clock that sits on the object with the text, so setting the one
        // moves the other.
        time.Find("Text")!.With(popup.timeTXT = new CampaignClock());
        // These cells stay empty here and go to the popup, whereas Panel fills its own from the
        // pack at once.
        var gifts = Gifts(most, out var cells, -160);
        popup.Gifts = [.. cells];
        var button = BuyButton(billingId);
        button.Get<Button>()!.Clicked = popup.OnClickBuy;
        return Ui.Stretched(nameof(CampaignPopup)).With(popup).Holding(Shade(alpha: 0.75f),
            Widgets.Panel("Panel", 0, 0, Width, Height, title).Holding(
                Stage(0, 174, Row, 400, tone, thing), time, gifts, button,
                CloseButton(Width, Height, popup.OnClickClsoe).With(new AnswersKeys())));
    }

    /// <summary>A row for what is in a pack.</summary>
    static SceneObject Gifts(int count, out GoodsCell[] cells, float y = -124)
    {
        const float gap = 10;
        // As large as fits with the gaps, at most 150: four cells give (556 + 10) / 4 - 10 =
        // 131.5, three would give 178.7 and are cut to 150. A count of 0 divides as float, ends at
        // 150 and makes an empty row.
        float size = Math.Min(150, (Row + gap) / count - gap);
        cells = new GoodsCell[count];
        var gifts = Ui.Box("Gifts", 0, y, Row, size * 1.06f).With(new RowLayout { Spacing = gap });
        for (int i = 0; i < count; i++)
        {
            var card = Goods("Gift", 0, 0, size);
            cells[i] = card.Get<GoodsCell>()!;
            cells[i].Amount.Style = Lettering.Count with { Size = size * 0.21f };             // here the numbers are what counts
            cells[i].Amount.Rect.Size = new(size - 28, size * 0.3f);
            gifts.Holding(card);
        }
        return gifts;
    }

    static SceneObject BuyButton(int billingId, float discount = 0, Text? before = null)
    {
        var price = Label("Price", 0, 5, 340, 78, Lettering.Huge with { Size = 58 }, "...");
        // A campaign passes neither discount nor old price, so original_price is null there. The
        // dots in the price stand until something writes to discount_price.
        return MainButton("Buy", 0, 104 - Height / 2, 400, static () => { }, "", byKeys: false).With(
            new BillingBtnitem { BillingID = billingId, discount = discount, original_price = before, discount_price = price.Get<Text>() }).Holding(price);
    }
}
