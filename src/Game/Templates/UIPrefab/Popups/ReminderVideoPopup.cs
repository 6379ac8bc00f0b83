using static LarderLane.Widgets;

namespace LarderLane;

partial class ReminderVideoPopup
{
    [Template("UIPrefab/Popups/ReminderVideoPopup")]
    static SceneObject Make()
    {
        var popup = new ReminderVideoPopup();
        SceneObject many = Saying("Tips", 0, -6, 500, 96, Lettering.Head with { Size = 32 }, "ReminderVideo_Content"),
            few = Saying("Tips500", 0, -6, 500, 96, Lettering.Head with { Size = 32 }, "ReminderVideo_500");
        (popup.tips, popup.tips_500) = (many.Get<Text>()!, few.Get<Text>()!);
        return Popup(popup, 600, 620, "ReminderVideo_Title",
            Stage(0, 140, 530, 200, Tones.Teal, Picture("Icon", 0, 2, 150, 150, Icons.Get("coins"))),
            many,
            few,
            MainButton("WatchBtn", 0, -122, 340, popup.OnWatchVideo, "Tip_Watch", Icons.Get("video")).ForVideo(),
            NeverAgain(0, -224, out popup.showTip));
    }
}
