namespace LarderLane;

/// <summary>A shard with the character and skin that it unlocks.</summary>
public sealed class CharacterSymbolData
{
    public CharacterType characterType;
    public int characterThemIndex;
    public SymbolType symbolType;
}
