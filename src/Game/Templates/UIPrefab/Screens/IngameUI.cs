using static LarderLane.Widgets;

namespace LarderLane;

/// <summary>The run's display. It keeps to the upper edge and the corners: the lanes belong to the runner.</summary>
static class IngameUI
{
    const float TopPlace = -58;

    [Template("UIPrefab/Screens/IngameUI")]
    static SceneObject Make()
    {
        var screen = new IngameScreen();
        SceneObject top = Ui.Stretched("Topui"), banner = Line("Below Banner", TopPlace - 90), normal = Line("At Edge", TopPlace);

        SceneObject score = Label("Score", 0, 0, 250, 66, Lettering.Score), multiplier = Label("Multiplier", 0, 0, 84, 54, Lettering.Big),
            coins = Label("Coins", 12, 1, 96, 44, Lettering.Count);
        var twice = Label("Twice", 152, -58, 70, 50, Lettering.Big, "x2");
        twice.Active = false;
        score.Get<Text>()!.AlignX = coins.Get<Text>()!.AlignX = Align.End;
        score.Get<Text>()!.Wraps = coins.Get<Text>()!.Wraps = false;
        score.LocalPosition = new(212, 6, 0);
        screen.pauseButton = RoundButton("Pause", -304, 0, 84, Tones.Sky, Icons.Get("pause"), screen.OnPause);
        screen.highScoreHandler = MakeChaser();
        var collection = Picture("Collection", 264, -122, 150, 50, Skins.Pill).Holding(
            Picture("Icon", -50, 2, 52, 52, Icons.Get("SnowGlobe")),
            Label("Amount", 20, 2, 84, 40, Lettering.Count));
        collection.Active = false;
        top.Holding(
            Ui.Box("Left", 0, 0, 0, 0).Holding(screen.pauseButton, screen.highScoreHandler.Object, MakePowerupClocks()).Outwards(-1),
            Ui.Box("Right", 0, 0, 0, 0).Holding(
                Picture("MultiplierField", 50, 6, 82, 60, Skins.Pill).Holding(multiplier), score,
                Picture("CoinField", 264, -58, 150, 50, Skins.Pill).Holding(Picture("Icon", -50, 2, 54, 54, Icons.Get("coin")), coins),
                collection, twice).Outwards(1));

        screen.scoreLabel = score.Get<Text>()!;
        screen.scoreMultiplierLabel = multiplier.Get<Text>()!;
        screen.coinLabel = coins.Get<Text>()!;
        screen.coinMultiplierLabel = twice.Get<Text>();
        (screen.collectionReward, screen.collectionIcon, screen.collectionNum) = (collection, collection.Find("Icon")!.Get<Image>(),
            collection.Find("Amount")!.Get<Text>());
        (screen.Topui, screen.TopuiparentBanner, screen.TopuiparentNormal) = (top.Transform, banner.Transform, normal.Transform);

        screen.sprintButton = MakeHeadStart("Sprint", Key.Number1, -150, "HeadStart", "coin", 600, screen.OnClickUseSprint, out screen.sprintNum,
            out screen.sprintBuy, out screen.sprintAni);
        screen.multipleButton = MakeHeadStart("Multiple", Key.Number2, 0, "ScoreBooster", "coin", 600, screen.OnClickUseMultiple,
            out screen.multipleNum, out screen.multipleBuy, out screen.multipleAni);
        screen.coinToBagButton = MakeHeadStart("CoinToBag", Key.Number3, 150, "CoinsToBag", "gem", 5, screen.OnClickUseCoinToBag,
            out screen.coinToBagNum, out screen.coinToBagBuy, out screen.coinToBagAni);

        var lesson = MakeGestureLesson();
        screen.lesson = lesson.Get<GestureLesson>()!;
        screen.panel = Ui.Stretched("Panel").Holding(banner, normal.Holding(top),
            Ui.At(new(0.5f, 0), "HeadStarts", 0, 92, 0, 0).Holding(screen.sprintButton, screen.multipleButton, screen.coinToBagButton),
            HeadStartPanel.Make(),
            Ui.At(new(1, 0), "Helmets", 0, 0, 0, 0).Holding(MakeHelmetButton(screen)), MakeBoxFlight(screen), lesson);
        return Ui.Stretched("IngameUI").With(screen, new Canvas { IsWide = true }).Holding(screen.panel);
    }

    /// <summary>As wide as the screen, seen from its upper edge.</summary>
    static SceneObject Line(string name, float y) =>
        new(name, new RectTransform { AnchorMin = new(0, 1), AnchorMax = new(1, 1), AnchoredPosition = new(0, y), SizeDelta = default }) { Layer = Layers.UI };

    /// <summary>A round button with its key, its stock or its price, and a hand the first time.</summary>
    static SceneObject MakeHeadStart(string name, Key key, float x, string icon, string money, int price, Action clicked, out Text stock,
        out SceneObject buy, out SceneObject hint)
    {
        stock = new Text { Style = Lettering.Count, Wraps = false };
        buy = Picture("Price", 0, -50, 104, 40, Skins.Pill).Holding(
            Picture("Icon", -32, 2, 38, 38, Icons.Get(money)),
            Label("Amount", 16, 1, 60, 34, Lettering.Label, $"{price}"));
        hint = Ui.Box("Hint", 26, 76, 92, 92)
            .With(new Image { Sprite = Icons.Get("HandPress"), TakesTaps = false }, new Breathes { Depth = 0.12f, Speed = 8 });
        hint.LocalAngles = new(0, 0, 180);
        var button = RoundButton(name, x, 0, 112, Tones.Yellow, Icons.Get(icon), clicked)
            .With(new Appears { From = 0.3f }, new AnswersKeys { Keys = [key] })
            .Holding(
                HeadStartPanel.KeyCap(-42, 42, key),
                Ui.Box("Stock", 0, -50, 90, 40).With(stock), buy, hint);
        button.Active = false;
        return button;
    }

    /// <summary>In the lower right corner, for the thumb or the space bar. It slides in from the side.</summary>
    static SceneObject MakeHelmetButton(IngameScreen screen)
    {
        const float size = 104;
        var (stock, rest) = (new Text { Style = Lettering.Count, Wraps = false }, Picture("Rest", 0, 1, size - 6, size - 6, Skins.Disc));
        Vector3 onScreen = new(-70, 92, 0), offScreen = onScreen + new Vector3(170, 0, 0);
        var help = screen.helmetButton = new HelmetButtonHelp { amountLbl = stock, coldDownSprite = rest.Get<Image>()!, onScreen = onScreen, offScreen = offScreen };
        help.coldDownSprite.Fill = FillMode.Radial;
        var button = RoundButton("Helmet", offScreen.X, offScreen.Y, size, Tones.Teal, Icons.Get("HelmetNormal"), help.OnClick)
            .With(help, help.shown, new AnswersKeys { Keys = [Key.Space] })
            .Holding(rest, Ui.Box("Stock", 0, -44, 90, 40).With(stock),
                Picture("Key", -8, 54, 78, 46, Skins.Card).Holding(Picture("Space", 0, 3, 42, 17, Skins.SpaceBar)));
        help.target = button.Transform;
        button.Active = false;
        return button;
    }

    /// <summary>Who is next in the ranking, and how many points away. It slides in from the left.</summary>
    static QuilloHighScoreHandler MakeChaser()
    {
        SceneObject avatar = Picture("Avatar", 0, 0, 58, 58, null), score = Label("Points", 27, -13, 156, 30, Lettering.Count);
        SceneObject Caption(string name, string key) => Saying(name, 27, 14, 156, 24, Lettering.Small, key);
        Vector3 home = new(-223, -92, 0), away = home - new Vector3(330, 0, 0);
        var chaser = new QuilloHighScoreHandler
        {
            scoreTxt = score.Get<Text>()!, avatarImg = avatar.Get<Image>(),
            lastBestObj = Caption("Week", "Chase_Week"), newBestObj = Caption("New", "Chase_New"), nextRankObj = Caption("Next", "Chase_Next"),
            passed = Picture("Passed", 27, -13, 34, 34, Icons.Get("check")), sparks = Sparks(),
        };
        chaser.passed.Active = false;
        Clip leap = new Clip("", 0.7f, WrapMode.Hold).Scale("", (0, 1), (0.15f, 1.25f), (0.35f, 1), (0.7f, 1))
            .Move("", Easing.InCubic, (0, home), (0.4f, home), (0.7f, away)).Fade("", (0, 1), (0.5f, 1), (0.7f, 0));
        chaser.anim = new StateAnimator
        {
            States =
            [
                new("InGame_HighScore_Close", new Clip("", 0.3f, WrapMode.Hold).Fade("", (0, 0)).Move("", Easing.InCubic, (0, away), (0.3f, away))),
                new("InGame_HighScore_Show", new Clip("", 0.45f, WrapMode.Hold).Fade("", (0, 0), (0.2f, 1)).Move("", Easing.OutBack, (0, away), (0.45f, home))),
                new("InGame_HighScore_Overtake", leap), new("InGame_HighScore_Overtake_Show", leap),
            ],
        };
        Ui.Box("Chaser", away.X, away.Y, 236, 68).With(new Image { Sprite = Skins.Pill, TakesTaps = false }, new CanvasGroup(), chaser.anim, chaser)
            .Holding(Ui.Box("Frame", -84, 2, 56, 56).With(new ClipMask { Radius = 28 }).Holding(avatar), chaser.lastBestObj, chaser.newBestObj, chaser.nextRankObj, score, chaser.passed,
                Ui.Box("Sparks", -87, 0, 40, 40).With(chaser.sparks));
        return chaser;
    }

    /// <summary>At the left edge, below the score to beat.</summary>
    static SceneObject MakePowerupClocks()
    {
        const int most = 5;
        const float step = 100;
        var clocks = new PowerupClocks();
        var column = Ui.Box("Powerups", -302, -186, 0, 0).With(clocks);
        for (int i = 0; i < most; i++)
        {
            SceneObject ring = Picture("Ring", 0, 0, 88, 88, Skins.Ring, "6CCB4B"), icon = Picture("Icon", 0, 1, 56, 56, null);
            var clock = new PowerupClocks.Clock
            {
                box = Picture("Powerup", 0, -i * step, 94, 94, Skins.RingBack).Holding(ring, icon), ring = ring.Get<Image>()!,
                icon = icon.Get<Image>()!
            };
            clock.ring.Fill = FillMode.Radial;
            clock.box.Active = false;
            clocks.clocks.Add(clock);
            column.Holding(clock.box);
        }
        return column;
    }

    static InterfaceParticles Sparks() => new()
    {
        Sprites = [Skins.Spark], Colors = ["FFE27A", "FFFFFF"], Burst = 18, Emission = 0, Loops = false, Duration = 0.1f, PlaysOnEnable = false,
        Life = (0.4f, 0.8f), Speed = (100, 340), Size = (18, 44), Drag = 2.4f, Glows = true,
    };

    /// <summary>A box that was picked up flies from the runner to the upper edge.</summary>
    static SceneObject MakeBoxFlight(IngameScreen screen)
    {
        screen.GetBOXpS = Sparks();
        screen.GetBOX = new StateAnimator
        {
            States =
            [
                new("Rest", new Clip("", 0.1f, WrapMode.Hold).Scale("Box", (0, 0f))),
                new("InGameFly",
                    new Clip("", 0.9f, WrapMode.Hold).Scale("Box", (0, 0.2f), (0.2f, 1.3f), (0.6f, 1), (0.9f, 0f))
                        .Move("Box", (0, new(0, -220, 0)), (0.25f, new(0, -60, 0)), (0.9f, new(0, 560, 0)))),
            ],
        };
        return Ui.Box("GetBOX", 0, 0, 0, 0).With(screen.GetBOX).Holding(
            Picture("Box", 0, 0, 120, 120, Icons.Get("BoxGold")),
            Ui.Box("Sparks", 0, -160, 30, 30).With(screen.GetBOXpS));
    }

    static SceneObject MakeGestureLesson()
    {
        const float y = -462;
        SceneObject banner = Ribbon("Banner", 0, 322, 640, 104, "").With(new Appears()),
            keyArrow = Picture("Arrow", 0, 6, 66, 66, Icons.Get("arrow"));
        var rail = Picture("Rail", -88, y, 284, 96, Skins.Groove);
        for (int i = -1; i <= 1; i++) rail.Holding(Picture("Chevron", i * 76, 0, 46, 62, Skins.TabArrow, new Color(1, 1, 1, 0.75f + i * 0.25f)));
        var hand = Hand(126);
        var lesson = Ui.Stretched("Lesson")
            .With(new GestureLesson { rail = rail, hand = hand, keyArrow = keyArrow, words = banner.Find("Text")!.Get<LanguageLocal>()! })
            .Holding(banner, rail,
                Picture("Key", 166, y, 124, 124, Skins.Card).With(new Breathes { Depth = 0.05f, Speed = 6 }).Holding(keyArrow), hand);
        lesson.Active = false;
        return lesson;
    }
}
