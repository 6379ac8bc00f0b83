using static LarderLane.Widgets;

namespace LarderLane;

partial class LevelRewardPopup
{
    [Template("UIPrefab/Popups/LevelRewardPopup")]
    static SceneObject Make()
    {
        var popup = new LevelRewardPopup();
        var cell = Goods("Goods", 0, 0, 180);
        cell.With(new LevelRewardItem { cell = cell.Get<GoodsCell>()! });
        var list = List("Goods", 0, 0, GoodsRewardTip.WidestRow, 222, cell, 10, Axis.Horizontal);
        popup.loopScrollRect = list.Get<LoopList>()!;
        return Popup(popup, 640, 520, "Reward_Title", Stage(0, 50, 584, 250, Tones.Violet, list),
            MainButton("Ok", 0, -160, 300, popup.OnClaimReward, "Tip_Ok"));
    }
}
