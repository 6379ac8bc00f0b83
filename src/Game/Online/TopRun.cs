/*
 * Keeps one row and converts it to a line with commas and back.
 */
namespace LarderLane;

/// <summary>A row of the older leaderboard.</summary>
public sealed class TopRun
{
    public string playerName = "";
    public int rank, highestScore;
    public string coutryCode = "";

    public override string ToString() => $"{playerName},{rank},{highestScore},{coutryCode}";

    public void PopulateFromString(string text)
    {
        string[] pieces = text.Split(',');
        // A shorter text leaves the row untouched; beyond this check, an unreadable number becomes
        // 0.
        if (pieces.Length < 4) return;
        playerName = pieces[0];
        _ = int.TryParse(pieces[1], out rank);
        _ = int.TryParse(pieces[2], out highestScore);
        coutryCode = pieces[3];
    }
}
