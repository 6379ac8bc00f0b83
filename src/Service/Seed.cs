using System.Globalization;
using System.Text.Json.Nodes;

namespace LarderLane.Service;

/// <summary>
/// What the operator offers: <c>campaigns</c>, each a week long with the next of its <c>turns</c>, and the goods of gift <c>codes</c>.
/// </summary>
sealed class Seed(string text)
{
    const int Days = 7;

    readonly JsonObject _content = Fields.Object(text);

    public JsonNode? GoodsOf(string code) => (_content["codes"] as JsonObject)?[code.ToUpperInvariant()]?.DeepClone();

    public JsonArray Campaigns(DateTime now)
    {
        int week = (int)((now - DateTime.UnixEpoch).TotalDays + 3) / Days;             // they begin on Mondays
        var begin = DateTime.UnixEpoch.AddDays(week * Days - 3);
        var list = new JsonArray();
        foreach (var campaign in (_content["campaigns"] as JsonArray ?? []).OfType<JsonObject>())
        {
            var turn = (JsonObject)campaign.DeepClone();
            turn.Remove("turns");
            turn["cgid"] = Text(week);
            turn["start_time"] = Text((long)(begin - DateTime.UnixEpoch).TotalMilliseconds);
            turn["end_time"] = Text((long)(begin.AddDays(Days) - DateTime.UnixEpoch).TotalMilliseconds);
            if (campaign["turns"] is JsonArray { Count: > 0 } turns) turn["goods"] = new JsonArray(turns[week % turns.Count]?.DeepClone());
            list.Add(turn);
        }
        return list;
    }

    static string Text(long number) => number.ToString(CultureInfo.InvariantCulture);
}
