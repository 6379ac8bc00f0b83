namespace LarderLane;

/// <summary>The week's rankings as they were last received.</summary>
public static partial class Cache
{
    static readonly Scoped<bool> _all = new(), _vip = new();

    /// <summary>Whether the ranking of all players is from today.</summary>
    public static bool IsCacheAllRank { get => _all.Value; set => _all.Value = value; }
    public static bool IsCacheVipRank { get => _vip.Value; set => _vip.Value = value; }
}
