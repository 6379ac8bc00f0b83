namespace LarderLane;

static partial class Scenes
{
    static readonly string[] loadingTips = ["Loading_Tip_1", "Loading_Tip_2", "Loading_Tip_3", "Loading_Tip_4", "Loading_Tip_5", "Loading_Tip_6", "Loading_Tip_7", "Loading_Tip_8"];

    /// <summary>The first scene. The texts come before the start-up, which chooses their language.</summary>
    [Scene("Boot")]
    static IEnumerable<SceneObject> MakeBoot()
    {
        yield return new("LanguageManager") { Components = [new LanguageManager()] };
        yield return new("GlobalInit") { Components = [new GlobalInit { citiesScenename = ["MainCity"], SentiWords = ["damn", "hell", "crap", "idiot", "stupid", "shit", "fuck", "bitch"] }] };
        yield return MakeLoadScene();
    }

    static SceneObject MakeLoadScene()
    {
        var fill = Engine.Ui.At(new(0, 0.5f), "Juice", 5, 1, 0, 22).With(new Image { Sprite = Skins.Juice, Color = "FFB02E", TakesTaps = false });
        var bar = Widgets.Picture("Bar", 0, -470, 560, 36, Skins.Track).Holding(fill);
        var slider = new Slider { Fill = (RectTransform)fill.Transform, Interactable = false };
        ((RectTransform)fill.Transform).Pivot = new(0, 0.5f);
        var tip = Widgets.Saying("LevelTip", 0, -545, 640, 84, Lettering.Label, loadingTips[0]);
        var title = MakeTitle();
        var load = new LoadScene { slider = slider, levelTip = tip, tipLanguageKeys = [.. loadingTips] };
        load.ageScreen = MakeAgeScreen(load, out var ageScreen);
        return Engine.Ui.Box("LoadScene", 0, 0, 0, 0).With(new Canvas { Order = 900 }, load).Holding(
            Engine.Ui.Stretched("Back").With(new Image { Sprite = Backdrops.Morning, KeepsShape = false }),
            title, bar.With(slider), tip, ageScreen);
    }

    /// <summary>The name of the game over the things one runs for.</summary>
    static SceneObject MakeTitle()
    {
        var name = Lettering.Huge with { Size = 118, FootColor = "FFD978", Outline = 0.085f, Drop = 0.08f };
        return Engine.Ui.Box("Title", 0, 250, 680, 420).Holding(
            Widgets.Picture("Rays", 0, 20, 900, 900, Skins.Rays, new Color(1, 1, 1, 0.45f)).With(new AutoRotate { axis = AutoRotate.Axis.Z, angularSpeed = 8, ignoreTimeScale = true }),
            Widgets.Picture("Bread", -230, -130, 150, 150, Icons.Get("Bread")), Widgets.Picture("Fish", 232, -126, 140, 140, Icons.Get("seafood")),
            Widgets.Picture("Egg", -92, -168, 116, 116, Icons.Get("egg")), Widgets.Picture("Carrot", 84, -162, 138, 138, Icons.Get("vegetable")),
            Widgets.Label("Larder", 0, 112, 680, 140, name, "Larder"),
            Widgets.Label("Lane", 0, 2, 680, 140, name, "Lane"));
    }

    static AgeScreen MakeAgeScreen(LoadScene load, out SceneObject screen)
    {
        var age = new AgeScreen { loadScreen = load };
        var typed = Widgets.Label("Age", 0, 172, 190, 92, Lettering.Title, "");
        age.ageText = typed.Get<Text>();
        var panel = Widgets.Panel("Panel", 0, -60, 600, 900, "Age_Title").Holding(
            Widgets.Saying("Question", 0, 290, 500, 90, Lettering.Head, "Age_Question"),
            Widgets.Picture("Field", 0, 172, 220, 96, Skins.Counter), typed);
        for (int digit = 0; digit <= 9; digit++)
        {
            int pressed = digit, place = digit == 0 ? 10 : digit - 1;
            float x = (place % 3 - 1) * 150, y = 62 - place / 3 * 104;
            var cover = Widgets.Picture("Cover", 0, 3, 132, 92, Skins.Soft, new Color(0.35f, 0.3f, 0.42f, 0.55f));
            age.InputAgeBtnNotImage.Add(cover);
            panel.Holding(Engine.Ui.Box("Digit" + digit, x, y, 136, 92).With(new Image { Sprite = Skins.BlueButton }, new Button { Clicked = () => age.OnClickInputAgeBtn(pressed) })
                .Holding(Widgets.Label("Text", 0, 4, 100, 70, Lettering.Big, digit.ToString()), cover));
        }
        age.OkBtn = Widgets.Button("AgeOk", 0, -372, 420, 100, Skins.HeroButton, age.OnClose, "Age_Ok");
        age.NotOkBtn = Engine.Ui.Box("AgeNotOk", 0, -372, 420, 100).With(new Image { Sprite = Skins.GreyButton }).Holding(Widgets.Saying("Text", 0, 4, 380, 80, Lettering.Button, "Age_Ok"));
        panel.Holding(Widgets.RoundButton("AgeClear", 150, 62 - 3 * 104, 92, Tones.Coral, Icons.Get("back"), age.OnClickClearAgeBtn), age.NotOkBtn, age.OkBtn);
        screen = Engine.Ui.Stretched("AgeScreen").With(age).Holding(Widgets.Shade(alpha: 0.35f), panel);
        screen.Active = false;
        return age;
    }
}
