namespace LarderLane;

/// <summary>What an older product holds.</summary>
public enum DataType
{
    None, Coin, Key, Bundle,
}
