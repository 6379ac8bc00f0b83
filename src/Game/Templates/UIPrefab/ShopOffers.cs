using static LarderLane.Widgets;
using static LarderLane.XGlobal.XReadOnly;

namespace LarderLane;

/// <summary>The shop's offers, a page each. Some pages hold one for each stage of the game.</summary>
static class ShopOffers
{
    const float PageWidth = 660, Step = 668, Dots = 26, Middle = 96;

    public static SceneObject Make(ShopScreen shop, float width, float height)
    {
        float high = height - Dots - 16;
        var place = new RectTransform
        {
            Pivot = new(0, 0.5f), AnchoredPosition = new(shop.objmoveXpos, Dots / 2), SizeDelta = new(Step * shop.allOfferlistCount, high)
        };
        var row = new SceneObject("Offers", place) { Layer = Layers.UI };
        shop.Offerlistplane = row;
        Page(Gifts(BuyGiftsLimit_Novice, shop.OnBuyGiftsLimit_Novice));
        Page(Gifts(BuyGiftsLimit_Leading, shop.OnBuyGiftsLimit_Leading));
        Page(
            For(0, 8, Gifts(BuyGifts1_level3_8, shop.OnBuyGift1_level3_8)),
            For(9, int.MaxValue, Gifts(BuyGifts1_level9_, shop.OnBuyGift1_level9_)));
        Page(
            For(0, 9, Gifts(BuyGifts2_level5_9, shop.OnBuyGift2_level5_9)),
            For(10, 15, Gifts(BuyGifts2_level10_15, shop.OnBuyGift2_level10_15)),
            For(16, int.MaxValue, Gifts(BuyGifts2_level16_, shop.OnBuyGift2_level16_)));
        Page(Gifts(BuyBuildFood, shop.OnBuyGift1_BuildFood));
        Page(Look("Head_quillo_lion", "Name_Quillo7", BuyNewYearChar, shop.OnBuyNewYearChar));
        Page(Look("Head_tamsy_winter", "Name_Tamsy6", BuyNewTamsyChar, shop.OnBuyNewTamsyChar));

        var marks = Ui.Box("Dots", 0, -height / 2 + 16, width, Dots);
        shop.Dots = [.. Enumerable.Range(0, row.Children.Count).Select(i => Picture("Dot", (i - 3) * 30, 0, 18, 18, Icons.Get("coin")))];
        return Ui.Box("OfferPanel", 0, 0, width, height)
            .With(new Image(), new SliderSelectOfferlistinShop { curScreen = shop })
            .Holding(row, marks.Holding(shop.Dots),
                SideArrow("Before", -width / 2 + 22, Dots / 2, () => shop.OfferListChange(false)),
                SideArrow("Next", width / 2 - 22, Dots / 2, () => shop.OfferListChange(true)));

        void Page(params ReadOnlySpan<SceneObject> offers)
        {
            int number = row.Children.Count;
            row.Holding(Ui.At(new(0, 0.5f), "Page" + number, PageWidth / 2 + number * Step, 0, PageWidth, high).Holding(offers));
        }

        SceneObject For(int from, int to, SceneObject offer)
        {
            shop.Levelled.Add((from, to, offer));
            return offer;
        }

        SceneObject Gifts(int billingId, Action buy)
        {
            var pack = GiftPack.Of(billingId)!;
            var box = Hidden(Prop("Solid", -198, 4, 236, high - 40, pack.Model, "idle", 16));
            shop.Boxes.Add(box);
            var gifts = pack.Gifts;
            const float room = 368, gap = 4;
            float cell = Math.Min(106, room / gifts.Count - gap);
            var goods = Ui.Box("Gifts", Middle, 16, room, cell);
            for (int i = 0; i < gifts.Count; i++)
            {
                var card = Goods("Gift", (i - (gifts.Count - 1) / 2f) * (cell + gap), 0, cell);
                var goodsCell = card.Get<GoodsCell>()!;
                goodsCell.Show(XGlobal.ToGoods(gifts[i]));
                goodsCell.Amount.Style = Lettering.Small with { Size = 20 };
                goodsCell.Amount.Rect.Size = new(cell - 8, 28);
                goods.Holding(card);
            }
            return Offer(pack.Title, billingId, pack.Discount, buy, out _, box, goods);
        }

        SceneObject Look(string face, string title, int billingId, Action buy)
        {
            var offer = Offer(title, billingId, 0, buy, out var button,
                Picture("Face", -196, 4, 236, 236, Icons.Get(face)).With(new Breathes { Depth = 0.02f }),
                Saying("New", Middle, 22, 360, 50, Lettering.Big with { Size = 36 }, "Unlock_Look"), RosterCards.Sign(-82, -36, out var sign));
            button.Object.Holding(Hidden(Picture("Owned", 0, 4, 56, 56, Icons.Get("check"))));
            shop.Looks.Add((billingId, button, sign));
            return offer;
        }

        SceneObject Offer(string title, int billingId, float discount, Action buy, out Button button, params ReadOnlySpan<SceneObject> things)
        {
            var price = Label("Price", 0, 5, 190, 60, Lettering.Big, "...");
            var before = OldPrice("Before", -10, -high / 2 + 66, 30);
            button = new Button { Clicked = buy };
            return Ui.Stretched("Offer").With(new Image { Sprite = Skins.OfferCard, TakesTaps = false }).Holding(
                Ui.Stretched("Light", 18, 28, 18, 18).With(new ClipMask { Radius = 30 }).Holding(
                    Picture("Rays", -196, 0, 700, 700, Skins.Rays, new Color(1, 1, 1, 0.4f))
                        .With(new AutoRotate { axis = AutoRotate.Axis.Z, angularSpeed = 9, ignoreTimeScale = true }),
                    Picture("Glow", -196, 0, 380, 380, Skins.Glow, new Color(1, 1, 1, 0.55f)))).Holding(things).Holding(
                Saying("Title", Middle, high / 2 - 56, 400, 58, Lettering.Title with { Size = 44 }, title),
                Ui.Box("Buy", Middle + (discount == 0 ? 0 : 76), -high / 2 + 66, 230, 82)
                    .With(new Image { Sprite = Skins.GreenButton }, button).Holding(price),
                discount == 0 ? Hidden(before) : before)
                .With(new BillingBtnitem
                {
                    BillingID = billingId, discount = discount, original_price = before.Get<Text>(), discount_price = price.Get<Text>()
                });
        }
    }
}
