using System.Text.Json.Nodes;

namespace LarderLane.Service;

/// <summary>
/// Who has a social login is a friend of all others who have one. They send each other coins: always as many as the operator says,
/// whatever somebody's game claims. A gift waits until its receiver names a later one.
/// </summary>
sealed class Friends(Database data, Func<long> now, int coins)
{
    const int MostFriends = 100, LongestGift = 4000, LongestAddress = 500, SecondsOfDay = 86400, DaysKept = 30;

    /// <summary>Two, as the players' days begin at different hours.</summary>
    const int GiftsADay = 2;

    readonly record struct Gift(long Id, string Picture, long Coins);

    public JsonObject Visit(long user, Fields fields)
    {
        long last = fields.Number("last", 0, long.MaxValue);
        data.Run("UPDATE gifts SET taken = 1 WHERE receiver = @0 AND id <= @1", user, last);
        data.Run("DELETE FROM gifts WHERE at < @0", now() - DaysKept * SecondsOfDay);
        var friends = data.Rows(static row => new JsonObject { ["id"] = row.GetString(0) },
            "SELECT social FROM users WHERE social IS NOT NULL AND id <> @0 ORDER BY id DESC LIMIT @1", user, MostFriends);
        var gifts = data.Rows(static row => new Gift(row.GetInt64(0), row.GetString(1), row.GetInt64(2)),
            "SELECT id, picture, coins FROM gifts WHERE receiver = @0 AND NOT taken ORDER BY id LIMIT 1", user);
        var news = new JsonObject { ["friends"] = new JsonArray([.. friends]) };
        if (gifts is [var gift])
            news["message"] = new JsonObject
            {
                ["mType"] = "0", ["mID"] = $"{gift.Id}", ["avatarUrl"] = gift.Picture, ["goods"] = new JsonArray(Coins(gift.Coins)),
            };
        return news;
    }

    public bool Send(long user, Fields fields)
    {
        long receiver = fields.Number("to", 1, long.MaxValue);
        var gift = Fields.Object(fields.Text("message", LongestGift));
        if (gift["goods"] is not JsonArray { Count: 1 } goods || !JsonNode.DeepEquals(goods[0], Coins(coins))) return false;
        string picture = gift["avatarUrl"]?.ToString() ?? "";
        bool isSafe = picture.Length <= LongestAddress && Uri.TryCreate(picture, UriKind.Absolute, out var address)
            && address.Scheme is "http" or "https";
        return data.Run("""
            INSERT INTO gifts(sender, receiver, picture, coins, at) SELECT @0, @1, @2, @3, @4
            WHERE @0 <> @1 AND (SELECT count(*) FROM users WHERE id IN (@0, @1) AND social IS NOT NULL) = 2
                AND (SELECT count(*) FROM gifts WHERE sender = @0 AND receiver = @1 AND at > @5) < @6
            """, user, receiver, isSafe ? picture : "", coins, now(), now() - SecondsOfDay, GiftsADay) == 1;
    }

    static JsonObject Coins(long amount) => new() { ["goods_type"] = "1", ["goods_id"] = "1", ["goods_num"] = amount.ToString() };
}
