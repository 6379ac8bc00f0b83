namespace LarderLane;

/// <summary>
/// Shows the text of a key in the chosen language, and again when the language changes. A sentence with places for numbers or names
/// is filled by its screen with <see cref="ReplaceText"/>, also after a change of language.
/// </summary>
public sealed class LanguageLocal : Component, MsgMediator
{
    public string languageKey = "";
    public Text? languageText;

    protected override void OnEnable()
    {
        MsgFacade.registorMediator(this);
        Show();
    }

    protected override void OnDisable() => MsgFacade.removeMediator(this);

    public void handleMsg(MsgType type, object? body, Action? first, Action? second)
    {
        if (type == MsgType.LanguageChange) Show();
    }

    void Show()
    {
        languageText ??= Get<Text>();
        if (languageKey != "") ReplaceTextLanguage("", languageKey, "", "");
    }

    public void ReplaceText(string key, string value) => ReplaceTextLanguage("", key, value, "");

    /// <summary>Shows a key's text with up to two values in it. Without a first value a sentence that needs one stays as it was.</summary>
    public void ReplaceTextLanguage(string language, string key, string? value1, string? value2)
    {
        languageText ??= Get<Text>();
        string text = TextOf(key);
        if (languageText == null) return;
        if (!text.Contains('{') || !text.Contains('}')) languageText.Value = text;
        else if (!string.IsNullOrEmpty(value1)) languageText.Value = string.Format(text, value1, value2);
    }

    /// <summary>The text of a key in the chosen language, for labels that are put together in code.</summary>
    public static string TextOf(string key) => LanguageManager.instance?.GetLanguageStringByCountry("", key) ?? "";

    /// <summary>Rows of the catalogue may have a plain text in place of a key.</summary>
    public static string TextOf(string key, string plain) => key == "" ? plain : TextOf(key);
}
