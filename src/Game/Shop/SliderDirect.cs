namespace LarderLane;

/// <summary>Where a swipe turns the pages of the shop's offers.</summary>
public enum SliderDirect
{
    Right, Left, None,
}
