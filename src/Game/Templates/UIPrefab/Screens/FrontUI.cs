using static LarderLane.Widgets;

namespace LarderLane;

static partial class Templates
{
    const float TabBarHeight = 118;

    /// <summary>The street and the character fill the middle, so everything else keeps to the edges.</summary>
    [Template("UIPrefab/Screens/FrontUI")]
    static SceneObject MakeMainScreen()
    {
        var screen = new MainScreen();
        var go = HeroButton("GoBtn", 0, -416, 390, 128, screen.TapStartOnClick, "Menu_Go", Icons.Get("shoes"));
        SceneObject next = Arrow("next", 322, false, screen.ChangeSceneRight), last = Arrow("last", -322, true, screen.ChangeSceneLeft);

        var left = Engine.Ui.Box("GroundL", -302, 350, 100, 420).Holding(
            Feature("SignInBtn", 0, 150, Tones.Violet, "calendar", "Menu_SignIn", screen.OnDailyReward),
            Feature("TaskBtn", 0, 18, Tones.Coral, "tasks", "Menu_Tasks", screen.OnTask),
            Feature("MailBtn", 0, -114, Tones.Sky, "mail", "Menu_Mail", screen.OnMail));
        var box = Feature("CardBoxBtn", 0, 150, Tones.Yellow, "box", "Menu_Box", screen.OnBox);
        var sale = Feature("SuperSaleBtn", 0, 18, Tones.Berry, "gift", "Menu_Special", screen.OnSuperOffer);
        var right = Engine.Ui.Box("GroundR", 302, 350, 100, 420).Holding(sale);
        var boxes = Engine.Ui.Box("Boxes", 302, 350, 100, 420).Holding(box);
        var settings = RoundButton("SettingsBtn", 316, 0, 66, Tones.Sky, Icons.Get("settings"), screen.OnSetting);

        var (locks, banner) = MakeLocks(screen);
        (screen.CardBoxBtn, screen.SuperSaleBtn) = (box, sale);
        screen.startSceneNeedHide = [go];
        screen.forceSceneNeedHide = [next, last, left, boxes];
        screen.gameobjectsToTween = [];
        screen.frontui_Ani = new StateAnimator
        {
            States =
            [
                new("Open", new Clip("Open", 0.5f, WrapMode.Hold)
                    .Move("Top/Mid/GroundL", Easing.OutBack, (0, new(-460, 350, 0)), (0.5f, new(-302, 350, 0))).Move("Top/Mid/GroundR", Easing.OutBack, (0, new(460, 350, 0)), (0.5f, new(302, 350, 0)))
                    .Move("Top/Mid/Boxes", Easing.OutBack, (0, new(460, 350, 0)), (0.5f, new(302, 350, 0))).Scale("GoBtn", Easing.OutBack, (0, 0.3f), (0.4f, 1f))),
            ],
        };

        var root = Screen(screen, Engine.Ui.Stretched("Top").Holding(Engine.Ui.Stretched("Mid").Holding(left, boxes, right)), last, next, banner, locks, go).With(screen.frontui_Ani);
        screen.topParent!.Object.Holding(settings);
        return root;

        static SceneObject Arrow(string name, float x, bool back, Action clicked)
        {
            var arrow = RoundButton(name, x, -120, 76, Tones.Sky, Icons.Get("arrow"), clicked).With(new Breathes { Depth = 0.04f });
            arrow.Find("Icon")!.LocalAngles = new(0, 0, back ? 90 : -90);
            return arrow;
        }
    }

    /// <summary>What stands in front of a city that is still closed.</summary>
    static (SceneObject Locks, SceneObject Banner) MakeLocks(MainScreen screen)
    {
        SceneObject Lock(string name) => Picture(name, 0, 0, 150, 150, Icons.Get("lock")).With(new Breathes { Depth = 0.05f });
        SceneObject[] locks = [screen.LockWestUI = Lock("LockWestUI"), screen.LockVenicUI = Lock("LockVenicUI"), screen.LockRelicUI = Lock("LockRelicUI"), screen.LockGreatWallUI = Lock("LockGreatWallUI"),
            screen.LockComeSoon = Picture("LockComeSoon", 0, 0, 150, 150, Icons.Get("hammer")).With(new Breathes { Depth = 0.05f })];
        screen.BgUI = Picture("BgUI", 0, -330, 620, 120, Skins.Plate);
        screen.LockTEXT = new LanguageLocal();
        var text = Label("LockTEXT", 0, -328, 560, 100, Lettering.Button with { Size = 30 }).With(screen.LockTEXT);
        screen.unlockScreenParticle = new InterfaceParticles
        {
            Sprites = [Skins.Spark, Skins.Glow], Colors = ["FFE27A", "FF9AF0", "9FE0FF"], Burst = 70, Emission = 0, Loops = false, Duration = 0.1f, PlaysOnEnable = false,
            Life = (0.6f, 1.4f), Speed = (200, 620), Size = (24, 70), Drag = 2, Glows = true,
        };
        foreach (var part in (SceneObject[])[.. locks, screen.BgUI, text]) part.Active = false;
        return (Engine.Ui.Box("Locks", 0, 60, 10, 10).Holding(locks), Engine.Ui.Box("LockBanner", 0, 0, 10, 10).Holding(screen.BgUI, text, Engine.Ui.Box("Burst", 0, 0, 200, 200).With(screen.unlockScreenParticle)));
    }

    /// <summary>Five tabs along the lower edge. The menu puts the bar away and brings it back.</summary>
    internal static SceneObject MakeTabBar()
    {
        const float width = 140;
        var bar = new MainButtomButtonCtrl();
        (string Key, string Icon)[] tabs = [("Tab_Shop", "shop"), ("Tab_Characters", "character"), ("Tab_Main", "home"), ("Tab_Map", "map"), ("Tab_Rank", "trophy")];
        bar.highlight = Picture("Highlight", 0, 4, width + 12, TabBarHeight - 8, Skins.ChosenTab);
        var root = Engine.Ui.Box("TabBar", 0, 70, Canvas.Width, TabBarHeight).With(bar).Holding(Picture("Bar", 0, -8, Canvas.Width + 4, TabBarHeight + 20, Skins.Bar), bar.highlight);
        for (int i = 0; i < tabs.Length; i++)
        {
            int index = i;
            var tab = Engine.Ui.Box(tabs[i].Key, (i - 2) * width, 4, width, TabBarHeight).With(new Image { Color = Color.Clear }, new Button { Clicked = () => bar.OnClickButtonByIndex(index), Sound = "sfx_ui_tab" })
                .Holding(Picture("Icon", 0, 12, 72, 72, Icons.Get(tabs[i].Icon)), Saying("Text", 0, -36, width - 8, 32, Lettering.Label, tabs[i].Key));
            bar.tabs.Add(tab);
            root.Holding(tab);
        }
        return Engine.Ui.At(new(0.5f, 0), "Lower Edge", 0, 0, 0, 0).Holding(root);
    }
}
