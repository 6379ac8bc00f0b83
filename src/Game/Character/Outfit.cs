namespace LarderLane;

/// <summary>A look of a character: what its model adds to his name, the shard that unlocks it, and its name in statistics.</summary>
public sealed record Outfit(string Model, SymbolType Shard, string? Event = null)
{
    /// <summary>How he passes his time in it, before what he always does.</summary>
    public string[] Idles { get; init; } = [];

    /// <summary>What he sings to the first of them, in place of his usual tune.</summary>
    public string? Song { get; init; }
}
