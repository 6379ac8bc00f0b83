using System.Globalization;

namespace LarderLane;

/// <summary>
/// The player's small values outside the profile file. They live in the key-value store under keys that are built from fixed words,
/// member names and numbers; what is read all the time is mirrored here. Each theme has a file of its own.
/// </summary>
public static partial class LocalDB
{
    static readonly Scoped<bool> hasInit = new();

    /// <summary>Loads the mirrored values and begins a new day when there is one. Only the first call does anything.</summary>
    public static void Init()
    {
        if (hasInit.Value) return;
        hasInit.Value = true;
        LoadAudioSet();
        BeginDay();
        countryCode = PlayerPrefsSelfSelf.GetString("CotryCd", "NONE");
        LanguageCode = GetLocalLanguage();
        uniqueCloudUid = PlayerPrefsSelfSelf.GetString("UniqueCUid");
        serverTime = GetLong("EvtSevTim", 0);
        RequestTimeServer(1);
        isFBUser = GetFlag("FbUser");
        UpdatePlayerChangedName(PlayerPrefsSelfSelf.GetString("ChangeN", InventName()));
        Save();
    }

    public static void Save()
    {
        SaveMissionProgressData();
        PlayerPrefsSelfSelf.Save();
    }

    public static void Clear() => PlayerPrefsSelfSelf.DeleteAll();

    public static bool IntToBool(int value) => value > 0;
    public static int BoolToInt(bool value) => value ? 1 : 0;

    // ---- kinds of values that the store itself doesn't know

    static bool GetFlag(string key, bool fallback = false) => IntToBool(PlayerPrefsSelfSelf.GetInt(key, BoolToInt(fallback)));
    static void SetFlag(string key, bool value) => PlayerPrefsSelfSelf.SetInt(key, BoolToInt(value));

    static long GetLong(string key, long fallback) =>
        long.TryParse(PlayerPrefsSelfSelf.GetString(key), NumberStyles.Integer, CultureInfo.InvariantCulture, out long value) ? value : fallback;
    static void SetLong(string key, long value) => PlayerPrefsSelfSelf.SetString(key, value.ToString(CultureInfo.InvariantCulture));

    /// <summary>Adds to a number that never falls below zero.</summary>
    static int AddClamped(string key, int amount)
    {
        int sum = Math.Max(0, PlayerPrefsSelfSelf.GetInt(key) + amount);
        PlayerPrefsSelfSelf.SetInt(key, sum);
        return sum;
    }
}
