using static LarderLane.Widgets;

namespace LarderLane;

partial class SettingsPopup
{
    /// <summary>Each language calls itself by its own name; the order is that of <see cref="SettingsPopup.LanguageOrder"/>.</summary>
    static readonly (string Tag, string Name)[] languageNames =
    [
        ("zh-CN", "简体中文"), ("zh-TW", "繁體中文"), ("en", "English"), ("fr", "Français"), ("id", "Indonesia"), ("de", "Deutsch"), ("es", "Español"),
        ("it", "Italiano"), ("pt", "Português"), ("ru", "Русский"), ("tr", "Türkçe"), ("ja", "日本語"), ("ko", "한국어"), ("ar", "العربية"), ("th", "ไทย"),
    ];

    [Template("UIPrefab/Popups/SettingsPopup")]
    internal static SceneObject Make()
    {
        const float width = 640, height = 840, row = 548;
        var settings = new SettingsPopup();

        SceneObject flag = Picture("Flag", 0, 0, 84, 84, null), name = Field("PlayerName", 0, 0, 362, 78, "Set_Name", 16),
            rename = RoundButton("Rename", 0, 0, 74, Tones.Yellow, Icons.Get("pencil"), settings.ReName),
            code = Field("GiftCode", 0, 0, 450, 78, "Set_Code", 32, isCode: true);
        (settings.countryImg, settings.renameBtnObj) = (flag.Get<Image>(), rename);
        settings.nameInputField = name.Get<TextField>();
        settings.nameInputField!.EditEnded = settings.OnNameEndEdit;
        settings.redeemInputField = code.Get<TextField>();
        settings.redeemInputField!.EditEnded = settings.OnRedeemEndEdit;
        settings.cdkeyPanel = Line("Code", code, Picture("Icon", 0, 0, 84, 84, Icons.Get("gift")), code);

        SceneObject music = SoundSwitch("Music", -140, "music", "Set_Music", settings.OnClickMusic),
            sound = SoundSwitch("Sound", 140, "sound", "Set_Sound", settings.OnClickSound);
        (settings.MusicBtn, settings.SoundBtn) = (music.Get<Button>(), sound.Get<Button>());

        settings.languageText = new Text { Style = Lettering.Button, AlignX = Align.End };
        // both lie on the whole row: from right to left they change sides
        var language = Ui.Box("Language", 0, 0, row, 88)
            .With(new Image { Sprite = Skins.BlueButton }, new Button { Clicked = settings.OnLanguage }).Holding(
                Ui.Box("Text", -20, 4, 450, 60)
                    .With(new Text { Style = Lettering.Label with { Size = 27 }, AlignX = Align.Start },
                        new LanguageLocal { languageKey = "Set_Language" }),
                Ui.Box("Chosen", -20, 4, 450, 64).With(settings.languageText), Picture("More", 234, 4, 38, 38, Icons.Get("arrow")));
        language.Find("More")!.LocalAngles = new(0, 0, -90);

        SceneObject login = Ui.Box("SocialLogin", 0, 0, row, 88)
            .With(new Image { Sprite = Skins.GreenButton }, new Button { Clicked = settings.OnFBBtn }).Holding(
                    Saying("Login", 0, 4, row - 60, 66, Lettering.Button, "Set_Login"),
                    Saying("Logout", 0, 4, row - 60, 66, Lettering.Button, "Set_Logout")),
            firstLogin = Button("FirstLogin", 0, 0, row, 88, Skins.GreenButton, settings.OnFBBtn).Holding(
                Saying("Text", -70, 4, row - 200, 66, Lettering.Button, "Set_Login"),
                Picture("Gem", 158, 4, 62, 62, Icons.Get("gem")),
                Label("Amount", 220, 4, 76, 60, Lettering.Button, "+10"));
        (settings.fbBtn, settings.fbBtn_Reward) = (login.Get<Button>(), firstLogin.Get<Button>());

        var links = Ui.Box("Links", 0, 0, row, 70).With(new RowLayout { Spacing = 16 }).Holding(
            Button("Privacy", 0, 0, 260, 68, Skins.BlueButton, settings.OnPrivacy, "Set_Privacy", style: Lettering.Label));
        if (GameSettings.Current.followPage != "") links.Holding(
            Button("Follow", 0, 0, 260, 68, Skins.BlueButton, settings.OnClickFBFollow, "Set_Follow", style: Lettering.Label));

        settings.LanguagePop = MakeLanguageList(settings);
        var popup = Popup(settings, width, height, "Set_Title",
            Ui.Box("Rows", 0, -22, row, 0).With(settings._rows).Holding(
                Line("Player", name, flag, name, rename), Ui.Box("Sounds", 0, 0, row, 124).Holding(music, sound),
                language, settings.cdkeyPanel, login, firstLogin, links)).Holding(settings.LanguagePop);
        settings._panel = popup.Find("Panel")!;
        return popup;

        // one field takes the room that the others leave
        static SceneObject Line(string name, SceneObject field, params ReadOnlySpan<SceneObject> parts)
        {
            foreach (var part in parts)
                part.Add(part == field ? new LayoutElement { Width = 0, Flexible = 1 } : new LayoutElement { Width = ((RectTransform)part.Transform).Width });
            return Ui.Box(name, 0, 0, row, 84).With(new RowLayout { Spacing = 14, SizesAlong = true }).Holding(parts);
        }
    }

    /// <summary>A card with a knob that stands on one of two sides.</summary>
    static SceneObject SoundSwitch(string name, float x, string icon, string key, Action clicked)
    {
        return Ui.Box(name, x, 0, 268, 124).With(new Image { Sprite = Skins.Card }, new Button { Clicked = clicked, GreysOut = false })
            .Holding(
                Side("On", Skins.GreenButton, 24, false),
                Side("Off", Skins.GreyButton, -24, true),
                Saying("Text", 46, 30, 152, 46, Lettering.Head, key));

        SceneObject Side(string side, Sprite skin, float knob, bool grey) => Ui.Stretched(side).Holding(
            Ui.Box("Icon", -78, 4, 84, 84).With(new Image { Sprite = Icons.Get(icon), Grey = grey, TakesTaps = false }),
            Picture("Groove", 46, -22, 116, 52, Skins.Groove).Holding(
                Picture("Knob", knob, 1, 60, 48, skin).With(new Appears { From = 1, Shift = new(-knob * 1.6f, 0), Seconds = 0.2f })));
    }

    static SceneObject MakeLanguageList(SettingsPopup settings)
    {
        const float width = 660, height = 1060;
        var grid = Ui.Box("Languages", 0, -30, width - 60, height - 130)
            .With(new GridLayout { Columns = 3, CellSize = new(188, 172), Spacing = new(10, 10) }, new ToggleGroup());
        for (int i = 0; i < languageNames.Length; i++)
        {
            var (tag, own) = languageNames[i];
            string language = SettingsPopup.LanguageOrder[i];
            var caption = new Text { Style = Lettering.Head, Value = own, Language = tag };
            var chosen = Ui.Stretched("Chosen", 9, 15, 9, 9).With(new Image { Sprite = Skins.Wells[Tones.Leaf], TakesTaps = false }).Holding(
                Ui.At(new(1, 1), "Mark", -14, -14, 50, 50)
                    .With(new Image { Sprite = Skins.Rounds[Tones.Leaf], TakesTaps = false }, new Appears { From = 0 }).Holding(
                        Picture("Check", 0, 2, 28, 28, Icons.Get("check"))));
            var toggle = new Toggle { OnMark = chosen, Changed = one => { if (one.IsOn) settings.OnLanguageToggleChange(language); } };
            settings.strinTexts.Add(caption);
            settings.LanguageItem.Add(new() { languageKey = language, languageToggle = toggle });
            grid.Holding(Ui.Box("Language-" + tag, 0, 0, 188, 172).With(new Image { Sprite = Skins.Card }, toggle)
                .Holding(
                    chosen,
                    Picture("Badge", 0, 26, 92, 92, Icons.Get("Language-" + tag)),
                    Ui.Box("Text", 0, -50, 164, 44).With(caption)));
        }
        var list = Ui.Box("LanguagePop", 0, 0, 0, 0).Holding(Shade(alpha: 0.5f),
            Panel("List", 0, 0, width, height, "Set_Language").Holding(grid, CloseButton(width, height, settings.OnClose)));
        list.Active = false;
        return list;
    }
}
