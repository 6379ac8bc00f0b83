using static LarderLane.Widgets;

namespace LarderLane;

static partial class Templates
{
    /// <summary>The goods in a row on a splendid panel, and one button to take them.</summary>
    static SceneObject MakeRewardTip()
    {
        const float width = 640, height = 520;
        var tip = new GoodsRewardTip();
        var cell = Goods("Goods", 0, 0, 190);
        cell.With(new GoodsRewardItem { cell = cell.Get<GoodsCell>()! });
        var list = List("Row", 0, 50, 580, 222, cell, 10, Axis.Horizontal);
        tip.goodsList = list.Get<LoopList>()!;
        tip.levelRewardMask = Picture("LevelMask", 0, 0, 560, 230, Skins.Glow, "FFE27A");
        tip.freeDoubleRewardBtn = Button("DoubleReward", 0, 0, 230, 104, Skins.BlueButton, tip.OnClaimFreeDoubleReward, "", Icons.Get("video"))
            .Holding(Label("x2", 50, 4, 90, 70, Lettering.Big, "x2"));
        tip.freeDoubleRewardBtn.Find("Icon")!.LocalPosition = new(-50, 3, 0);
        var counters = Engine.Ui.At(new(0.5f, 1), "LevelTarget", 0, TopBarPlace, 10, 10);
        tip.levelRewarFlyTrans = counters.Transform;
        return Engine.Ui.Stretched("ClaimRewardTip").With(tip).Holding(
            Splendour("Splendour", 0, 60, 900),
            Panel("Panel", 0, 30, width, height, "Reward_Title").Holding(Widgets.Stage(0, 50, 584, 250, Tones.Violet, tip.levelRewardMask), list,
                Engine.Ui.Box("Buttons", 0, -156, width, 120).With(new RowLayout { Spacing = 16 }).Holding(
                    tip.freeDoubleRewardBtn, HeroButton("ClaimReward", 0, 0, 300, 112, tip.OnClaimReward, "Result_Claim"))),
            counters);
    }
}
