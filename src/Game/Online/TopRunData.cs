namespace LarderLane;

/// <summary>The player's name and medals on the older leaderboard.</summary>
public sealed class TopRunData
{
    const int LongestName = 12;

    public string playerName = $"Player{Rng.Range(1000, 9999)}{Rng.Range(10, 99)}";
    public string country = "NOTSET";
    public string weekstring = "201824";
    public int hasGoldMedal, hasSliverMedal, hasBronzeMedal;

    public void CheckMurlo()
    {
        if (playerName.Length > LongestName) playerName = playerName[..LongestName];
    }

    public void CheckMurlo(string name)
    {
        playerName = name;
        CheckMurlo();
    }

    public string ToJson()
    {
        CheckMurlo();
        return Json.Write(this);
    }

    /// <summary>Takes over the fields that the text has; a text that cannot be read changes nothing.</summary>
    public TopRunData Parse(string text)
    {
        try { Json.Fill(this, text); }
        catch (JsonException) { GlobalInit.LogError("The leaderboard identity cannot be read: " + text); }
        playerName ??= "";
        country ??= "";
        weekstring ??= "";
        CheckMurlo();
        return this;
    }
}
