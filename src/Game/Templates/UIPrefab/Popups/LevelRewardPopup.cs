using static LarderLane.Widgets;

namespace LarderLane;

partial class LevelRewardPopup
{
    [Template("UIPrefab/Popups/LevelRewardPopup")]
    static SceneObject Make()
    {
        var popup = new LevelRewardPopup();
        var cell = Goods("Goods", 0, 0, 190);
        cell.With(new LevelRewardItem { cell = cell.Get<GoodsCell>()! });
        var list = List("Goods", 0, 40, 580, 222, cell, 10, Axis.Horizontal);
        popup.loopScrollRect = list.Get<LoopList>()!;
        return Popup(popup, 640, 500, "Reward_Title", list, HeroButton("Ok", 0, -152, 300, 112, popup.OnClaimReward, "Tip_Ok"));
    }
}
