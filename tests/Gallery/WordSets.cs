namespace LarderLane.Gallery;

/// <summary>The words in which the game's screens are written, as they look when they have come to rest.</summary>
static class WordSets
{
    public static readonly (string Name, Action Build)[] All = [("words", Words), ("goods", Goods), ("props", Props)];

    sealed class Sample : UIBaseScreen;

    sealed class SampleRow : ScrollCellCallBack
    {
        public override void ScrollCellIndex(int row)
        {
            Object.Find("Title")!.Get<Text>()!.Value = $"Collect {250 * (row + 1)} coins";
            Object.Find("Text")!.Get<Text>()!.Value = "In one run, without touching the ground";
            Object.Find("Bar")!.Get<Gauge>()!.Show(row * 60, 250);
        }
    }

    static SceneObject Canvas(params SceneObject[] parts)
    {
        World.Current.Interface.FindIcon = Icons.Get;
        PlayerPrefsSelfSelf.SetString("locallanguage", Environment.GetEnvironmentVariable("LARDER_LANGUAGE") ?? "English");
        World.Current.Add(new("LanguageManager") { Components = [new LanguageManager()] });
        World.Current.Step(1 / 60f);               // reads the texts
        return World.Current.Add(new SceneObject("Canvas", new RectTransform())
        {
            Components = [new Canvas { Order = 10 }], Children = [Widgets.Backdrop(Backdrops.Kitchen), .. parts]
        });
    }

    static void Words()
    {
        var row = Widgets.Row("Row", 580, 112, Icons.Get("coins"), Tones.Yellow).With(new SampleRow());
        row.Holding(Widgets.ProgressBar("Bar", 205, 12, 130, 30, "5AC84A"));
        var list = Widgets.List("List", 0, -130, 590, 300, row);
        var countdown = Widgets.Countdown("Left", -180, 300, 150, 42);
        var switches = Widgets.Switch("On", 180, 300, true, static _ => { });
        Canvas(Widgets.Popup(new Sample(), 660, 960, "Leave_Title",
            Widgets.Tabs("Tabs", 0, 380, 580, 72, static _ => { }, "Age_Title", "Leave_Yes", "Leave_No"),
            countdown, switches, Widgets.Switch("Off", 40, 300, false, static _ => { }),
            Widgets.ProgressBar("Progress", -130, 230, 320, 36, "FFB02E", 0.6f), Widgets.Field("Name", 170, 230, 250, 66, "Age_Question"),
            Widgets.Counter("Coins", -170, 160, 230, "coin", static () => { }), Widgets.Counter("Gems", 100, 160, 180, "gem"),
            list, Widgets.HeroButton("Run", -120, -360, 330, 128, static () => { }, "Age_Ok", Icons.Get("shoes")),
            Widgets.PriceButton("Buy", 180, -330, 220, 78, PriceType.gems, 25, static () => { }),
            Widgets.PriceButton("BuyToo", 180, -415, 220, 78, PriceType.coins, 1250, static () => { })));
        CountdownLabel.Write(countdown.Find("Text")!.Get<Text>()!, 7300);
        foreach (var counter in World.Current.FindObject("Canvas")!.GetAllInChildren<CountingLabel>()) counter.Show(12480);
        World.Current.FindObject("Canvas")!.FindDeep("Progress")!.Get<Gauge>()!.Show(260, 400);
        var rows = list.Get<LoopList>()!;
        rows.Count = 20;
        rows.Refill();
    }

    static void Goods() =>
        Canvas(Widgets.Shade(), Widgets.Splendour("Splendour", 0, 360, 1100), Widgets.Picture("Bag", 0, 420, 240, 240, Icons.Get("CardBag6")),
        Widgets.Panel("Panel", 0, -100, 640, 720, "Leave_Title").Holding(
            Widgets.Goods("A", -200, 160, 186, Icons.Get("coin"), 1250, Tones.Yellow),
            Widgets.Goods("B", 0, 160, 186, Icons.Get("gem"), 15, Tones.Violet),
            Widgets.Goods("C", 200, 160, 186, Icons.Get("cards"), 1, Tones.Coral).Holding(Widgets.Tag("New", 56, 88, 90, "Leave_Yes")),
            Widgets.Goods("D", -200, -56, 186, Icons.Get("vegetable"), 8, Tones.Leaf),
            Widgets.Goods("E", 0, -56, 186, Icons.Get("seafood"), 5, Tones.Sky), Widgets.Goods("F", 200, -56, 186, Icons.Get("key"), 2, Tones.Teal),
            Widgets.Button("Double", -150, -250, 260, 96, Skins.BlueButton, static () => { }, "Leave_No", Icons.Get("video")),
            Widgets.Button("Collect", 150, -250, 280, 96, Skins.GreenButton, static () => { }, "Age_Ok")),
        Widgets.Feature("Gift", -290, 560, Tones.Coral, "gift", "Age_Title", static () => { }).Holding(Widgets.RedDot("Two", 33, 32, "2")));

    /// <summary>Solid things before their panel and behind the buttons.</summary>
    static void Props() =>
        Canvas(Widgets.Shade(), Widgets.Panel("Panel", 0, 0, 660, 1100, "Leave_Title").Holding(
            Widgets.Prop("Bag", -160, 250, 300, 420, "bag_03", "idle_wobble"), Widgets.Prop("Box", 160, 250, 300, 420, "box_gold", "loop_open"),
            Widgets.Prop("Dish", -160, -150, 300, 300, "dish_fishburger", tilt: 30), Widgets.Prop("Card", 160, -150, 300, 300, "card_gold", "hover"),
            Ui.Box("Cut", 0, -410, 560, 130).With(new Image { Sprite = Skins.Wells[Tones.Sky] }, new ClipMask { Radius = 16 }).Holding(
                Widgets.Prop("Low", -140, 40, 220, 220, "box_legend", "idle"), Widgets.Prop("High", 140, -60, 220, 220, "box_legend", "idle")),
            Widgets.Button("Buy", -150, 80, 240, 90, Skins.GreenButton, static () => { }, "Age_Ok")));
}
