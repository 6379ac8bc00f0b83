using static LarderLane.Widgets;

namespace LarderLane;

partial class SubscribePopup
{
    [Template("UIPrefab/Popups/SubscribePopup")]
    static SceneObject Make()
    {
        const float width = 640, height = 960;
        var popup = new SubscribePopup();
        popup.ClaimBtn = MainButton("Claim", 0, -370, 380, popup.OnClaim, "Result_Claim");
        popup.Claimed = Ui.Box("Claimed", 0, -370, 560, 110).Holding(
            Tick("Check", -226, 0, 84),
            Saying("Text", 50, 0, 440, 100, Lettering.Head with { Size = 32 }, "DailyGems_Tomorrow"));
        return Popup(popup, width, height, "DailyGems_Title",
            Stage(0, 120, width - 60, 600, Tones.Violet, Ui.Box("Place", 0, 0, 0, 0)),
            Picture("Gems", 0, -236, 250, 96, Skins.Plate).Holding(Picture("Icon", -54, 4, 96, 96, Icons.Get("gem")),
                Label("Amount", 50, 2, 110, 70, Lettering.Title, "x" + popup.amount)),
            popup.ClaimBtn, popup.Claimed);
    }
}
