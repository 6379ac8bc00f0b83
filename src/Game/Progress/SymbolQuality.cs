namespace LarderLane;

/// <summary>How rare a shard is.</summary>
public enum SymbolQuality
{
    None, blue, purple, orange,
}
