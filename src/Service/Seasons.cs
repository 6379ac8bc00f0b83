using System.Text.Json.Nodes;

namespace LarderLane.Service;

/// <summary>
/// The seasons of the battle pass, one after the other: they <c>begin</c> on a day and last some <c>weeks</c>. Each has a <c>guest</c>
/// with his picture and his shards. A row of <c>levels</c> is a distance and two rewards, each a number and an amount; reward 0 stands
/// for the guest's shards.
/// </summary>
static class Seasons
{
    /// <summary>Whose clock is a little fast and asks at the very end is told about the next season.</summary>
    const int SecondsEarly = 3;

    public static JsonObject? At(DateTime now, JsonObject plan, Pictures pictures)
    {
        if (plan["guests"] is not JsonArray { Count: > 0 } guests || plan["levels"] is not JsonArray levels) return null;
        var begin = DateTime.Parse(plan["begin"]!.ToString());
        var length = TimeSpan.FromDays(7 * (int)plan["weeks"]!);
        int past = Math.Max(0, (int)((now.AddSeconds(SecondsEarly) - begin) / length));
        var guest = guests[past % guests.Count]!;
        var rewards = new JsonArray();
        foreach (var row in levels.Select(static level => level!.AsArray()))
            rewards.Add((JsonNode)new JsonObject
            {
                ["level"] = rewards.Count + 1, ["distance"] = (int)row[0]!, ["free"] = Reward(row, 1), ["pay"] = Reward(row, 3),
            });
        return new()
        {
            ["season"] = past + 1, ["pic"] = pictures.AddressOf(guest["pic"]?.ToString() ?? ""), ["rewards"] = rewards.ToJsonString(),
            ["end_time"] = (long)(begin + length * (past + 1) - DateTime.UnixEpoch).TotalMilliseconds,
        };

        JsonObject Reward(JsonArray row, int from) =>
            new() { ["id"] = (int)row[from]! is not 0 and var id ? id : (int)guest["shards"]!, ["num"] = (int)row[from + 1]! };
    }
}
