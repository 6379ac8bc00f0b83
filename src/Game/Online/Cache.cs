namespace LarderLane;

/// <summary>The week's rankings as they were last received, each in a file; one that was never received comes from the game's own files.</summary>
public sealed partial class Cache
{
    public static Cache Instance => field ??= new();

    /// <summary>Whether the ranking of all players is from today.</summary>
    public static bool IsCacheAllRank;
    public static bool IsCacheVipRank;

    /// <summary>Answers the service's words as they were received, later than this call; nothing when there are none.</summary>
    public void ReadAllRank(Action<string> read) { }                    // [Later] reads the file
    public void ReadVipRank(Action<string> read) { }                    // [Later] reads the file

    /// <summary>Keeps the first answer of a day.</summary>
    public void WriteAllRank(string answer) { }                         // [Later] writes the file
    public void WriteVipRank(string answer) { }                         // [Later] writes the file
}
