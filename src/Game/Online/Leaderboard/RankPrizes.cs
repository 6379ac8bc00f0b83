namespace LarderLane;

/// <summary>
/// What the places of a week bring, in bands. The board shows each band's prizes in a header above its first player, so its cells are
/// headers and players, counted together.
/// </summary>
public sealed class RankPrizes
{
    /// <summary>The first place of each band, ascending.</summary>
    public readonly List<int> Starts = [];

    /// <summary>The last place of the band that begins with a place; -1 when it has no end.</summary>
    public readonly Dictionary<int, int> Ends = [];
    public readonly Dictionary<int, List<GoodsData>> Goods = [];

    /// <summary>The game's own table, the same by which its account service sends the prizes.</summary>
    public static RankPrizes Load() => new((Json.Parse(Resources.Load<string>("Text/service") ?? "") as JsonObject)?["prizes"] as JsonObject ?? []);

    /// <summary>Bands are written as "4:10".</summary>
    RankPrizes(JsonObject bands)
    {
        foreach (var (band, prize) in bands)
        {
            if (band.Split(':') is not [var first, var last]) continue;
            int start = int.Parse(first);
            if (!Ends.TryAdd(start, int.Parse(last))) continue;
            Starts.Add(start);
            if (prize?["goods"] is JsonArray { Count: > 0 } goods) Goods[start] = XGlobal.GoodsIn(goods);
        }
        Starts.Sort();
    }

    /// <summary>How many cells show so many players. A full board ends with the header of all who come after it.</summary>
    public int CellCount(int players) => players + (players >= Starts[^1] - 1 ? Starts.Count : BandsUpTo(players));

    /// <summary>The first place of the band whose header a cell is; 0 for a player's cell.</summary>
    public int HeaderAt(int cell)
    {
        for (int band = 0; band < Starts.Count; band++)
            if (CellOfHeader(band) == cell) return Starts[band];
        return 0;
    }

    /// <summary>The place that a player's cell shows.</summary>
    public int PlaceAt(int cell)
    {
        int headers = 0;
        while (headers < Starts.Count && CellOfHeader(headers) < cell) headers++;
        return cell - headers + 1;
    }

    public int CellOf(int place) => place + BandsUpTo(place) - 1;

    int CellOfHeader(int band) => Starts[band] + band - 1;

    int BandsUpTo(int place)
    {
        int bands = 0;
        while (bands < Starts.Count && Starts[bands] <= place) bands++;
        return bands;
    }
}
