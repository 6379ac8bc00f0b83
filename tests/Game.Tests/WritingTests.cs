/*
 * Measures the written texts of the game in each language and collects what doesn't fit. One test
 * instantiates the UI templates and checks each text against its own room; the other walks through
 * the real menu and settings, and also looks for texts that leave the picture or cover each other.
 * Both switch the language with Speak and judge a text with Fault. Faults are gathered in a list
 * and asserted at the end, so one run reports them all.
 */
namespace LarderLane.Tests;

/// <summary>Every text has to find room in each of the languages.</summary>
public class WritingTests
{
    /// <summary>Smaller letters than these can't be read in a small window.</summary>
    const float SmallestLetters = 15.5f;

    static readonly string[] languages = [.. LanguageManager.Languages.Keys];

    /// <summary>
    /// Sets the language in the manager and in the stored settings before the message goes out, so
    /// that whoever redraws on hearing it finds the new one in both.
    /// </summary>
    static void Speak(string language)
    {
        LanguageManager.instance!.CurrentLanguage = language;
        LocalDB.UpdateLocalLanguage(language);
        MsgFacade.sendMsg(MsgType.LanguageChange);
    }

    /// <summary>What is wrong with a text, or nothing.</summary>
    static string? Fault(Text text)
    {
        if (text.Value == "") return null;
        Rect room = text.Rect.Rect, written = text.Written;
        float size = text.Fitted.Size;
        // One unit of overflow is forgiven. Overflow is reported before size, so a text with both
        // faults names only the first.
        if (written.Width > room.Width + 1 || written.Height > room.Height + 1)
            return $"needs {written.Width:0} x {written.Height:0}, has {room.Width:0} x {room.Height:0}";
        return size < SmallestLetters ? $"shrinks to {size:0.0}" : null;
    }

    [Fact]
    public void All_texts_of_all_templates_fit_in_all_languages()
    {
        using var game = GameWorld.InMenu();
        var faults = new List<string>();
        var stage = game.World.Add(Ui.Box("Stage", 0, 0, Canvas.Width, Canvas.Height).With(new Canvas()));
        // The array at the end matters: it instantiates each template once, where a lazy query
        // would build them all again for each language.
        var screens = Resources.TemplatePaths.Where(static path => path.StartsWith("UIPrefab/", StringComparison.Ordinal)).Order()
            .Select(path =>
                (Path: path, Texts: (Text[])[.. game.World.Instantiate(Resources.Load<SceneObject>(path)!, stage).GetAllInChildren<Text>()]))
                    .ToArray();
        foreach (string language in languages)
        {
            Speak(language);
            foreach (var (path, texts) in screens)
                foreach (var text in texts)
                {
                    // those that are hidden hear of no change
                    if (text.Get<LanguageLocal>() is { languageKey: not "" } saying)
                    {
                        saying.ReplaceText(saying.languageKey, "88");
                        // Fault accepts an empty text, so a key that yields nothing has to be
                        // caught here.
                        if (text.Value == "") faults.Add($"{path} {text.Object.Name}: \"{saying.languageKey}\" has no text");
                    }
                    if (Fault(text) is { } fault)
                        faults.Add($"{path} {text.Object.Parent?.Name}/{text.Object.Name}, {language}: \"{text.Value}\" {fault}");
                }
        }
        Assert.True(faults.Count == 0, string.Join('\n', faults.Distinct()));
    }

    [Fact]
    public void Menu_and_settings_are_whole_in_all_languages()
    {
        using var game = GameWorld.InMenu();
        var faults = new List<string>();
        TutorialStep.Free.Begin();
        PlayerInfo.Instance.tutorialCompleted = true;
        UIScreenController.Instance!.PushScreen(nameof(UITypeName.FrontUI));
        game.Run(1);
        foreach (string language in languages)
        {
            Speak(language);
            var menu = MainScreen.instance!;
            menu.OnMainBtn_show(true);
            game.Run(0.5f);
            Look("menu", menu.Object);
            Look("tabs", MainButtomButtonCtrl.instance!.Object);
            menu.OnMainBtn_show(true);
            menu.OnSetting();
            game.Run(0.5f);
            var settings = game.Find<SettingsPopup>();
            Look("settings", settings.Object);
            game.Tap("Language");
            game.Run(0.5f);
            Look("languages", settings.LanguagePop!);
            // Two layers are open, the language list and the settings, and both must go before the
            // next language starts from the menu.
            settings.OnClose();
            settings.OnClose();
            game.Step(2);

            // Only texts that are active and not empty count, since hidden ones may well share a
            // place. Each pair is compared once, as k stays below i: three texts make three pairs.
            void Look(string where, SceneObject root)
            {
                Text[] texts = [.. root.GetAllInChildren<Text>().Where(static text => text is { IsActiveAndEnabled: true, Value: not "" })];
                foreach (var text in texts)
                    if (Fault(text) is { } fault) faults.Add($"{where}, {language}: \"{text.Value}\" {fault}");
                faults.AddRange(texts.Where(static text => !IsInPicture(text))
                    .Select(text => $"{where}, {language}: \"{text.Value}\" runs out of the picture"));
                for (int i = 0; i < texts.Length; i++)
                    for (int k = 0; k < i; k++)
                        if (Meet(texts[i], texts[k]))
                            faults.Add($"{where}, {language}: \"{texts[i].Value}\" and \"{texts[k].Value}\" lie over each other");
            }
        }
        Assert.True(faults.Count == 0, string.Join('\n', faults.Distinct()));
    }

    static bool IsInPicture(Text text)
    {
        // Half the picture's width in world units, less one, as the picture's middle lies at zero.
        // Only left and right are checked.
        const float edge = Canvas.Width * Canvas.RootScale / 2 - 1;
        var (from, to) = Area(text);
        return from.X > -edge && to.X < edge;
    }

    /// <summary>
    /// Takes the corners of the written letters, not of the room they are given, so two rooms may
    /// overlap as long as their letters don't.
    /// </summary>
    static (Vector3 From, Vector3 To) Area(Text text) =>
        (text.Transform.ToWorld(new(text.Written.X, text.Written.Y, 0)),
            text.Transform.ToWorld(new(text.Written.X + text.Written.Width, text.Written.Y + text.Written.Height, 0)));

    /// <summary>
    /// The areas must overlap by more than 2 units both across and in height. Spans of 0 to 10 and
    /// 9 to 20 only touch; 0 to 10 and 7 to 20 meet.
    /// </summary>
    static bool Meet(Text a, Text b)
    {
        const float touch = 2;
        var (from, to) = Area(a);
        var (start, end) = Area(b);
        return from.X + touch < end.X && start.X + touch < to.X && from.Y + touch < end.Y && start.Y + touch < to.Y;
    }
}
