using System.Text.Json.Nodes;

namespace LarderLane.Service;

/// <summary>
/// Gift codes: everybody can redeem each once. A game that has not heard the answer asks again with the same ticket, and gets it again.
/// </summary>
sealed class Codes(Database data, Seed seed)
{
    /// <summary>The goods of a code; none when it doesn't count.</summary>
    public JsonNode? Redeem(long user, Fields form)
    {
        string code = form.Text("redcode").ToUpperInvariant(), ticket = form.Has("ticket") ? form.Text("ticket") : "";
        return seed.GoodsOf(code) is { } goods && data.Run("""
            INSERT INTO codes(user, code, ticket) VALUES(@0, @1, @2)
            ON CONFLICT DO UPDATE SET ticket = excluded.ticket WHERE ticket = excluded.ticket AND ticket <> ''
            """, user, code, ticket) == 1 ? goods : null;
    }
}
