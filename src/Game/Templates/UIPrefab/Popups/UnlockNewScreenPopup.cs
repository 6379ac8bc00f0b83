using static LarderLane.Widgets;

namespace LarderLane;

partial class UnlockNewScreenPopup
{
    [Template("UIPrefab/Popups/UnlockNewScreenPopup")]
    static SceneObject Make()
    {
        var popup = new UnlockNewScreenPopup { cityName = new LanguageLocal(), picture = new Image { TakesTaps = false } };
        return Popup(popup, 600, 620, "Level_City",
            Postcard("Picture", 0, 82, 440, popup.picture),
            Label("City", 0, -104, 520, 64, Lettering.Title).With(popup.cityName),
            Button("Ok", -166, -212, 200, 96, Skins.BlueButton, popup.OnBack, "Tip_Ok", style: Lettering.Big).With(new AnswersKeys()),
            MainButton("Go", 106, -212, 316, popup.OnClickGo, "Menu_Go", Icons.Get("shoes"), byKeys: false));
    }
}
