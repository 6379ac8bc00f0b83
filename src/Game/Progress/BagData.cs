namespace LarderLane;

/// <summary>What one open step of a shard box can give.</summary>
public sealed class BagData
{
    public BoxBag[] bags = [];
}
