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
        playerName = Text.Line(playerName, LongestName);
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

    /// <summary>The same in the short words of the older service.</summary>
    public string ToUserInfo()
    {
        CheckMurlo();
        return Json.Write(new JsonObject
        {
            ["c"] = country, ["w"] = weekstring, ["g"] = hasGoldMedal, ["s"] = hasSliverMedal, ["b"] = hasBronzeMedal, ["nick"] = playerName,
        });
    }

    /// <summary>Takes over what that service says; what it doesn't say stays.</summary>
    public bool PopulateFromJson(JsonObject info)
    {
        foreach (var (key, value) in info)
        {
            string text = value?.ToString() ?? "";
            int number = text.AsNumber() ?? 0;
            switch (key)
            {
                case "c": country = text; break;
                case "w": weekstring = text; break;
                case "g": hasGoldMedal = number; break;
                case "s": hasSliverMedal = number; break;
                case "b": hasBronzeMedal = number; break;
                case "nick": CheckMurlo(text); break;
            }
        }
        PlayerInfo.Instance.TopRunDataHasChanged();
        return true;
    }
}
