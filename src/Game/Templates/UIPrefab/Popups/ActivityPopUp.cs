/*
 * Builds the event screen and wires it to ActivityScreen: a panel with the stage on top and six
 * goods beneath, another for when there is no event, and a tip for too few items. MakeStage,
 * MakeLook and MakeGoods create the controls and store them in fields of the screen or of an
 * ActivityItem, where pictures without a sprite wait to be filled. Pay builds the price button
 * that the look and the goods share. The order of calls matters, since MakeLook and MakeGoods
 * append to the same activityItems.
 */
using static LarderLane.Widgets;

namespace LarderLane;

/// <summary>Above the stage with the event's scenery, its time and who wears its look; below what else can be had.</summary>
static class ActivityPopUp
{
    /// <summary>
    /// The stage and its text are placed from the panel's top edge, at 528, and the goods from the
    /// bottom edge. A taller stage therefore comes nearer to the goods instead of pushing them
    /// down.
    /// </summary>
    const float Width = 680, Height = 1056, StageWidth = EventScenery.Width, StageHeight = EventScenery.Height;
    const int Columns = 3;
    const float CellWidth = 200, CellHeight = 238, Gap = 10;

    [Template("UIPrefab/Popups/ActivityPopUp")]
    static SceneObject Make()
    {
        var screen = new ActivityScreen { collectionGoodPrice = Prices() };
        // Arguments run from left to right, so MakeStage adds the look to activityItems before
        // MakeGoods adds its six. Swapping the two would change the index of each item.
        var panel = Asking("Event", Width, Height, "Menu_Activity", screen.OnClickClose, MakeStage(screen), MakeGoods(screen),
            Saying("Text", 0, Height / 2 - 64 - StageHeight - 28, StageWidth - 20, 42, Lettering.Head with { Size = 25 }, "Event_Find"));
        screen.title = panel.Find("Title")!.GetInChildren<LanguageLocal>()!;
        screen.openPanel = panel;
        // Shifts the panel with all it holds; positions inside count from its own middle and stay
        // as they are.
        panel.LocalPosition = new(0, -52, 0);
        // Starts hidden while the event's panel does not; the screen holds both, to swap them.
        screen.unOpenPanel = Hidden(Asking("NoEvent", 600, 560, "Menu_Activity", screen.OnClickClose,
            Stage(0, 60, 500, 280, Tones.Sky, Picture("Picture", 0, 0, 190, 190, Icons.Get("SnowGlobe")).With(new Breathes())),
            Saying("Text", 0, -168, 490, 110, Lettering.Head, "Event_None")));
        screen.notEnoughTip = Hidden(Picture("NotEnough", 0, -60, 560, 116, Skins.Plate).With(new CanvasGroup(), new Appears())
            .Holding(Saying("Text", 0, 0, 500, 96, Lettering.Button with { Size = 29 }, "Event_Lack")));
        // The order is the order of depth: the top bar lies over both panels, and the tip over all
        // of them.
        return Ui.Stretched("ActivityPopUp").With(screen).Holding(Shade(), panel, screen.unOpenPanel, TopBar(screen), screen.notEnoughTip);
    }

    static SceneObject MakeStage(ActivityScreen screen)
    {
        const float right = 168, plate = 250;
        // The assignment inside With puts the same PropView into the screen's field and on the
        // object, next to its CameraView.
        SceneObject figure = Ui.Box("Figure", -150, -8, 300, 384)
            .With(new CameraView(), screen.figure = new PropView { Tilt = 4, Height = 15.4f, Middle = 6.4f });
        SceneObject time = Countdown("Time", right, 164, 190, 52), count = Label("Amount", 42, 2, 140, 64, Lettering.Title);
        var passed = ProgressBar("Passed", right, 128, plate - 20, 20, "FFC83D");
        // Without a label the bar shows the time passed by its length only; the clock above has
        // the figures.
        passed.Get<Gauge>()!.Label = null;
        time.Find("Text")!.With(screen.activityTimeTxt = new CampaignClock());
        screen.activityTimeSlider = passed.Get<Gauge>()!;
        count.With(screen.collectionAmount = new CountingLabel());
        screen.activityBg = new Image { TakesTaps = false };
        screen.collectionIcon = new Image { TakesTaps = false };

        var weather = Ui.Stretched("Weather").With(new ClipMask { Radius = 20 });
        // Three kinds of drift, each with its own rate, speed and direction. The screen keeps them
        // as a list, so only their order tells them apart.
        screen.weather =
        [
            new() { Sprites = [Skins.Glow], Emission = 16, Life = (4, 7), Speed = (30, 60), Size = (9, 22), Direction = 180, Spread = 30, Growth = (1, 0.8f) },
            new() { Sprites = [Skins.Bubble], Emission = 5, Life = (3, 6), Speed = (40, 80), Size = (10, 26), Direction = 0, Spread = 14 },
            new() { Sprites = [Skins.Glow], Colors = ["FFB04A", "FFE9A0"], Emission = 7, Life = (3, 6), Speed = (14, 36), Size = (8, 20), Direction = 0, Spread = 30, Glows = true },
        ];
        // Each gets an object of its own below the clip mask, which cuts it off at the round
        // corners of the stage.
        foreach (var flakes in screen.weather) weather.Holding(Ui.Stretched("Air").With(flakes));

        // The middle lies half a stage below 528 - 64 = 464, so the upper edge stays at 464
        // whatever StageHeight is. Weather comes between scenery and figure, to drift behind the
        // figure.
        return Ui.Box("Stage", 0, Height / 2 - 64 - StageHeight / 2, StageWidth, StageHeight).Holding(
            Ui.Stretched("Scenery").With(screen.activityBg), weather, figure,
            time, passed,
            Picture("Held", right, 62, plate, 92, Skins.Plate).Holding(Ui.Box("Icon", -70, 4, 92, 92).With(screen.collectionIcon), count),
            MakeLook(screen, right, -104));
    }

    /// <summary>The event's look has the stage to itself, with a large price.</summary>
    static SceneObject MakeLook(ActivityScreen screen, float x, float y)
    {
        const float width = 256;
        var item = new ActivityItem { itemBg = new Image { TakesTaps = false }, rewardImage = new Image { TakesTaps = false } };
        SceneObject name = Label("Name", 0, 54, width, 64, Lettering.Button with { Size = 30 }), amount = Label("Number", 40, 110, 90, 40, Lettering.Count);
        (item.nameLocal, item.rewardNum) = (name.Get<Text>()!, amount.Get<Text>()!);
        screen.activityItems.Add(item);
        // Look stands at (168, -104), so its picture at (-300, 70) lands at (-132, -34) on the
        // stage, about where the figure is: the two cover each other if both are shown.
        return Ui.Box("Look", x, y, width, 180).With(item).Holding(
            name, Ui.Box("Picture", -300, 70, 220, 220).With(item.rewardImage), amount, Pay(item, -34, width - 8, 100, Lettering.Big),
            RosterCards.Sign(-206, -12, out item.enoughCards));
    }

    static SceneObject MakeGoods(ActivityScreen screen)
    {
        const int rows = 2;
        // Two rows of 238 and one gap of 10 make 486. The grid's middle is then 36 - 528 + 243 =
        // -249, and its lower edge lies 36 above the panel's.
        float height = rows * (CellHeight + Gap) - Gap;
        var grid = Ui.Box("Goods", 0, 36 - Height / 2 + height / 2, StageWidth, height)
            .With(new GridLayout { Columns = Columns, CellSize = new(CellWidth, CellHeight), Spacing = new(Gap) });
        // The grid places the tiles by their order, so each card is made at 0, 0. Three cells and
        // two gaps need 620 of StageWidth.
        for (int i = 0; i < Columns * rows; i++)
        {
            var item = new ActivityItem { itemBg = new Image { TakesTaps = false }, rewardImage = new Image { TakesTaps = false } };
            SceneObject name = Label("Name", 0, -22, CellWidth - 24, 34, Lettering.Head with { Size = 23 }),
                amount = Label("Number", 36, -38, 90, 36, Lettering.Count);
            (item.nameLocal, item.rewardNum) = (name.Get<Text>()!, amount.Get<Text>()!);
            item.rewardNum.AlignX = Align.End;
            screen.activityItems.Add(item);
            grid.Holding(Card("Goods" + i, 0, 0, CellWidth, CellHeight).With(item).Holding(
                Ui.Box("Field", 0, 56, CellWidth - 20, 112).With(item.itemBg)
                    .Holding(Picture("Glow", 0, 0, 116, 116, Skins.Glow, new Color(1, 1, 1, 0.5f)), Ui.Box("Picture", 0, 2, 100, 100).With(item.rewardImage), amount),
                name, Pay(item, -74, CellWidth - 20, 66, Lettering.Button with { Size = 30 })));
        }
        return grid;
    }

    /// <summary>
    /// Fills the price fields of the item passed in and returns the button that shows them. The
    /// click is bound to this item, so every tile needs an ActivityItem of its own.
    /// </summary>
    static SceneObject Pay(ActivityItem item, float y, float width, float height, TextStyle style)
    {
        // The icon follows the height: the look's button of 100 gets one of 72, a tile's of 66 one
        // of 47.5.
        float icon = height * 0.72f;
        // This field holds the Image behind the price, not the Button: the tap goes to the Button
        // made below, and the item can change the picture.
        item.button = new Image();
        item.collectionIcon = new Image { TakesTaps = false };
        item.collectionPrice = new Text { Style = style, Wraps = false };
        // Sits on the upper right corner: for a tile's button of 180 by 66 at (82, 25).
        item.itemTip = RedDot("Tip", width / 2 - 8, height / 2 - 8, "!").With(new Breathes { Depth = 0.12f, Speed = 7 });
        // The number's box takes the width of its text, so icon and number stay side by side in
        // the row for 40 as for 300.
        return Ui.Box("Exchange", 0, y, width, height).With(item.button, new Button { Clicked = item.OnClickCollectionBuy }).Holding(
            Ui.Box("Price", 0, 3, width - 20, height - 10).With(new RowLayout { Spacing = 6 }).Holding(
                Ui.Box("Icon", 0, 0, icon, icon).With(item.collectionIcon),
                Ui.Box("Number", 0, 0, 60, height - 12).With(item.collectionPrice, new ContentFitter { Horizontal = true, Vertical = false })),
            item.itemTip);
    }

    /// <summary>In items of the event. Three a minute lie in the way; who runs every day and looks for them has the look within the week.</summary>
    static List<CollectionGoodPrice> Prices() =>
    [
        new(1, 40, "Box_Coins"), new(2, 60, "Box_Gems"),
        new(3, 40, "Ingredient_Cereal"), new(4, 40, "Ingredient_Meat"), new(5, 40, "Ingredient_Vegetable"), new(6, 40, "Ingredient_Dairy"),
        new(7, 40, "Ingredient_Seafood"), new(8, 40, "Ingredient_Egg"), new(33, 50, "Box_Bricks"), new(34, 180, "Box_Legend"), new(35, 90, "Box_Epic"),
        new(41, 40, "Box_Sprint"), new(42, 40, "Box_Multiple"), new(43, 40, "Box_CoinBag"),
        new(37, 300, ""), new(38, 300, ""), new(39, 300, ""), new(44, 300, ""), new(45, 300, ""),
    ];
}
