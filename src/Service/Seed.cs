using System.Text.Json.Nodes;

namespace LarderLane.Service;

/// <summary>
/// What the operator offers: <c>campaigns</c>, each a week long and changed by the next of its <c>turns</c>, the <c>activities</c> of the
/// shop, <c>notices</c> to all players, the goods of gift <c>codes</c>, <c>letters</c> and the <c>prizes</c> of a week's ranking. A title may
/// hold the number of its {week}.
/// </summary>
sealed class Seed(string text)
{
    const int Days = 7;
    const string English = "4";

    readonly JsonObject _content = Fields.Object(text);

    public JsonNode? GoodsOf(string code) => (_content["codes"] as JsonObject)?[code.ToUpperInvariant()]?.DeepClone();

    /// <summary>Names and countries of those who keep the rankings company.</summary>
    public IEnumerable<(string Name, string Country)> Rivals =>
        (_content["rivals"] as JsonObject ?? []).SelectMany(static country => country.Value!.AsArray().Select(name => (name!.ToString(), country.Key)));

    /// <summary>What is written to the players, by its sender.</summary>
    public JsonObject Letters => _content["letters"] as JsonObject ?? [];

    /// <summary>The goods for a place in a week's ranking, as the bands say: "4:10" ends at the tenth, "101:-1" never.</summary>
    public JsonNode PrizeFor(long place)
    {
        foreach (var (band, prize) in _content["prizes"] as JsonObject ?? [])
            if (band.Split(':') is [var first, var last] && place >= Number(first) && (last == "-1" || place <= Number(last)))
                return prize!["goods"]!.DeepClone();
        return new JsonArray();

        static long Number(string text) => long.Parse(text);
    }

    /// <summary>A text, or its form in a language, which goes by its number.</summary>
    public static JsonNode? InLanguage(JsonNode? text, string language) =>
        (text is JsonObject languages ? languages[language] ?? languages[English] : text)?.DeepClone();

    public JsonObject? Season(DateTime now, Pictures pictures) => _content["seasons"] is JsonObject plan ? Seasons.At(now, plan, pictures) : null;

    public JsonArray Campaigns(DateTime now)
    {
        var (week, begin) = WeekOf(now);
        var list = new JsonArray();
        foreach (var campaign in List("campaigns"))
        {
            var turn = (JsonObject)campaign.DeepClone();
            turn.Remove("turns");
            turn["title"] = turn["title"]?.ToString().Replace("{week}", week.ToString(), StringComparison.Ordinal);
            turn["cgid"] = week.ToString();
            turn["start_time"] = $"{(long)(begin - DateTime.UnixEpoch).TotalMilliseconds}";
            turn["end_time"] = $"{(long)(begin.AddDays(Days) - DateTime.UnixEpoch).TotalMilliseconds}";
            if (campaign["turns"] is JsonArray { Count: > 0 } turns && turns[week % turns.Count] is JsonObject changes)
                foreach (var (name, value) in changes) turn[name] = value?.DeepClone();
            list.Add(turn);
        }
        return list;
    }

    /// <summary>What a <paramref name="kind"/> tells the players this week, by its numbers, in the reader's language.</summary>
    public JsonObject News(string kind, string language, DateTime now)
    {
        var begin = WeekOf(now).Begin;
        string period = $"{begin:yyyy/MM/dd} - {begin.AddDays(Days - 1):yyyy/MM/dd}";
        var news = new JsonObject();
        foreach (var item in List(kind))
        {
            var told = new JsonObject { ["saedate"] = period };
            foreach (var (name, value) in item) told[name] = InLanguage(value, language);
            news[$"{news.Count + 1}"] = told;
        }
        return news;
    }

    IEnumerable<JsonObject> List(string name) => (_content[name] as JsonArray ?? []).OfType<JsonObject>();

    static (int Number, DateTime Begin) WeekOf(DateTime now)
    {
        int week = (int)((now - DateTime.UnixEpoch).TotalDays + 3) / Days;             // they begin on Mondays
        return (week, DateTime.UnixEpoch.AddDays(week * Days - 3));
    }
}
