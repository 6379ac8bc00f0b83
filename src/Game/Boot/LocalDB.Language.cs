namespace LarderLane;

// The language that the player reads.
public static partial class LocalDB
{
    static bool languageDirty = true;
    static string language = "";

    public static string LanguageCode = "";

    static readonly Stored<string> storedLanguage = new("locallanguage", "nolanguage");

    public static string GetLocalLanguage()
    {
        if (languageDirty) language = storedLanguage;
        languageDirty = false;
        return language;
    }

    public static void UpdateLocalLanguage(string language)
    {
        bool isOther = storedLanguage != language;
        LanguageCode = storedLanguage.Value = language;
        languageDirty = true;
        if (!isOther) return;
        XGlobal.VornPlayerLanguageCodeIsChange = true;
        XGlobal.instance.SetMySelfLanguageCode();
    }
}
