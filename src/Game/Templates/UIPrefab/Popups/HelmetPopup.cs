using static LarderLane.Widgets;

namespace LarderLane;

partial class HelmetPopup
{
    /// <summary>In the order of the designs.</summary>
    static readonly string[] icons = ["HelmetNormal", "HelmetBouncer", "HelmetSnow", "HelmetPalmBeach", "HelmetMonster", "HelmetLegionary"];

    [Template("UIPrefab/Popups/HelmetPopup")]
    static SceneObject Make()
    {
        const float width = 640, height = 1060, cell = 182, high = 222;
        var popup = new HelmetPopup();
        var preview = Prop("Preview", 0, 20, 320, 236, "helmet_normal");
        popup._preview = preview.Get<PropView>()!;
        (popup._preview.Height, popup._preview.Middle) = (10.4f, 4.2f);         // room for the largest
        var name = Saying("Name", 0, -108, 530, 56, Lettering.Title with { Size = 38 }, "Helmet_normal");
        popup._name = name.Get<LanguageLocal>()!;
        var grid = Ui.Box("Designs", 0, 0, 0, 0);
        for (int i = 0; i < icons.Length; i++)
            grid.Holding(popup.Design(icons[i], (Helmets.HelmType)(i + 1), (i % 3 - 1) * (cell + 8), 18 - i / 3 * (high + 8), cell, high));
        return TallPopup(popup, width, height, "Helmets_Title", Stage(0, 288, 562, 276, Tones.Sky, preview).Holding(name), grid, Supply(0, -418, 562, 150));
    }

    /// <summary>What helmets are good for, how many there are, and more of them.</summary>
    static SceneObject Supply(float x, float y, float width, float height)
    {
        var buy = new BuyHelmetButton { number = 3 };
        SceneObject amount = Label("Amount", 34, -26, 50, 40, Lettering.Count),
            price = PriceButton("BuyHelmets", width / 2 - 94, 2, 150, 84, PriceType.coins, 0, buy.OnClick, Lettering.Label).With(buy)
                .Holding(Tag("More", 34, 42, 70, ""));
        price.Find("More/Text")!.Get<Text>()!.Value = "+" + buy.number;
        (buy.amountLabel, buy.priceLabel) = (amount.Get<Text>(), price.GetInChildren<PriceTag>()!.Amount);
        return Card("Supply", x, y, width, height).Holding(
            Picture("Icon", -width / 2 + 66, 4, 96, 96, Icons.Get("HelmetNormal")).Holding(amount),
            Saying("Text", -24, 2, 264, 110, Lettering.Body, "Helmets_Purpose"), price);
    }

    SceneObject Design(string icon, Helmets.HelmType helmet, float x, float y, float width, float height)
    {
        const float state = -72;
        var design = new HelmetSelectButton { currentHelmtype = helmet };
        SceneObject coin = Picture("Coin", -38, 3, 40, 40, Icons.Get("coin")), gem = Picture("Gem", -38, 3, 40, 40, Icons.Get("gem")),
            price = Label("Price", 22, 3, 84, 44, Lettering.Label);
        (design.buycoinSprite, design.buykeySprite, design.buypriceSprite) = (coin.Get<Image>(), gem.Get<Image>(), price.Get<Text>());
        design.buy = Picture("Buy", 0, state, 150, 60, Skins.YellowButton).Holding(coin, gem, price);
        design.fillSprite = design.buy.Get<Image>();
        design.select = Picture("Select", 0, state, 150, 60, Skins.BlueButton).Holding(Saying("Text", 0, 3, 130, 44, Lettering.Label, "Look_Choose"));
        design.free = Picture("Free", 0, state, 150, 60, Skins.BlueButton).Holding(Picture("Video", 0, 3, 50, 50, Icons.Get("video")));
        design.worn = Picture("Worn", 0, state, 150, 60, Skins.Plate).Holding(Picture("Check", 0, 2, 46, 46, Icons.Get("check")));
        _designs.Add(design);
        return Ui.Box(helmet.ToString(), x, y, width, height)
            .With(new Image { Sprite = Skins.Card }, new Button { Clicked = () => Tap(design) }, design)
            .Holding(Picture("Icon", 0, 48, 104, 104, Icons.Get(icon)),
                Saying("Name", 0, -22, width - 20, 36, Lettering.Body with { Size = 21 }, "Helmet_" + helmet), design.buy, design.select, design.free, design.worn);
    }
}
