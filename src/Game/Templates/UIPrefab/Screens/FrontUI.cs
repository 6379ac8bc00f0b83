using static LarderLane.Widgets;

namespace LarderLane;

/// <summary>The street and the character fill the middle, so everything else keeps to the edges.</summary>
static class FrontUI
{
    const float Side = 296, FirstRow = 486;

    [Template("UIPrefab/Screens/FrontUI")]
    static SceneObject Make()
    {
        var screen = new MainScreen();
        SceneObject go = HeroButton("GoBtn", 0, -400, 400, 132, screen.TapStartOnClick, "Menu_Go", Icons.Get("shoes")),
            next = SideArrow("next", 318, -120, screen.ChangeSceneRight).Holding(RedDot("Dot", 28, 30)), last = SideArrow("last", -318, -120, screen.ChangeSceneLeft),
            more = Feature("MainBtn", -Side, FirstRow, Tones.Sky, "menu", "Menu_More", () => screen.OnMainBtn_show(true)),
            features = MakeFeatureList(screen), goal = MakeBuildGoal(screen),
            settings = RoundButton("SettingsBtn", 316, 0, 66, Tones.Sky, Icons.Get("settings"), screen.OnSetting),
            privacy = RoundButton("PrivacyBtn", -326, -462, 48, Tones.Sky, Icons.Get("info"), screen.OnPrivacy);
        (screen.MenueRedPoint, screen.privateUrl, screen.ScreenArrowRedPoint) = (more.Find("Dot"), privacy, next.Find("Dot"));
        screen.MenueRedPoint!.With(new Breathes { Depth = 0.12f, Speed = 7 });
        screen.MainBtn_Animator = new StateAnimator();

        var (locks, banner) = MakeLocks(screen);
        var (box, offers) = MakeOffers(screen);
        go.Get<Breathes>()!.Depth = 0.03f;              // nothing on this screen calls louder
        var boost = Ui.Box("Boost", 268, -392, 0, 0)
            .Holding(Feature("ScoreWheelBtn", 0, 0, Tones.Violet, "multiplier", "Menu_Boost", screen.OnScoreWheel));
        screen.startSceneNeedHide = [go, goal, boost];
        foreach (var thing in (ReadOnlySpan<SceneObject>)[go, goal, boost, privacy]) thing.With(new CanvasGroup(), new Appears { From = 1 });
        screen.gameobjectsToTween = [goal];
        screen.buildHandTip = TappingHand("buildHandTip", 110, FirstRow - 34);
        var name = Ribbon("CityName", 0, 378, 416, 78, "").With(new CanvasGroup(), new Appears { Shift = new(0, 60) });
        screen.cityName = name.Find("Text")!.Get<LanguageLocal>();
        name.Active = screen.buildHandTip.Active = false;
        screen.forceSceneNeedHide = [next, last, more.With(screen.MainBtn_Animator), features, box, offers, privacy];
        var shade = Shade("GroundLBG", 0.3f).With(new Button { Clicked = () => screen.OnMainBtn_show(true), Give = 0, Sound = "" });
        shade.Active = false;
        screen.GroundLBG = shade.Get<Image>();
        screen.frontui_Ani = new StateAnimator
        {
            States =
            [
                new("Closed", new Clip("Closed", 0.5f).Move("Top/Mid", Easing.Smooth, (0, new(0, 260, 0)))),
                new("Open", new Clip("Open", 0.5f).Move("Top/Mid", Easing.OutBack, (0, new(0, 260, 0)), (0.4f, Vector3.Zero))),
            ],
        };
        var top = Ui.Stretched("Top").Holding(Ui.Stretched("Mid").Holding(
            Ui.Box("Right", 0, 0, 0, 0).With(new InCorner()).Holding(box, offers).Outwards(1), shade,
            Ui.Box("Left", 0, 0, 0, 0).With(new InCorner()).Holding(features, more).Outwards(-1)));
        var root = Screen(screen, last.Outwards(-1), next.Outwards(1), name, locks, banner, goal, MakeBubble(screen).Outwards(-1), go, boost,
            privacy.Outwards(-1), top, screen.buildHandTip).With(screen.frontui_Ani, new Canvas { IsWide = true });
        screen.topParent!.Object.Name = "Counters";
        screen.topParent.Object.Holding(settings);
        return root;
    }

    /// <summary>What is done every day, behind one button.</summary>
    static SceneObject MakeFeatureList(MainScreen screen)
    {
        const int columns = 3;
        const float size = 88, cell = 124, row = 132, margin = 36, open = -134, closed = -640, top = FirstRow - 76;
        SceneObject daily = Feature("SignInBtn", 0, 0, Tones.Violet, "calendar", "Menu_SignIn", screen.OnDailyReward),
            tasks = Feature("TaskBtn", 0, 0, Tones.Coral, "tasks", "Menu_Tasks", screen.OnTask),
            pass = Feature("PassBtn", 0, 0, Tones.Berry, "PassTicket", "Menu_Pass", screen.OnBattlePass),
            mail = Feature("MailBtn", 0, 0, Tones.Sky, "mail", "Menu_Mail", screen.OnMail),
            shop = Feature("ShopBtn", 0, 0, Tones.Orange, "shop", "Menu_Shop", screen.OnShop);
        (screen.DaliyRedPoint, screen.TaskRedPoint, screen.PassRedPoint, screen.MailRedPoint, screen.ShopRedPoint) =
            (daily.Find("Dot"), tasks.Find("Dot"), pass.Find("Dot"), mail.Find("Dot"), shop.Find("Dot"));
        SceneObject[] buttons =
        [
            daily, tasks, pass, mail, shop,
            screen.NewsBtn = Hidden(Feature("NewsBtn", 0, 0, Tones.Teal, "news", "Menu_News", screen.OnNews)),
            Feature("RankBtn", 0, 0, Tones.Yellow, "trophy", "Menu_Rank", screen.OnRank),
            Feature("LotteryBtn", 0, 0, Tones.Violet, "FortuneWheel", "Menu_Wheel", screen.OnLottery),
            Feature("PrizeBtn", 0, 0, Tones.Coral, "GiftMedium", "Menu_Prizes", screen.OnPrizeWheel),
            Feature("GemsBtn", 0, 0, Tones.Sky, "gem", "Box_Gems", screen.OnDailyGems),
            Feature("SpecialBtn", 0, 0, Tones.Yellow, "offer", "Menu_Special", screen.OnSpecialoffer).ForMoney(),
            Feature("DiscountBtn", 0, 0, Tones.Leaf, "coins", "Menu_Discount", screen.OnClickDiscount).ForMoney(),
            screen.RoleBtn = Hidden(Feature("RoleBtn", 0, 0, Tones.Teal, "character", "Menu_Cards", screen.OnClickCampaignRole)),
            screen.FoodBtn = Hidden(Feature("FoodBtn", 0, 0, Tones.Orange, "Paella", "Menu_Food", screen.OnClickCampaignFood)),
            .. GameSettings.Current.followPage == "" ? (SceneObject[])[]
                : [Feature("FollowBtn", 0, 0, Tones.Teal, "heart", "Set_Follow", screen.OnClickFBFollow)],
        ];
        screen.MainBtnaGroup_Animator = new StateAnimator
        {
            RealTime = true,
            States = [new("Closed", Slide("Closed", closed, closed)), new("FrontUI_MainList_On", Slide("FrontUI_MainList_On", closed, open)),
                new("FrontUI_MainList_Off", Slide("FrontUI_MainList_Off", open, closed))],
        };
        // it hangs by its upper edge and is as long as what it offers today
        var list = Ui.Box("GroundL", closed, top, cell * columns + margin, 0);
        ((RectTransform)list.Transform).Pivot = new(0.5f, 1);
        return list.With(new Image { Sprite = Skins.Plate }, new CanvasGroup(), screen.MainBtnaGroup_Animator, new ContentFitter(), new GridLayout
        {
            Columns = columns, CellSize = new(size), Spacing = new(cell - size, row - size), Left = margin, Right = margin, Top = 30, Bottom = 54,
            AlignX = Align.Start, AlignY = Align.Start,
        }).Holding(buttons);

        Clip Slide(string name, float from, float to) =>
            new Clip(name, 0.3f).Fade("", (0, from == open ? 1 : 0), (0.2f, to == open ? 1 : 0))
                .Move("", to == open ? Easing.OutBack : Easing.Smooth, (0, new(from, top, 0)), (0.3f, new(to, top, 0)));
    }

    /// <summary>Boxes, and below them whatever is offered just now.</summary>
    static (SceneObject Box, SceneObject Offers) MakeOffers(MainScreen screen)
    {
        var box = Feature("CardBoxBtn", Side, FirstRow, Tones.Yellow, "BoxWood", "Menu_Box", screen.OnBox);
        var icon = box.Find("Icon")!;
        icon.Name = "icon_box";
        icon.With(new Breathes { Depth = 0.1f, Speed = 8 });
        (screen.noOpenSprite, screen.hasOpenSprite) = (Icons.Get("BoxWood"), Icons.Get("BoxWoodOpen"));
        (screen.CardBoxBtn, screen.BoxRedPoint) = (box, box.Find("Dot"));
        screen.boxBtnMask = new Image { Sprite = Skins.Glow, Color = "FFE27A", TakesTaps = false };
        var mask = Ui.Box("boxBtnMask", 0, 0, 190, 190).With(screen.boxBtnMask);
        mask.Active = false;
        box.Holding(mask);
        mask.SetFirst();

        screen.SuperSaleBtn = Feature("SuperSaleBtn", 0, 0, Tones.Berry, "gem", "Menu_Sale", screen.OnClickSuperOffer).ForMoney();
        screen.trybtn = Feature("trybtn", 0, 0, Tones.Leaf, "character", "Menu_Try", screen.OnTry);
        screen.trybtn.With(new TryBtnInMain { CharacterHead = screen.trybtn.Find("Icon")!.Get<Image>()!, activityTimeTxt = Clock(screen.trybtn) });
        var activity = Feature("activebtn", 0, 0, Tones.Orange, "crown", "Menu_Activity", screen.onclickActivity);
        var item = activity.Find("Icon")!;
        var calls = new Breathes { Depth = 0.12f, Speed = 7 };
        item.With(calls);
        activity.With(screen.activebtn = new() { collectionIcon = item.Get<Image>()!, activityTimeTxt = Clock(activity), exchangeAni = calls });
        activity.Active = screen.trybtn.Active = false;
        var offers = Ui.Box("GroundR", Side, FirstRow - 132 + 44 - 300, 120, 600)
            .With(new ColumnLayout { AlignY = Align.Start, Spacing = 64 })
            .Holding(screen.SuperSaleBtn, activity, screen.trybtn);
        return (box, offers);

        static CampaignClock Clock(SceneObject button)
        {
            var clock = new CampaignClock();
            button.Holding(Label("Rest", 0, -82, 116, 28, Lettering.Small).With(clock));
            return clock;
        }
    }

    /// <summary>The next room of the city and how much of its price is there.</summary>
    static SceneObject MakeBuildGoal(MainScreen screen)
    {
        var goal = new BuildGoal { Icon = new Image { TakesTaps = false } };
        var bar = ProgressBar("Progress", 16, -18, 236, 34, "5AC84A");
        goal.Progress = bar.Get<Gauge>()!;
        screen.goal = goal;
        return Ui.Box("Goal", 0, FirstRow, 400, 88).Holding(
            Ui.Stretched("DinnerBtn").With(new Image { Sprite = Skins.Card }, new Button { Clicked = screen.OnDinner }, goal).Holding(
                Picture("Hammer", -148, 4, 68, 68, Icons.Get("hammer")),
                Saying("Text", 16, 20, 236, 36, Lettering.Head with { Size = 24 }, "Menu_Build"),
                bar,
                Ui.Box("Price", 166, 2, 44, 44).With(goal.Icon)));
    }

    static SceneObject MakeBubble(MainScreen screen)
    {
        var bubble = Ui.Box("RewardsBubble", 0, 0, 124, 124)
            .With(new Image { Sprite = Skins.Bubble }, new Button { Clicked = screen.GetFriendGrift, Give = 0.15f },
                new BoxCollider { Size = new(124, 124, 10), IsTrigger = true }, new CanvasGroup(), new Appears { From = 0 })
            .Holding(Picture("RewardsIcon", 0, 0, 72, 72, Icons.Get("gift")));
        screen.RewardsBubble = Hidden(bubble);
        return Ui.Box("BubbleField", -276, 150, 168, 360).Holding(bubble);
    }

    /// <summary>What stands in front of a city that is still closed: its lock with the level that opens it, and what to do for it.</summary>
    static (SceneObject Locks, SceneObject Banner) MakeLocks(MainScreen screen)
    {
        var data = GlobalData.Instance;
        SceneObject[] locks =
        [
            screen.LockWestUI = Lock("LockWestUI", data.UnlockWestInfo.unlockcharlevel),
            screen.LockVenicUI = Lock("LockVenicUI", data.UnlockVeniceInfo.unlockcharlevel),
            screen.LockRelicUI = Lock("LockRelicUI", data.UnlockRelicInfo.unlockcharlevel),
            screen.LockGreatWallUI = Lock("LockGreatWallUI", data.UnlockGreatWallInfo.unlockcharlevel),
            screen.LockComeSoon = Picture("LockComeSoon", 0, 0, 156, 156, Icons.Get("hammer")).With(new Breathes { Depth = 0.05f }),
        ];
        screen.BgUI = Picture("BgUI", 0, -400, 570, 128, Skins.Plate);
        screen.LockTEXT = new LanguageLocal();
        var text = Label("LockTEXT", 0, -398, 510, 104, Lettering.Button with { Size = 30 }).With(screen.LockTEXT);
        screen.unlockScreenParticle = new InterfaceParticles
        {
            Sprites = [Skins.Spark, Skins.Glow], Colors = ["FFE27A", "FF9AF0", "9FE0FF"], Burst = 70, Emission = 0, Loops = false, Duration = 0.1f,
            PlaysOnEnable = false, Life = (0.6f, 1.4f), Speed = (200, 620), Size = (24, 70), Drag = 2, Glows = true,
        };
        foreach (var part in (SceneObject[])[.. locks, screen.BgUI, text]) part.Active = false;
        var burst = Ui.Box("Burst", 0, 0, 200, 200).With(screen.unlockScreenParticle);
        return (Ui.Box("Locks", 0, 244, 10, 10).Holding(locks),
            Ui.Box("LockBanner", 0, 0, 10, 10).Holding(screen.BgUI, text, burst));

        static SceneObject Lock(string name, int level) => Picture(name, 0, 0, 156, 156, Icons.Get("lock")).With(new Breathes { Depth = 0.05f })
            .Holding(
                Picture("Badge", 70, -54, 84, 84, Skins.Badge).Holding(
                    Label("Level", 0, 2, 60, 50, Lettering.Button, level.ToString())));
    }
}
