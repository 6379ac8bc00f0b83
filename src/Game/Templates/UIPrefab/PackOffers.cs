using static LarderLane.Widgets;

namespace LarderLane;

/// <summary>The popups that sell packs look alike: the box on its stage, what is in it, and the price on the button.</summary>
static class PackOffers
{
    const float Width = 640, Height = 900, Row = 556;

    public static SceneObject Make(PackPopup popup, params ReadOnlySpan<int> billingIds)
    {
        var root = Ui.Stretched(popup.GetType().Name).With(popup).Holding(Shade(alpha: 0.75f));
        foreach (int billingId in billingIds) root.Holding(Panel(popup, GiftPack.Of(billingId)!));
        popup.clsoeBtns = [.. popup.Offers.Select(static offer => offer.Panel.Find("Close")!)];
        return root;
    }

    static SceneObject Panel(PackPopup popup, GiftPack pack)
    {
        const float gap = 10;
        float cell = Math.Min(150, (Row + gap) / pack.Gifts.Count - gap);
        var gifts = Ui.Box("Gifts", 0, -124, Row, cell * 1.06f).With(new RowLayout { Spacing = gap });
        foreach (var gift in pack.Gifts)
        {
            var card = Goods("Gift", 0, 0, cell);
            var goods = card.Get<GoodsCell>()!;
            goods.Show(XGlobal.ToGoods(gift));
            goods.Amount.Style = Lettering.Count with { Size = cell * 0.21f };             // here the numbers are what counts
            goods.Amount.Rect.Size = new(cell - 28, cell * 0.3f);
            gifts.Holding(card);
        }
        var before = OldPrice("Before", 0, -252, 36);
        var price = Label("Price", 0, 5, 340, 78, Lettering.Huge with { Size = 58 }, "...");
        var button = MainButton("Buy", 0, 104 - Height / 2, 400, static () => { }, "", byKeys: false)
            .With(new BillingBtnitem
            {
                BillingID = pack.BillingId, discount = pack.Discount, original_price = before.Get<Text>(), discount_price = price.Get<Text>()
            }).Holding(price);
        // the enter key closes it: nobody buys by a key that he pressed for something else
        var panel = Widgets.Panel("Panel" + pack.BillingId, 0, 0, Width, Height, pack.Title).Holding(
            Stage(0, 174, Row, 400, pack.Tone, Prop("Box", 0, 0, 460, 350, pack.Model, "idle", 14)), gifts, before, button,
            CloseButton(Width, Height, popup.OnClose).With(new AnswersKeys(), new CanvasGroup(), new Appears()));
        var offer = new PackPopup.Offer(pack, panel, button.Get<Button>()!);
        offer.Buy.Clicked = () => popup.Buy(offer);
        popup.Offers.Add(offer);
        return Hidden(panel);
    }
}
