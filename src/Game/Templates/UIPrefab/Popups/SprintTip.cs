using static LarderLane.Widgets;

namespace LarderLane;

static class SprintTip
{
    [Template("UIPrefab/Popups/SprintTip")]
    static SceneObject Make()
    {
        var popup = new CheckFastGoVideoPopUp();
        return Popup(popup, 600, 620, "Sprint_Title",
            Stage(0, 140, 530, 200, Tones.Sky, Picture("Icon", 0, 2, 160, 160, Icons.Get("HeadStart"))),
            Saying("Tips", 0, -6, 500, 96, Lettering.Head with { Size = 32 }, "Sprint_Content"),
            MainButton("WatchBtn", 0, -122, 340, popup.OnClickVideo, "Tip_Watch", Icons.Get("video")).ForVideo(),
            NeverAgain(0, -224, out popup.showVideoToggle));
    }
}
