using System.Text;

namespace LarderLane;

/// <summary>The week's rankings as they were last received, each in a file; one that was never received comes from the game's own files.</summary>
public sealed class Cache : Component
{
    const string AllRank = "allRank", VipRank = "VipRun";

    static readonly Stored<bool> hasAllRank = new("CacheAllRankToday"), hasVipRank = new("CacheVipRankToday");

    public static Cache Instance => field ??= Kept.Make<Cache>(nameof(Cache));

    /// <summary>Whether the ranking of all players is from today.</summary>
    public static bool IsCacheAllRank { get => hasAllRank; set => hasAllRank.Value = value; }
    public static bool IsCacheVipRank { get => hasVipRank; set => hasVipRank.Value = value; }

    /// <summary>Answers the service's words as they were received, later than this call; nothing when there are none.</summary>
    public void ReadAllRank(Action<string> read) => StartRoutine(Read(AllRank, read));
    public void ReadVipRank(Action<string> read) => StartRoutine(Read(VipRank, read));

    /// <summary>Keeps the first answer of a day.</summary>
    public void WriteAllRank(string answer) => Write(AllRank, hasAllRank, answer);
    public void WriteVipRank(string answer) => Write(VipRank, hasVipRank, answer);

    static string FileOf(string ranking) => DataFiles.FullPath("Rank/" + ranking);

    static IEnumerator Read(string ranking, Action<string> read)
    {
        yield return null;
        var text = SpareFiles.Read(FileOf(ranking)) ?? SpareFiles.Read(Path.Combine(Resources.AssetsFolder, "Rank", ranking + ".json"));
        if (text != null) read(Encoding.UTF8.GetString(text));
    }

    static void Write(string ranking, Stored<bool> isFromToday, string answer)
    {
        if (isFromToday) return;
        if (SpareFiles.Write(FileOf(ranking), Encoding.UTF8.GetBytes(answer)) is { } fault) GlobalInit.LogError($"The ranking isn't kept: {fault}");
        else isFromToday.Value = answer is not ("" or "[]");
    }
}
