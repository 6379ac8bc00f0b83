namespace LarderLane;

/// <summary>
/// What a player or an operator can set in "settings.json" in the data folder. Everything may be left out. The file is written once,
/// with all entries explained and commented out, so that later versions can still change what nobody has set.
/// </summary>
public sealed class GameSettings
{
    const string FileName = "settings.json";

    public static GameSettings Current => field ??= Load();

    public string adverts = "simulate", payments = "simulate", network = "auto", country = "";
    public bool sdk = true, analytics, cloudSave, developerKeys;
    public Dictionary<string, string> remote = [];
    public string accountServer = "", statisticsServer = "", countryService = "";
    public string tokenWord = "ladles", envelopeSecret = "Xq7nYw2LrB0dKc5tVhPz81SgMuE4jAoF";
    public string privacyPage = "", childPrivacyPage = "", storePage = "", followPage = "";
    public string debugCode = "";
    public string profileSecret = "5z74VfqWktkOfwLqOaACYA7fpLWW9TmMmrzSwCmDX94aLlYCp8K85";

    /// <summary>Somebody sells for real money.</summary>
    public bool HasStore => this is { sdk: true, payments: "simulate" };

    static GameSettings Load()
    {
        var settings = new GameSettings();
        if (DataFiles.ReadText(FileName) is { } text) settings.Take(text);
        else if (Resources.Load<string>("Text/settings") is { } explained)
        {
            try { DataFiles.WriteAtomically(FileName, explained); }
            catch (Exception fault) when (fault is IOException or UnauthorizedAccessException) { Log.Error($"{FileName} can't be written: {fault.Message}"); }
        }
        return settings;
    }

    /// <summary>Each setting for itself: a bad one keeps its default and spoils none of the others.</summary>
    void Take(string text)
    {
        try
        {
            using var entries = JsonDocument.Parse(text, new() { CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true });
            if (entries.RootElement.ValueKind != JsonValueKind.Object) throw new JsonException("It is no list of settings in braces.");
            foreach (var entry in entries.RootElement.EnumerateObject()) Take(entry);
        }
        catch (JsonException fault) { Log.Error($"Nothing in {FileName} counts: {fault.Message}"); }
    }

    void Take(JsonProperty entry)
    {
        try
        {
            if (HasNull(entry.Value)) throw new JsonException("null is no value.");
            Json.Fill(this, $"{{{entry}}}");
        }
        catch (JsonException fault) { Log.Error($"\"{entry.Name}\" in {FileName} keeps its default: {fault.Message}"); }
    }

    static bool HasNull(JsonElement value) => value.ValueKind == JsonValueKind.Null
        || value.ValueKind == JsonValueKind.Object && value.EnumerateObject().Any(static entry => HasNull(entry.Value));
}
