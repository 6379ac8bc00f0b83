namespace LarderLane;

/// <summary>Where a bound jump lands.</summary>
public enum MultipleSwipeDir
{
    DoubleLeft, DoubleRight, Left, Right, None,
}
