using static LarderLane.Widgets;

namespace LarderLane;

static class TryPopup
{
    [Template("UIPrefab/Popups/TryPopup")]
    static SceneObject Make()
    {
        const float width = 640, height = 1010;
        var popup = new Trypopup { tryCharacterUnlockList = [.. Prices()] };
        SceneObject time = Countdown("Time", 180, 386, 190, 52), ability = Saying("Text", 26, 2, 440, 50, Lettering.Label, ""),
            name = Label("Name", 0, -118, 560, 60, Lettering.Title), text = Saying("Times", 0, -292, 540, 60, Lettering.Head, ""),
            videos = ProgressBar("Videos", 0, -238, 500, 46, "6CCB4B");
        (popup.activityTimeTxt, popup.abilitytext, popup.characterName, popup.trytext) =
            (time.Find("Text")!.Get<Text>()!, ability.Get<Text>()!, name.Get<Text>()!, text.Get<Text>()!);
        popup.progress = videos.Get<Gauge>()!;
        popup.Save = Picture("Save", 0, -180, 520, 56, Skins.Plate).Holding(Picture("Heart", -222, 2, 44, 44, Icons.Get("heart")), ability);
        popup.buyButton = PriceButton("Buy", 0, 0, 196, 96, PriceType.gems, 0, popup.OnClickBuy);
        popup.price = popup.buyButton.GetInChildren<PriceTag>()!;
        return Popup(popup, width, height, "Try_Title",
            Stage(0, 176, width - 60, 508, Tones.Teal, Ui.Box("Place", 0, 0, 0, 0)),
            RosterCards.Sign(206, 0, out popup.enoughCards), time, name, popup.Save, videos, text,
            Ui.Box("Ways", 0, -390, width, 120).With(new RowLayout { Spacing = 16 }).Holding(
                MainButton("TryPlay", 0, 0, 336, popup.OnTryPlay, "Menu_Try", Icons.Get("video")).ForVideo(), popup.buyButton));
    }

    /// <summary>What he costs while he can be tried: less than usual.</summary>
    static IEnumerable<Trypopup.TryCharacterUnlockCondition> Prices()
    {
        const int gems = 190;
        for (int role = 1; role <= 26; role++) yield return new(role, gems, wayforunlock.gem);
    }
}
