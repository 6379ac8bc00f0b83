namespace LarderLane;

/// <summary>
/// A season of the battle pass as the account service describes it, and which of its rewards the player has taken. How far he has run
/// stands in his profile.
/// </summary>
public sealed class BattlePassSeason
{
    static readonly Stored<string> lastSeen = new("MedalSeason");
    static readonly Stored<DateTime> lastEnd = new("MedalSeasonEnd", DateTime.MaxValue);
    static readonly Interrupted interrupted = new("MedalSeasonBefore");
    static readonly Stored<bool> freeTaken = new("GetBattlePassNormal"), medalTaken = new("GetBattlePassMedal");

    public string Picture { get; private init; } = "";

    /// <summary>By the clock of <see cref="LocalDB.GetServerNow"/>.</summary>
    public DateTime? End { get; private init; }
    public List<BattlePassLevel>? Levels { get; private init; }
    public string? Name { get; private init; }

    public static Stored<bool> Taken(int level, bool isMedal) => (isMedal ? medalTaken : freeTaken)[level];

    /// <summary>None when the answer describes no season, or one that can't be read.</summary>
    public static BattlePassSeason? Read(string? answer)
    {
        if (Json.Parse(answer) is not JsonObject found || found["msg"]?.ToString() != "success" || found["data"] is not JsonObject data) return null;
        try
        {
            return new()
            {
                Picture = data["pic"]?.ToString() ?? "", Name = data["season"]?.ToString(),
                End = data["end_time"] is { } end ? DateTime.UnixEpoch.AddMilliseconds(
                    double.Parse(end.ToString()) - LocalDB.ServerTimeToAmericaTime * 1000) : null,
                Levels = data["rewards"] is { } rewards ? [.. JsonNode.Parse(rewards.GetValue<string>())!.AsArray().Select(ReadLevel)] : null,
            };
        }
        catch (Exception fault) when (fault is FormatException or OverflowException or ArgumentException or InvalidOperationException
            or NullReferenceException or System.Text.Json.JsonException)
        {
            GlobalInit.LogError("The season can't be read: " + fault.Message);
            return null;
        }
    }

    static BattlePassLevel ReadLevel(JsonNode? entry, int place)
    {
        int level = entry!["level"] == null ? place + 1 : Number(entry, "level");
        return new(level, Number(entry, "distance"), Reward(entry["free"]), Reward(entry["pay"]));

        static BattlePassReward Reward(JsonNode? reward) => new(Number(reward, "id"), Number(reward, "num"));
        static int Number(JsonNode? of, string name) => int.Parse(of![name]!.ToString());
    }

    /// <summary>
    /// Starts the player over when it is another season than the last one. Answers whether it is. Next year's may bear the same number; a season
    /// whose end is moved while it runs goes on.
    /// </summary>
    public bool Begin()
    {
        if (Name == null) return false;
        var end = End ?? DateTime.MaxValue;
        string last = $"{lastSeen.Value} {lastEnd.Value:s}", present = $"{Name} {end:s}";
        bool goesOn = Name == lastSeen && (present == last || lastEnd > LocalDB.ServerDay);
        (lastSeen.Value, lastEnd.Value) = (Name, end);
        if (goesOn) return false;
        int levels = Levels?.Count ?? 0;
        var before = interrupted.Exchange(last, [PlayerInfo.Instance.BattlePassMeter, .. Takings(levels).Select(static taken => taken ? 1 : 0)], present);
        StartOver(levels);
        if (before is not [int meter, .. var takings]) return true;
        PlayerInfo.Instance.BattlePassMeter = meter;
        foreach (var (taken, was) in Takings(levels).Zip(takings)) taken.Value = was == 1;
        return true;
    }

    static IEnumerable<Stored<bool>> Takings(int levels) =>
        Enumerable.Range(0, levels + 1).SelectMany<int, Stored<bool>>(static level => [freeTaken[level], medalTaken[level]]);

    /// <summary>Every level can be taken again, from metre 0 on; also those that only an earlier season had.</summary>
    public static void StartOver(int levels)
    {
        for (int i = 0; i <= levels || freeTaken[i].Exists; i++) freeTaken[i].Value = medalTaken[i].Value = false;
        PlayerInfo.Instance.BattlePassMeter = 0;
        PlayerInfo.Instance.NoteGain();                         // written when an interrupted season has got its own back
    }

    /// <summary>Something has been reached and waits to be taken.</summary>
    public bool HasRewards => Levels?.Exists(static level =>
        PlayerInfo.Instance.BattlePassMeter >= level.Distance && !(Taken(level.Number, false) && Taken(level.Number, true))) == true;
}
