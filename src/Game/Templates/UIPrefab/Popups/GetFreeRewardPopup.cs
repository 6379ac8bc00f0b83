using static LarderLane.Widgets;

namespace LarderLane;

partial class GetFreeRewardPopup
{
    [Template("UIPrefab/Popups/GetFreeRewardPopup")]
    static SceneObject Make()
    {
        const float width = 600, height = 580;
        var popup = new GetFreeRewardPopup();
        popup.coinIcon = Thing("coins");
        popup.keyIcon = Thing("gem");
        popup.headstartIcon = Thing("HeadStart");
        popup.scoreboosterIcon = Thing("ScoreBooster");
        popup.dovrakIcon = Thing("PuzzlePiece");
        popup.klemoIcon = Thing("PuzzlePiece");
        SceneObject money = Label("Amount", 0, -88, 400, 84, Lettering.Huge), items = Label("Amount", 0, -88, 400, 84, Lettering.Huge);
        (popup.amountOfItemLbl, popup.amountOfPowerLbl) = (money.Get<Text>()!, items.Get<Text>()!);
        popup.itemParent = Ui.Box("Money", 0, 0, 0, 0).Holding(popup.coinIcon, popup.keyIcon, money);
        popup.powerParent = Ui.Box("Items", 0, 0, 0, 0).Holding(
            popup.headstartIcon, popup.scoreboosterIcon, popup.dovrakIcon, popup.klemoIcon, items);
        popup.powerTip = Saying("Tip", 0, -98, 520, 44, Lettering.Head with { Size = 25 }, "Free_ForRun");
        popup.closeBtn = CloseButton(width, height, popup.CloseBtnOnClick);
        return Ui.Stretched("GetFreeRewardPopup").With(popup).Holding(
            Shade(), Splendour("Splendour", 0, 60, 900),
            Panel("Panel", 0, 30, width, height, "Reward_Title").Holding(
                Stage(0, 72, 544, 290, Tones.Violet, Ui.Box("Reward", 0, 0, 0, 0).Holding(popup.itemParent, popup.powerParent)), popup.powerTip,
                MainButton("Get", 0, -190, 320, popup.GetBtnOnClick, "Result_Claim"), popup.closeBtn));

        static SceneObject Thing(string icon) => Picture(icon, 0, 32, 170, 170, Icons.Get(icon)).With(new Breathes { Depth = 0.04f, Speed = 2.6f });
    }
}
