using static LarderLane.Widgets;

namespace LarderLane;

/// <summary>The shop's small things for every day: two videos, shards of one look, and head starts.</summary>
static class ShopItems
{
    const int Columns = 3;
    const float Gap = 8, Heading = 56;

    public static SceneObject Make(ShopScreen shop, float width, float height)
    {
        var cell = new Vector2((width - 20 - Gap * (Columns - 1)) / Columns, (height - Heading - 46 - Gap) / 2);
        float high = 15 - Heading / 2 + (cell.Y + Gap) / 2, low = high - cell.Y - Gap;

        // who has seen all videos of the day can still buy the rest
        shop.cardPanel = Row("Videos", 0).With(new ContentFitter { Horizontal = true, Vertical = false }).Holding(
            shop.FreeVideo_Card = Video(UICardItem.FreeGems, "Gems1", "Box_Gems", UICardItem.GemsAVideo, static item => item.OnClickVideoBuyGem()),
            shop.FreeVideo_Gem = Video(UICardItem.FreeCoins, "Coins1", "Box_Coins", UICardItem.CoinsAVideo,
                static item => item.OnClickBuyIngredient()));
        return Ui.Box("Today", 0, 0, width, height).Holding(
            Ui.Stretched("Field", 0, 4, 0, 26).With(new Image { Sprite = Skins.Wells[Tones.Leaf], TakesTaps = false }),
            Row("High", high).Holding(
                shop.cardPanel, Sold(UICardItem.Shards, "Head_quillo", "", PriceType.gems, 0, static item => item.OnClickBuySymbol())),
            Row("Low", low).Holding(
                Sold(UICardItem.Sprint, "HeadStart", "Box_Sprint", PriceType.coins, 400, static item => item.OnClickBuySprint()),
                Sold(UICardItem.Multiple, "ScoreBooster", "Box_Multiple", PriceType.coins, 600, static item => item.OnClickBuyMultiple()),
                Sold(UICardItem.CoinToBag, "CoinsToBag", "Box_CoinBag", PriceType.gems, 5, static item => item.OnClickBuyCoinToBag())),
            Ribbon("Title", 0, height / 2 - 30, 360, 64, "Mission_Today"));

        SceneObject Row(string name, float y) => Ui.Box(name, 0, y, width - 20, cell.Y).With(new RowLayout { Spacing = Gap });

        SceneObject Video(int index, string icon, string key, int amount, Action<UICardItem> clicked)
        {
            var item = Item(index, icon, key, out var tile);
            item.canGetNum = Left(tile, cell);
            item.videoBtn = Ui.Box("Video", 0, -cell.Y / 2 + 46, cell.X - 24, 62)
                .With(new Image { Sprite = Skins.BlueButton }, new Button { Clicked = () => clicked(item) })
                .Holding(VideoPrize(cell.X - 24, 62, index == UICardItem.FreeGems ? "gem" : "coin", "+" + amount)).ForVideo();
            tile.Holding(item.videoBtn);
            var clock = Countdown("Clock", 0, -cell.Y / 2 + 46, cell.X - 40, 44);
            var time = clock.GetInChildren<Text>();
            if (index == UICardItem.FreeGems) item.toNextTime = time;
            else tile.With(new FreeCountDownShow
            {
                _shopscreen = shop, type = RewardVideoType.Coin, countDownTxt = time, videobtn = item.videoBtn, TimeCountshow = clock
            });
            return tile.Holding(Hidden(clock));
        }

        SceneObject Sold(int index, string icon, string key, PriceType money, int price, Action<UICardItem> clicked)
        {
            var item = Item(index, icon, key, out var tile);
            var button = PriceButton("Buy", 0, -cell.Y / 2 + 46, cell.X - 24, 62, money, price, () => clicked(item));
            item.curItemPrice = price;
            item.priceNum = button.GetInChildren<PriceTag>()!.Amount;
            if (index == UICardItem.Shards)
            {
                item.symbolPrices = [12, 25, 50];
                item.canGetNum = Left(tile, cell);
                tile.Holding(Label("Number", cell.X / 2 - 42, -18, 60, 40, Lettering.Count, "x" + UICardItem.ShardsAPurchase));
            }
            else
            {
                var stock = Picture("Stock", cell.X / 2 - 47, 36, 68, 38, Skins.Pill)
                    .Holding(Picture("Bag", -16, 1, 28, 28, Icons.Get("bag")), Label("Text", 13, 1, 34, 30, Lettering.Small with { Size = 22 }));
                item.hasNum = stock.GetInChildren<Text>();
                tile.Holding(stock);
            }
            return tile.Holding(button);
        }

        UICardItem Item(int index, string icon, string key, out SceneObject tile)
        {
            float size = cell.Y - 128;
            var item = new UICardItem { ItemIndex = index, shopscreen = shop };
            var name = Saying("Name", 0, cell.Y / 2 - 30, cell.X - 28, 36, Lettering.Label with { Size = 26 }, key);
            item.ingredientLan = name.Get<LanguageLocal>();
            var picture = Picture("Picture", -18, cell.Y / 2 - 50 - size / 2, size, size, Icons.Get(icon)).With(item.anim = Bouncing());
            item.rewardIcon = picture.Get<Image>();
            tile = Ui.Box("Item" + index, 0, 0, cell.X, cell.Y)
                .With(new Image { Sprite = Skins.Card }, item, new Button { Clicked = item.OnClick, Sound = "" })
                .Holding(Ui.Stretched("Field", 10, 16, 10, 10).With(new Image { Sprite = Skins.Wells[Tones.Sky], TakesTaps = false }),
                    Picture("Glow", -18, 20, cell.X, cell.X, Skins.Glow, new Color(1, 1, 1, 0.5f)), picture, name);
            shop.cardItemList.Add(item);
            return item;
        }
    }

    /// <summary>How often it can be had today.</summary>
    static Text Left(SceneObject tile, Vector2 cell)
    {
        var badge = Picture("Left", cell.X / 2 - 36, 34, 50, 50, Skins.Badge)
            .Holding(Label("Text", 0, 1, 38, 36, Lettering.Small with { Size = 25 }));
        tile.Holding(badge);
        return badge.GetInChildren<Text>()!;
    }

    /// <summary>A tap lets the picture bounce.</summary>
    static StateAnimator Bouncing() => new()
    {
        RealTime = true,
        States = [new("Rest", new Clip("Rest", 0.1f).Scale("", (0, 1), (0.1f, 1))), Bounce("Front"), Bounce("Back")],
        Transitions = [new("State", 0, "Front"), new("State", 1, "Back")],
    };

    static AnimatorState Bounce(string name) => new(name, new Clip(name, 0.4f).Scale("", Easing.OutBack, (0, 0.7f), (0.4f, 1)));
}
