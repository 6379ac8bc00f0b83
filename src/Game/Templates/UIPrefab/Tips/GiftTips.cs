using static LarderLane.Widgets;

namespace LarderLane;

/// <summary>What the player has been given and takes.</summary>
static class GiftTips
{
    /// <summary>The goods on a splendid panel, and one button to take them.</summary>
    internal static SceneObject Reward()
    {
        const float width = 640, height = 580;
        var tip = new GoodsRewardTip { mode = TipMode.ClaimReward };
        var cell = Goods("Goods", 0, 0, 180);
        cell.With(new GoodsRewardItem { cell = cell.Get<GoodsCell>()! });
        tip.goodsList = new() { Cell = cell };
        tip.levelRewardMask = Picture("LevelMask", 0, 0, 560, 290, Skins.Glow, "FFE27A");
        tip.freeDoubleRewardBtn = Button("DoubleReward", 0, 0, 230, 96, Skins.BlueButton, tip.OnClaimFreeDoubleReward, "", Icons.Get("video"))
            .Holding(Label("x2", 50, 4, 90, 70, Lettering.Big, "x2")).ForVideo();
        tip.freeDoubleRewardBtn.Find("Icon")!.LocalPosition = new(-50, 3, 0);
        var panel = Panel("Panel", 0, 30, width, height, "Reward_Title");
        tip.title = panel.GetInChildren<LanguageLocal>()!;
        tip.chest = Hidden(Prop("Chest", 0, 452, 320, 230, "World/treasure_box", tilt: 14).With(new Appears()));
        tip.chest.Get<PropView>()!.Turn = 205;
        var counters = Ui.At(new(0.5f, 1), "LevelTarget", 0, TopBarPlace, 10, 10);
        tip.levelRewarFlyTrans = counters.Transform;
        return Ui.Stretched("ClaimRewardTip").With(tip).Holding(
            Splendour("Splendour", 0, 60, 900), tip.chest,
            panel.Holding(Stage(0, 50, 584, 310, Tones.Violet, tip.levelRewardMask),
                Ui.Box("Row", 0, 50, 560, 288).With(tip.goodsList),
                Ui.Box("Buttons", 0, -190, width, 120).With(new RowLayout { Spacing = 16 }).Holding(
                    tip.freeDoubleRewardBtn, MainButton("ClaimReward", 0, 0, 300, tip.OnClaimReward, "Result_Claim"))),
            counters);
    }

    /// <summary>A dish tasted for the first time, with the gems that its recipe promised.</summary>
    internal static SceneObject NewDish()
    {
        const float width = 560, height = 620;
        var tip = new UnlockNewFoodTip { mode = TipMode.UnlockNewFood, picture = new Image { TakesTaps = false }, dishName = new() };
        var gems = Label("Amount", 38, -122, 110, 64, Lettering.Big);
        tip.num = gems.Get<Text>()!;
        return Ui.Stretched("NewDishTip").With(tip).Holding(
            Splendour("Splendour", 0, 70, 980),
            Panel("Panel", 0, 10, width, height, "Dinner_Tasted").Holding(
                Stage(0, 92, 500, 250, Tones.Orange, Ui.Box("Dish", 0, 0, 210, 210).With(tip.picture)),
                Ui.Box("Name", 0, -66, 490, 46).With(new Text { Style = Lettering.Head with { Size = 34 } }, tip.dishName),
                Picture("Gem", -44, -122, 66, 66, Icons.Get("gem")), gems,
                MainButton("TakeGems", 0, -210, 320, tip.OnClickGetReward, "Result_Claim")));
    }

    internal static SceneObject Welcome()
    {
        const float width = 600, height = 560;
        var tip = new OlderUpgradeVersionReward { mode = TipMode.OlderNewVersionReward };
        SceneObject[] gifts = [Goods("Gift", -120, 14, 190, Icons.Get("coins"), 6000, Tones.Yellow),
            Goods("Gift", 120, 14, 190, Icons.Get("gem"), 50, Tones.Violet)];
        tip.rewrdIcon = [.. gifts.Select(static gift => gift.Find("Icon")!.Get<Image>()!)];
        tip.rewardNum = [.. gifts.Select(static gift => gift.Find("Amount")!.Get<Text>()!)];
        return Ui.Stretched("WelcomeGift").With(tip).Holding(
            Splendour("Splendour", 0, 40, 940),
            Panel("Panel", 0, 0, width, height, "Older_Title").Holding(gifts).Holding(
                Saying("Text", 0, 164, 510, 84, Lettering.Head, "Older_Text"),
                MainButton("WelcomeClaim", 0, -180, 320, tip.ClaimUpVersionReward, "Older_Claim")));
    }

    internal static SceneObject Login()
    {
        const float width = 560, height = 480;
        var tip = new FBLigionRewardTip { mode = TipMode.ClaimReward_facebookreward };
        return Ui.Stretched("LoginGift").With(tip).Holding(
            Splendour("Splendour", 0, 40, 900),
            Panel("Panel", 0, 0, width, height, "Reward_Title").Holding(
                Goods("Gift", 0, 56, 200, Icons.Get("gem"), 10, Tones.Violet),
                MainButton("LoginClaim", 0, -140, 320, tip.ClainReward, "Older_Claim")));
    }
}
