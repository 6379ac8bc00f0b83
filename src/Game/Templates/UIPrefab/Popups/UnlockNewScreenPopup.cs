using static LarderLane.Widgets;

namespace LarderLane;

static partial class Templates
{
    [Template("UIPrefab/Popups/UnlockNewScreenPopup")]
    static SceneObject MakeUnlockNewScreenPopup()
    {
        var popup = new UnlockNewScreenPopup { cityName = new LanguageLocal() };
        return Popup(popup, 600, 520, "Level_City", Splendour("Splendour", 0, 50, 420), Picture("Map", 0, 60, 190, 190, Icons.Get("map")),
            Label("City", 0, -70, 500, 64, Lettering.Title).With(popup.cityName), Button("Ok", 0, -170, 280, 100, Skins.GreenButton, popup.OnBack, "Tip_Ok"));
    }
}
