namespace LarderLane;

/// <summary>A number of shards of one kind.</summary>
public sealed class CharacterSymbol
{
    public SymbolType symbolType;
    public int needCount;
}
