namespace LarderLane;

/// <summary>
/// All texts of the game: the table "Text/language" with the common ones, and one more a subsystem in the folder of that name. Where
/// a language lacks a text, the English one is shown.
/// </summary>
public sealed class LanguageManager : Component, ISole<LanguageManager>, MsgMediator
{
    public static LanguageManager? instance => ISole<LanguageManager>.Instance;

    /// <summary>Languages as they are stored and chosen.</summary>
    public static readonly IReadOnlyDictionary<string, LaguageType> Languages = Enum.GetValues<LaguageType>().ToDictionary(NameOf);

    static readonly string[] tags = ["en", "zh-CN", "zh-TW", "id", "de", "es", "fr", "it", "pt", "ru", "tr", "ja", "ko", "ar", "th"];

    public Dictionary<string, LanguageKeyValueData> languageLocalDict = [];

    /// <summary>The chosen language as the rest of the game knows it; texts are always read in the stored one.</summary>
    public string CurrentLanguage = "";

    /// <summary>Start-up writes the chosen language here, so this has to wake first.</summary>
    protected override int Order => -100;

    protected override void Awake()
    {
        MsgFacade.registorMediator(this);
        World.Current.Interface.FindIcon = Icons.Get;
    }

    protected override void Start()
    {
        languageLocalDict = Load();
        TellInterface();
    }

    public void handleMsg(MsgType type, object? body, Action? first, Action? second)
    {
        if (type == MsgType.LanguageChange) TellInterface();
    }

    /// <summary>Some signs look different in languages that share them, and lines break differently.</summary>
    static void TellInterface()
    {
        if (Languages.TryGetValue(LocalDB.GetLocalLanguage(), out var language)) World.Current.Interface.Language = tags[(int)language];
    }

    /// <summary>The whole table. A broken file loses only its own texts.</summary>
    public static Dictionary<string, LanguageKeyValueData> Load()
    {
        var table = new Dictionary<string, LanguageKeyValueData>();
        foreach (string path in Resources.In("Text/language").Prepend("Text/language"))
        {
            try
            {
                foreach (var (key, row) in Json.Read<Dictionary<string, LanguageKeyValueData>>(Resources.Load<string>(path) ?? "{}"))
                {
                    row.LanguageKey = key;
                    table[key] = row;
                }
            }
            catch (JsonException fault) { Log.Error($"The texts in {path} can't be read: {fault.Message}"); }
        }
        return table;
    }

    public static string NameOf(LaguageType language) => language switch
    {
        LaguageType.Chinese_Simplified => "Chinese(Simplified)",
        LaguageType.Chinese_Traditional => "Chinese(Traditional)",
        _ => language.ToString(),
    };

    /// <summary>What somebody reads whose system speaks this language, such as "de"; English when the game doesn't.</summary>
    public static string For(string language, string country)
    {
        string tag = language != "zh" ? language : country is "TW" or "HK" or "MO" ? "zh-TW" : "zh-CN";
        return NameOf((LaguageType)Math.Max(0, Array.IndexOf(tags, tag)));
    }

    /// <summary>The text of a key in the stored language; empty when there is no such key or no language was chosen.</summary>
    public string GetLanguageStringByCountry(string localLanguage, string LanguageKey)
    {
        if (!languageLocalDict.TryGetValue(LanguageKey, out var row) || !Languages.TryGetValue(LocalDB.GetLocalLanguage(), out var language))
            return "";
        return row[language] is { Length: > 0 } text ? text : row.English;
    }
}
