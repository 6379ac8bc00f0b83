using Field = System.Collections.Generic.KeyValuePair<string, string?>;

namespace LarderLane;

/// <summary>Names a ranking: by tag, span and date, or by a key alone, which means the current one.</summary>
public readonly record struct Ranking(string Tag, RankType Span, string Date)
{
    public Ranking(string key) : this(key, default, "") { }

    internal bool IsKey => Date == "";

    internal Field[] Fields => IsKey ? [new("rank_key", Tag)] : [new("rank_tag", Tag), new("rank_type", Span.ToString()), new("date", Date)];
}
