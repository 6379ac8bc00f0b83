using System.Globalization;

namespace LarderLane;

/// <summary>A row of the older leaderboard.</summary>
public sealed class TopRun
{
    public string playerName = "";
    public int rank, highestScore;
    public string coutryCode = "";

    public override string ToString() => string.Create(CultureInfo.InvariantCulture, $"{playerName},{rank},{highestScore},{coutryCode}");

    public void PopulateFromString(string text)
    {
        string[] pieces = text.Split(',');
        if (pieces.Length < 4) return;
        playerName = pieces[0];
        _ = int.TryParse(pieces[1], CultureInfo.InvariantCulture, out rank);
        _ = int.TryParse(pieces[2], CultureInfo.InvariantCulture, out highestScore);
        coutryCode = pieces[3];
    }
}
