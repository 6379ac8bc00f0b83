using System.Globalization;

namespace LarderLane;

/// <summary>The campaigns of this machine, in the words in which the account service lists its own: each week someone else can be tried.</summary>
static class LocalCampaign
{
    /// <summary>The carousel's numbers of those who take turns.</summary>
    static readonly int[] guests = [7, 15, 23, 10, 19, 13, 22];

    public static string Answer()
    {
        const int days = 7;
        int week = (int)((Time.UtcDate - DateTime.UnixEpoch).TotalDays + 3) / days;     // they begin on Mondays
        var begin = DateTime.UnixEpoch.AddDays(week * days - 3);
        return Json.Write(new JsonObject
        {
            ["status"] = 1, ["msg"] = "success",
            ["data"] = new JsonArray(new JsonObject
            {
                ["title"] = "TryRole", ["position"] = "1", ["cgid"] = Text(week),
                ["start_time"] = Text(Milliseconds(begin)), ["end_time"] = Text(Milliseconds(begin.AddDays(days))),
                ["goods"] = new JsonArray(new JsonObject
                {
                    ["goods_type"] = Text(guests[week % guests.Length]), ["goods_id"] = "0", ["goods_num"] = "1"
                }),
            }),
        });

        static long Milliseconds(DateTime date) => (long)(date - DateTime.UnixEpoch).TotalMilliseconds;
        static string Text(long number) => number.ToString(CultureInfo.InvariantCulture);
    }
}
