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
        var tick = Picture("Tick", 0, 4, 46, 46, Icons.Get("check"));
        var once = Saying("Text", 0, 0, 350, 50, Lettering.Head with { Size = 24 }, "ReminderVideo_Once")
            .With(new ContentFitter { Horizontal = true, Vertical = false });
        once.Get<Text>()!.Wraps = false;
        popup.showTip = new Toggle { IsOn = true, OnMark = tick };
        return Popup(popup, 600, 620, "ReminderVideo_Title",
            Splendour("Splendour", 0, 156, 330),
            Picture("Icon", 0, 150, 150, 150, Icons.Get("coins")),
            many,
            few,
                Button("WatchBtn", 0, -122, 340, 104, Skins.HeroButton, popup.OnWatchVideo, "Tip_Watch", Icons.Get("video"), Lettering.Title),
                Ui.Box("ShowTip", 0, -224, 440, 60).With(new Image(), popup.showTip, new RowLayout { Spacing = 12 }).Holding(
                    Picture("Box", 0, 0, 50, 50, Skins.Wells[Tones.Grey]).Holding(tick), once));
    }
}
