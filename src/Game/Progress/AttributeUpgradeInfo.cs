namespace LarderLane;

public sealed class AttributeUpgradeInfo
{
    public AttributeType attributeType;
    public float additionBaseValue;

    /// <summary>One entry a level, from level 1.</summary>
    public AttributePriceInfo[] attributePriceInfos = [];
}
