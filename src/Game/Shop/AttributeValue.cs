namespace LarderLane;

/// <summary>What a buy button of the shop sells.</summary>
public sealed class AttributeValue : Component
{
    public Toggle? toggle;

    /// <summary>The billing id.</summary>
    public int intValue;
    public int intValue2;
    public UICardItem? uiCarditem;
}
