namespace LarderLane;

/// <summary>The character's mood when the plate opens.</summary>
public enum OrderStatusType
{
    OrderGood, OrderBad,
}
