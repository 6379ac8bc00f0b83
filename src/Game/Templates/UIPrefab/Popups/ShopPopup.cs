using static LarderLane.Widgets;

namespace LarderLane;

/// <summary>
/// A market stall. Its shelves scroll behind the awning and the tabs: offers and the day's small things fill the first view, gems and
/// coins a shelf each.
/// </summary>
static class ShopPopup
{
    const float Front = 188, TabBarHeight = 122, View = Canvas.Height - Front - TabBarHeight + 8;

    /// <summary>The shop finds its shelves by this share of its view.</summary>
    const float ShelfHeight = View / 1.2f;
    const float OffersHeight = 366, Width = 704, VideoHeight = 92;

    [Template("UIPrefab/Popups/ShopPopup")]
    static SceneObject Make()
    {
        var shop = new ShopScreen();
        shop.gemPanel = Hidden(Shelf("GemPanel", "Box_Gems", Tones.Violet,
            MoneyShelf.Packs(shop.OnPay, fly_type.Gem, ShelfHeight - 112 - VideoHeight, y: -36 - VideoHeight / 2)));
        shop.gemPanel.Holding(FreeVideo.Make("GemVideo", 0, ShelfHeight / 2 - 88 - VideoHeight / 2, 340, VideoHeight, RewardVideoType.Gem, "gem",
            "+" + RewardVideoBtnHelper.Gems, shop));
        shop.coinPanel = Hidden(Shelf("CoinPanel", "Box_Coins", Tones.Yellow, MoneyShelf.Packs(shop.OnPay, fly_type.Coin, ShelfHeight - 100)));
        var place = new RectTransform { Anchor = new(0.5f, 1), Pivot = new(0.5f, 1), AnchoredPosition = default, SizeDelta = new(Width, View) };
        var content = new SceneObject("Content", place) { Layer = Layers.UI };
        shop.shopallcontent = content.Transform;
        content.With(new ColumnLayout(), new ContentFitter())
            .Holding(ShopOffers.Make(shop, Width, OffersHeight).ForMoney(), ShopItems.Make(shop, Width, View - OffersHeight), shop.gemPanel, shop.coinPanel);

        var list = Ui.Stretched("List", 0, TabBarHeight - 8, 0, Front)
            .With(new Image(), new ScrollView { Content = (RectTransform)content.Transform, Moved = _ => shop.OnScrolled() }).Holding(content);

        shop.ModelHide_3D = Ui.At(new(0.5f, 1), "Edge", 0, -Front, 0, 0).Transform;
        var tabs = PictureTabs(shop, -143).ForMoney();
        var whole = Screen(shop,
            Backdrop(Backdrops.Boards, [.. Enumerable.Range(-3, 7).Where(static place => place != 0).Select(Rack)]),
            Ui.Stretched("Shelves").With(new ClipMask()).Holding(list),
            Frieze("Beam", Front, Skins.Beam),
            Frieze("Awning", 100, Skins.Awning),
            shop.ModelHide_3D.Object, tabs);
        shop.Cross = LeaveButton(shop, shop.OnClose).With(new AnswersKeys());
        return whole;
    }

    static SceneObject Shelf(string name, string key, Tone tone, SceneObject goods)
    {
        var shelf = Ui.Box(name, 0, 0, Width, ShelfHeight);
        return shelf.Holding(Ui.Stretched("Field", 0, 8, 0, 34).With(new Image { Sprite = Skins.Wells[tone], TakesTaps = false }), goods,
            Ribbon("Title", 0, ShelfHeight / 2 - 42, 400, 74, key));
    }

    /// <summary>Goods for sale in the dimmer parts of the shop; neighbours differ, also across the middle.</summary>
    static SceneObject Rack(int place)
    {
        var rack = Aside(place > 0 == (place % 2 == 0) ? Backdrops.MoreShelves : Backdrops.Shelves, place * Canvas.Width, 0);
        rack.Get<Image>()!.Color = "B9A3B8";
        return rack;
    }

    /// <summary>Pictures need no language.</summary>
    static SceneObject PictureTabs(ShopScreen shop, float y)
    {
        const float width = 560, height = 68, step = (width - 12) / 3;
        shop.Tabs = new TabStrip { Marker = Picture("Marker", 0, 0, step - 4, height - 12, Skins.BlueButton) };
        var row = Ui.At(new(0.5f, 1), "Shelf tabs", 0, y, width, height).With(new Image { Sprite = Skins.Groove }, shop.Tabs).Holding(shop.Tabs.Marker);
        (string Icon, Action<bool> Clicked)[] tabs =
            [("gift", shop.OnCardToggleValueChange), ("gem", shop.OnGemToggleValueChange), ("coin", shop.OnCoinToggleValueChange)];
        for (int i = 0; i < tabs.Length; i++)
        {
            var (icon, clicked) = tabs[i];
            var tab = Ui.Box("Tab " + icon, (i - 1) * step, 1, step, height)
                .With(new Image(), new Button { Clicked = () => clicked(true), Sound = "sfx_ui_tab" })
                .Holding(Picture("Icon", 0, 2, 50, 50, Icons.Get(icon)));
            shop.Tabs.Tabs.Add(tab);
            row.Holding(tab);
        }
        shop.CardredPoint = Hidden(RedDot("Dot", 44, 20));
        shop.Tabs.Tabs[0].Holding(shop.CardredPoint);
        return row;
    }
}
