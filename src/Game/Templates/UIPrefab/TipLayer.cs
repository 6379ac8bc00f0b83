namespace LarderLane;

/// <summary>The tips above everything else. Their children are found by name.</summary>
static partial class Templates
{
    const string NoticeState = "GameTip_Task", BonusState = "GameTip_Bouns", ToastState = "Tip", NoticeSparks = "VFX_UI_GetBouns";
    const float NoticeSeconds = 3, ToastSeconds = 1.2f, NoticePlace = 285;

    [Template("UIPrefab/TipLayer")]
    internal static SceneObject MakeTipLayer()
    {
        var tips = new TipManager();
        SceneObject toast = MakeToast(), net = MakeHint("NetErrorTip", "NoNetwork", "Tip_NetError"),
            wall = MakeHint("WallWalkTip", "star", "Tip_WallWalk"),
            dinner = MakeNotice("DinnerFinishTip", "cereal", "Tip_DinnerReady", Tones.Orange),
            task = MakeNotice("TaskTip", "tasks", "Tip_TaskDone", Tones.Sky),
            achievement = MakeNotice("AchieveTip", "trophy", "Tip_AchievementDone", Tones.Violet),
            card = MakeNotice("UnlockCharacterTip", "cards", "Tip_CardUnlocked", Tones.Coral),
            bonus = MakeBonus(), hand = MakeHand(),
            code = MakeQuestion("CDKeyErrorTip", TipMode.CDKeyError, "Tip_CodeTitle", "Tip_CodeError", Stage(Tones.Coral, "Icon", "gift"),
                Widgets.Button("Ok", 0, -150, 250, 92, Skins.GreenButton, static () => TipManager.CloseTip(TipMode.CDKeyError), "Tip_Ok")),
            level = MakeQuestion("UpgradeLevelTip", TipMode.UpgradeLevelTip, "Tip_UpgradeTitle", "Tip_Upgrade",
                Stage(Tones.Orange, "Icon", "LevelBadge"),
                    Widgets.Button("GoToUpgrade", 0, -150, 290, 92, Skins.GreenButton, tips.OnGoToUpgradeLevel, "Tip_UpgradeGo")),
            cards = MakeQuestion("NoSymbolTip", TipMode.NoSymbolTip, "Tip_NoCardsTitle", "Tip_NoCards", Stage(Tones.Sky, "SymbolIcon", "cards"),
                Widgets.Button("GoToShop", 0, -150, 290, 92, Skins.GreenButton, tips.OnGoToShopInCardBag, "Tip_ToShop"));
        var reward = MakeRewardTip();

        (tips.normalTip, tips.netErrorTip, tips.WallWalkTip, tips.bounsCardBagTip, tips.dinnerFinishTip) = (toast.Transform, net.Transform,
            wall.Transform, bonus.Transform, dinner.Transform);
        (tips.taskTip, tips.achieveTip, tips.achieveTipIcon, tips.unlockCharacterTip, tips.TutorialTip) = (task.Transform, achievement.Transform,
            achievement.Find("Image")!.Get<Image>(), card.Transform, hand.Transform);
        (tips.cdkeyErrorTip, tips.upgradeLevelTip, tips.noSymbolTIP) = (code.Transform, level.Transform, cards.Transform);
        tips.BubbleVideo_Tip = MakeBubbleOffer().Transform;
        tips.closeShopVideoTip = MakeShopVideo();
        tips.claimRewardTip = reward.Get<GoodsRewardTip>();
        SceneObject newLevel = MakeLevelTip(), welcome = MakeWelcomeGift(), loginGift = MakeLoginGift();
        (tips.unlockTip, tips.olderNewVersionTip,
            tips.claimRewardTip_facebookreward) = (newLevel.Get<UnlockTip>(), welcome.Get<OlderUpgradeVersionReward>(), loginGift.Get<FBLigionRewardTip>());

        return Engine.Ui.Stretched("Tips").With(tips).Holding(
            Widgets.Shade("MaskBg").With(new Button { Clicked = tips.OnCloseTopTip, Give = 0, Sound = "" }),
            Hidden(code),
            Hidden(level),
            Hidden(cards),
            Hidden(tips.BubbleVideo_Tip.Object),
            Hidden(tips.closeShopVideoTip.Object),
            Hidden(reward),
            Hidden(newLevel),
            Hidden(welcome),
            Hidden(loginGift),
            Hidden(bonus), Hidden(dinner), Hidden(task), Hidden(achievement), Hidden(card), Hidden(wall), Hidden(net), Hidden(hand), toast);
    }

    static SceneObject Hidden(SceneObject tip)
    {
        tip.Active = false;
        return tip;
    }

    // ---- how they come and go

    static Clip Arrival(string name, float seconds, Vector3 from, Vector3 to) => new Clip(name, seconds)
        .Move("", Easing.OutBack, (0, from), (0.35f, to), (seconds, to))
        .Animate<CanvasGroup>("", static g => g.Alpha, static (g, alpha) => g.Alpha = alpha, Easing.Linear, (0, 0), (0.12f, 1), (seconds - 0.25f, 1),
            (seconds, 0));

    static StateAnimator Animator(string state, float seconds, Vector3 from, Vector3 to, bool realTime = true) =>
        new() { RealTime = realTime, States = [new(state, Arrival(state, seconds, from, to))] };

    static InterfaceParticles Sparks() => new()
    {
        Sprites = [Skins.Spark, Icons.Get("star")!], Colors = ["FFFFFF", "FFE08A", "FFB0D8"], Burst = 26, Emission = 0, Loops = false,
        Duration = 0.1f, PlaysOnEnable = false,
        Life = (0.5f, 1.1f), Speed = (120, 420), Size = (16, 40), Drag = 1.8f, Gravity = 260,
    };

    // ---- toasts and notices

    static SceneObject MakeToast() =>
        Engine.Ui.Box("NormalTip", 0, -120, 600, 92)
        .With(new Image { Sprite = Skins.Plate, TakesTaps = false }, new CanvasGroup(),
            Animator(ToastState, ToastSeconds, new(0, -190, 0), new(0, -120, 0), false))
        .Holding(Widgets.Label("Text", 0, 2, 540, 78, Lettering.Count));

    static SceneObject MakeHint(string name, string icon, string key) =>
        Engine.Ui.Box(name, 0, 60, 600, 120).With(new Image { Sprite = Skins.Plate, TakesTaps = false }, new CanvasGroup(), new Appears())
        .Holding(Widgets.Picture("Icon", -236, 2, 84, 84, Icons.Get(icon)), Widgets.Saying("Text", 44, 2, 460, 96, Lettering.Count, key));

    /// <summary>A card that drops in from above.</summary>
    static SceneObject MakeNotice(string name, string icon, string key, Tone tone) =>
        Engine.Ui.Box(name, 0, NoticePlace, 520, 124)
            .With(new Image { Sprite = Skins.Card, TakesTaps = false }, new CanvasGroup(),
                Animator(NoticeState, NoticeSeconds, new(0, NoticePlace + 330, 0), new(0, NoticePlace, 0))).Holding(
                    Widgets.Picture("Field", -194, 4, 102, 98, Skins.Wells[tone]), Widgets.Picture("Image", -194, 4, 86, 86, Icons.Get(icon)),
                    Widgets.Saying("Text", 54, 4, 370, 92, Lettering.Head with { Size = 34 }, key),
                    Engine.Ui.Box(NoticeSparks, -194, 0, 60, 60).With(Sparks()));

    static SceneObject MakeBonus() =>
        Engine.Ui.Box("BounsCardBagTip", 0, NoticePlace, 300, 124)
            .With(new Image { Sprite = Skins.Card, TakesTaps = false }, new CanvasGroup(),
                Animator(BonusState, NoticeSeconds, new(0, NoticePlace + 330, 0), new(0, NoticePlace, 0))).Holding(
                    Widgets.Picture("Field", -84, 4, 102, 98, Skins.Wells[Tones.Sky]),
                    Widgets.Picture("BounsBox", -84, 4, 90, 90, Icons.Get("box")),
                    Widgets.Picture("BounsCoin", -84, 4, 84, 84, Icons.Get("coin")),
                    Widgets.Picture("BounsGem", -84, 4, 84, 84, Icons.Get("gem")),
                    Widgets.Label("Text", 54, 4, 160, 80, Lettering.Title),
                    Engine.Ui.Box(NoticeSparks, -84, 0, 60, 60).With(Sparks()));

    // ---- the tutorial's hand

    /// <summary>It taps the place at which it stands. A frame around the button comes along, with an arrow where the hand doesn't point itself.</summary>
    static SceneObject MakeHand()
    {
        var hand = TappingHand("TutorialTip", 0, 0);
        foreach (var (name, x, y, degrees) in (ReadOnlySpan<(string, float, float, float)>)[("ArrowL", 1, 0.5f, 90), ("ArrowR", 0, 0.5f, -90),
            ("ArrowU", 0.5f, 0, 0), ("ArrowD", 0.5f, 1, 180)])
        {
            Vector2 side = new Vector2(x, y) * 2 - Vector2.One;
            var frame = Engine.Ui.Box(name, 0, 0, 120, 120).With(new Image { Sprite = Skins.Focus, TakesTaps = false }, new Appears { From = 1.5f });
            hand.Holding(frame);
            if (name == "ArrowU") continue;
            var arrow = Engine.Ui.At(new(x, y), "Arrow", side.X * 62, side.Y * 62, 84, 84)
                .With(new Image { Sprite = Icons.Get("arrow"), TakesTaps = false }, new Breathes { Depth = 0.12f, Speed = 7 });
            arrow.LocalAngles = new(0, 0, degrees);
            frame.Holding(arrow);
        }
        hand.Find("Hand")!.SetLast();
        return hand;
    }

    static SceneObject TappingHand(string name, float x, float y)
    {
        Sprite open = Icons.Get("Hand")!, pressed = Icons.Get("HandPress")!;
        return Engine.Ui.Box(name, x, y, 0, 0)
            .With(new StateAnimator
            {
                RealTime = true,
                States = [new("Tap",
                    new Clip("Tap", 1, WrapMode.Loop)
                        .Switch<Image, Sprite>("Hand", static (image, sprite) => image.Sprite = sprite, (0, open), (0.45f, pressed), (0.75f, open)))]
            })
            .Holding(
                new SceneObject("Hand",
                    new RectTransform { Pivot = new(0.36f, 0.92f), SizeDelta = new(130, 130) }) { Layer = Layers.UI }.With(new Image
                    {
                        Sprite = open, TakesTaps = false
                    }));
    }

    // ---- questions

    static SceneObject MakeQuestion(string name, TipMode mode, string titleKey, string textKey, params ReadOnlySpan<SceneObject> parts) =>
        Widgets.Panel(name, 0, 0, 600, 500, titleKey).Holding(
            Widgets.Saying("Text", 0, -36, 520, 88, Lettering.Head with { Size = 33 }, textKey)).Holding(parts)
            .Holding(Widgets.CloseButton(600, 500, () => TipManager.CloseTip(mode)));

    static SceneObject Stage(Tone tone, string name, string icon) =>
        Widgets.Stage(0, 96, 530, 164, tone, Widgets.Picture(name, 0, 2, 134, 134, Icons.Get(icon)));

    static SceneObject MakeBubbleOffer()
    {
        var video = new RewardBubbleVideoBtnHelper();
        return MakeQuestion("BubbleVideoTip", TipMode.BubbleVideo_Tip, "Tip_BubbleTitle", "Tip_Bubble", Stage(Tones.Teal, "Icon", "gem"),
            WatchButton("VideoBtn", 0, -150, video.OnClick, "gem").With(video));
    }

    static SceneObject WatchButton(string name, float x, float y, Action clicked, string icon) =>
        Engine.Ui.Box(name, x, y, 320, 96).With(new Image { Sprite = Skins.BlueButton }, new Button { Clicked = clicked })
        .Holding(
            Widgets.Picture("Video", -104, 4, 74, 74, Icons.Get("video")),
            Widgets.Label("Text", 14, 4, 100, 70, Lettering.Big),
            Widgets.Picture("Prize", 92, 4, 66, 66, Icons.Get(icon)));

    static CloseShopVideoTip MakeShopVideo()
    {
        var tip = new CloseShopVideoTip();
        MakeQuestion("CloseShopVideoTip", TipMode.CloseShopVideoTip, "Tip_LeaveShopTitle", "Tip_LeaveShop",
            Offer("PanelCoin", "coins", "x1000", out tip.videoLoadingMaskObjcoin), Offer("PanelGem", "gem", "x10", out tip.videoLoadingMaskObjgem))
                .With(tip);
        return tip;

        SceneObject Offer(string name, string icon, string amount, out SceneObject? cover)
        {
            cover = Hidden(Engine.Ui.Stretched("Loading").With(new Image { Sprite = Skins.GreyButton }).Holding(
                Widgets.Picture("Icon", 0, 4, 60, 60, Icons.Get("Loading"))
                    .With(new AutoRotate { axis = AutoRotate.Axis.Z, angularSpeed = -200, ignoreTimeScale = true })));
            return Engine.Ui.Stretched(name).Holding(
                Stage(icon == "gem" ? Tones.Teal : Tones.Sky, "Icon", icon),
                Widgets.Label("Amount", 170, 60, 170, 70, Lettering.Title, amount),
                    Widgets.Button("Watch", 0, -150, 300, 92, Skins.BlueButton, tip.OnClick, "Tip_Watch", Icons.Get("video")).Holding(cover));
        }
    }
}
