using System.Text.Json.Nodes;

namespace LarderLane.Service;

/// <summary>What players keep here: under each tag a record with members, or a single text, which is a member without a name.</summary>
sealed class Records(Database data, Func<long> now)
{
    const int LongestMember = 64 << 10, MostForUser = 512 << 10;
    const long LongestLife = 10L * 366 * 86400;

    /// <summary>Merges members into a record. How long all of it lasts is what the latest upload says.</summary>
    public void Merge(long user, Fields fields)
    {
        var members = Fields.Object(fields.Text("json", LongestMember));
        Write(user, fields, members.Select(static m => (m.Key, m.Value?.ToJsonString() ?? "null")));
    }

    public void SetText(long user, Fields fields) =>
        Write(user, fields, [("", JsonValue.Create(fields.Text("rv", LongestMember, mayBeEmpty: true)).ToJsonString())]);

    void Write(long user, Fields fields, IEnumerable<(string Name, string Value)> members)
    {
        string tag = fields.Text("rk");
        long expires = fields.Has("expire") ? now() + fields.Number("expire", 1, LongestLife) : long.MaxValue;
        data.Whole(() =>
        {
            data.Run("DELETE FROM records WHERE user = @0 AND tag = @1 AND expires <= @2", user, tag, now());
            foreach (var (name, value) in members)
                data.Run("INSERT OR REPLACE INTO records(user, tag, member, value, expires) VALUES(@0, @1, @2, @3, @4)",
                    user, tag, name, value, expires);
            data.Run("UPDATE records SET expires = @2 WHERE user = @0 AND tag = @1", user, tag, expires);
            return data.Number("SELECT sum(length(member) + length(value)) FROM records WHERE user = @0", user) <= MostForUser
                ? true : throw new RefusedException("too much");
        });
    }

    /// <summary>A whole record, or the shortest members of it that make up so many letters.</summary>
    public JsonObject Read(long user, string tag, int longest = int.MaxValue) => new(
        data.Rows(static r => KeyValuePair.Create(r.GetString(0), JsonNode.Parse(r.GetString(1))), """
            SELECT member, value FROM (SELECT member, value, sum(length(member) + length(value)) OVER (ORDER BY length(value), member) AS letters
                FROM records WHERE user = @0 AND tag = @1 AND expires > @2 AND json_valid(value))
            WHERE letters <= @3
            """, user, tag, now(), longest));

    public void DropExpired() => data.Run("DELETE FROM records WHERE expires <= @0", now());
}
