using static LarderLane.Widgets;

namespace LarderLane;

partial class AgeScreen
{
    /// <summary>Ten digits, a field that shows them, and one way on. The loading scene holds one too.</summary>
    [Template("UIPrefab/Screens/AgeScreen")]
    internal static SceneObject Make()
    {
        const float width = 600, height = 820, firstRow = 104, rowHeight = 91, okY = -294;
        var age = new AgeScreen();
        var typed = Label("Age", 0, 214, 190, 84, Lettering.Title);
        age.ageText = typed.Get<Text>();
        age.caret = Picture("Caret", 0, 216, 6, 48, Backdrops.Plain);
        age.caret.Get<Image>()!.KeepsShape = false;
        age.privacyobj = Hidden(Stage(0, 252, 530, 176, Tones.Teal, Saying("Text", 0, 0, 490, 130, Lettering.Button with { Size = 38 }, "Set_PrivacyLocal")));
        var panel = Panel("Panel", 0, -215, width, height, "Age_Title").Holding(
            Saying("Question", 0, 300, 520, 64, Lettering.Head with { Size = 38 }, "Age_Question"),
            Picture("Field", 0, 214, 250, 92, Skins.Counter),
            Picture("Cake", -120, 220, 112, 112, Icons.Get("AgeCake")),
            typed,
            age.caret,
            age.privacyobj);
        for (int digit = 0; digit <= 9; digit++)
        {
            int place = digit == 0 ? 10 : digit - 1;            // as on a telephone
            var cover = Ui.Stretched("Cover").With(new Image { Sprite = Skins.GreyButton, TakesTaps = false });
            var key = new Button();
            age.InputAgeBtn.Add(key);
            age.InputAgeBtnNotImage.Add(cover);
            panel.Holding(
                Ui.Box("Digit" + digit, (place % 3 - 1) * 150, firstRow - place / 3 * rowHeight, 138, 81)
                    .With(new Image { Sprite = Skins.BlueButton }, key)
                        .Holding(cover, Label("Text", 0, 4, 100, 64, Lettering.Big, digit.ToString())));
        }
        var clear = RoundButton("AgeClear", 150, firstRow - 3 * rowHeight, 80, Tones.Coral, Icons.Get("back"), static () => { });
        age.clearAgeNumBtn = clear.Get<Button>();
        age.OkBtn = MainButton("AgeOk", 0, okY, 420, age.OnClose, "Age_Ok");
        age.NotOkBtn = Ui.Box("AgeNotOk", 0, okY, 420, 108).With(new Image { Sprite = Skins.GreyButton }).Holding(
            Saying("Text", 0, 4, 360, 66, Lettering.Title, "Age_Ok"));
        return Ui.Stretched("AgeScreen").With(age).Holding(Shade(alpha: 0.16f),
            panel.Holding(
                RoundButton("AgePrivacy", -150, firstRow - 3 * rowHeight, 80, Tones.Sky, Icons.Get("info"), age.OnPrivacy),
                clear,
                age.NotOkBtn,
                age.OkBtn));
    }
}
