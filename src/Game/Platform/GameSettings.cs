namespace LarderLane;

/// <summary>
/// What a player or an operator can set in "settings.json" in the data folder. Everything may be left out. The file is written once,
/// with all entries explained and commented out, so that later versions can still change what nobody has set.
/// </summary>
public sealed class GameSettings
{
    const string FileName = "settings.json";

    static readonly Scoped<GameSettings> current = new(Load);
    public static GameSettings Current => current.Value;

    public string adverts = "simulate", payments = "simulate", network = "auto", country = "";
    public bool sdk = true, analytics, developerKeys;
    public Dictionary<string, string> remote = [];
    public string accountServer = "", statisticsServer = "", countryService = "";
    public string privacyPage = "", childPrivacyPage = "", termsPage = "", storePage = "", followPage = "", sharePage = "";
    public string debugCode = "";
    public string profileSecret = "5z74VfqWktkOfwLqOaACYA7fpLWW9TmMmrzSwCmDX94aLlYCp8K85";

    static GameSettings Load()
    {
        string? text = DataFiles.ReadText(FileName);
        if (text == null)
        {
            if (Resources.Load<string>("Text/settings") is { } explained) DataFiles.WriteAtomically(FileName, explained);
            return new();
        }
        try { return Json.Read<GameSettings>(text); }
        catch (JsonException fault)
        {
            Log.Error($"{FileName} can't be read, so nothing in it counts: {fault.Message}");
            return new();
        }
    }
}
