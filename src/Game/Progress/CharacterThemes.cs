namespace LarderLane;

/// <summary>The extra skins of each character as a run needs them; skin i lies at position i - 1.</summary>
public static class CharacterThemes
{
    static Dictionary<CharacterType, List<CharacterTheme>> table { get => field ??= []; set; }
    public static Dictionary<CharacterType, List<CharacterTheme>> characterCustomThemes => table;

    public static List<CharacterTheme>? TryGetCustomThemesForChar(CharacterType character) => characterCustomThemes.GetValueOrDefault(character);

    public static CharacterTheme? GetThemeForCharacter(CharacterType character, int skin) =>
        TryGetCustomThemesForChar(character) is { } skins && skin > 0 && skin <= skins.Count ? skins[skin - 1] : null;

    /// <summary>Reads "Characters/theme": an object whose values are texts that hold a list of texts, one a skin.</summary>
    public static bool LoadFile()
    {
        if (Json.Parse(Resources.Load<string>("Characters/theme")) is not JsonObject rows) return false;
        table = [];
        try
        {
            foreach (var (name, row) in rows)
                characterCustomThemes.Add(Enum.Parse<CharacterType>(name),
                    Json.Parse((string)row!) is JsonArray skins
                        ? [.. skins.Select(static skin => Json.Fill(new CharacterTheme(), (string)skin!))] : []);
            return true;
        }
        catch (ArgumentException)
        {
            return false;
        }
    }
}
