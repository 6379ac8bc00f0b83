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
        popup.loopScrollRect = new() { Cell = cell };
        return Popup(popup, 640, 580, "Reward_Title", Stage(0, 50, 584, 310, Tones.Violet, Ui.Box("Goods", 0, 0, 560, 288).With(popup.loopScrollRect)),
            MainButton("Ok", 0, -190, 300, popup.OnClaimReward, "Tip_Ok"));
    }
}
