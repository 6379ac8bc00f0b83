using static LarderLane.Widgets;

namespace LarderLane;

/// <summary>The tips above everything else, from back to front.</summary>
static class TipLayer
{
    [Template("UIPrefab/TipLayer")]
    internal static SceneObject Make()
    {
        var layer = new TipManager();
        var root = Ui.Stretched("Tips").With(layer).Holding(
            Shade("MaskBg").With(new Button { Clicked = layer.OnCloseTopTip, Give = 0, Sound = "" }),
            GiftTips.Login(),
            GiftTips.Welcome(),
            LevelRoad.Make(),
            NewLevelTip.Make(),
            QuestionTips.LeaveShop(),
            QuestionTips.BubbleVideo(),
            LackTip.Make(),
            PocketMoney.Make(),
            QuestionTips.WrongCode(),
            QuestionTips.Privacy(),
            QuestionTips.NoCards(layer),
            QuestionTips.UpgradeLevel(layer),
            GiftTips.Reward(),
            GiftTips.NewDish(),
            ConflictTip.Make(),
            QuestionTips.SaveLocked(),
            QuestionTips.SaveFails(),
            QuestionTips.SaveWorks(),
            NoticeTips.Bonus(),
            NoticeTips.DinnerReady(),
            NoticeTips.TaskDone(),
            NoticeTips.AchievementDone(),
            NoticeTips.CardUnlocked(),
            NoticeTips.WallWalk(),
            NoticeTips.NetError(),
            HandTip.Make(),
            NoticeTips.Toast());
        foreach (var tip in root.GetAllInChildren<Tip>()) tip.Object.Active = false;
        return root;
    }
}
