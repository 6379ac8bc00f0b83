namespace LarderLane;

/// <summary>
/// The player's small values outside the profile file. They live in the key-value store under keys that are built from fixed words,
/// member names and numbers; what is read all the time is mirrored here. Each theme has a file of its own.
/// </summary>
public static partial class LocalDB
{
    /// <summary>What is only counted in memory is to be written now.</summary>
    static event Action? Saving;

    /// <summary>False when the disk refused.</summary>
    public static bool Save()
    {
        Saving?.Invoke();
        return PlayerPrefsSelfSelf.Save();
    }

    /// <summary>The same, but nobody waits for the disk.</summary>
    public static void SaveSoon()
    {
        Saving?.Invoke();
        Storage.CommitSoon();
    }

    public static void Clear() => PlayerPrefsSelfSelf.DeleteAll();

    public static bool IntToBool(int value) => value > 0;
    public static int BoolToInt(bool value) => value ? 1 : 0;

    /// <summary>Adds to a stock or a level, which never falls below zero.</summary>
    public static void AddToStock(Stored<int> stock, int amount)
    {
        stock.Value = Math.Max(0, stock + amount);
        if (amount > 0) PlayerInfo.Instance.NoteGain();
    }

    /// <summary>True once in the life of an installation.</summary>
    public static bool Once(string marker)
    {
        if (PlayerPrefsSelfSelf.HasKey(marker)) return false;
        PlayerPrefsSelfSelf.SetInt(marker, 1);
        return true;
    }
}
