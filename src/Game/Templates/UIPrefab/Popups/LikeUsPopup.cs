using static LarderLane.Widgets;

namespace LarderLane;

static class LikeUsPopup
{
    const float Width = 600, Height = 700;

    [Template("UIPrefab/Popups/LikeUsPopup")]
    static SceneObject Make()
    {
        var popup = new RateUsPopup();
        popup.panelRate = Question("Ask", "heart", "Rate_Ask").Holding(
            MainButton("Yes", 126, -250, 250, popup.OnClickPanel1Rate, "Rate_Yes"),
            Button("No", -134, -250, 230, 92, Skins.BlueButton, popup.OnClickShowMail, "Rate_No"));
        popup.panelRate2 = Hidden(Question("Store", "trophy", "Rate_Thanks").Holding(MainButton("Rate", 0, -250, 360, popup.OnRate, "Rate_Go")));
        popup.panelMail = Hidden(Ui.Stretched("Mail").Holding(Saying("Text", 0, 252, 500, 80, Lettering.Head with { Size = 32 }, "Rate_What"),
            MainButton("Send", 0, -250, 360, popup.SubmitSuggestion, "Rate_Send", Icons.Get("mail"))));
        float y = 170;
        foreach (string key in (ReadOnlySpan<string>)["Rate_Hard", "Rate_Easy", "Rate_Slow", "Rate_More"])
        {
            popup.panelMail.Holding(Choice(key, y, popup));
            y -= 88;
        }
        return Popup(popup, Width, Height, "", Heading(Width, Height, "", "Larder Lane"), popup.panelRate, popup.panelRate2, popup.panelMail);
    }

    static SceneObject Question(string name, string icon, string key) => Ui.Stretched(name).Holding(
        Stage(0, 128, Width - 80, 300, Tones.Berry, Picture("Picture", 0, 0, 190, 190, Icons.Get(icon)).With(new Breathes { Depth = 0.05f })),
        Saying("Text", 0, -96, Width - 100, 110, Lettering.Head with { Size = 34 }, key));

    static SceneObject Choice(string key, float y, RateUsPopup popup)
    {
        var tick = Picture("Tick", 0, 2, 40, 40, Icons.Get("check"));
        return Card(key, 0, y, 500, 78).With(new Image { Sprite = Skins.Card }, new Toggle { OnMark = tick, Changed = popup.OnRateToggleValueChange })
            .Holding(Picture("Box", -204, 3, 50, 50, Skins.Wells[Tones.Grey]).Holding(tick), Saying("Text", 32, 3, 390, 56, Lettering.Head, key));
    }
}
