namespace LarderLane;

/// <summary>The week's rankings as they were last received.</summary>
public static partial class Cache
{
    /// <summary>Whether the ranking of all players is from today.</summary>
    public static bool IsCacheAllRank;
    public static bool IsCacheVipRank;
}
