namespace LarderLane;

/// <summary>The place of an overlay in its list.</summary>
public sealed class OverlayIndex : Component
{
    public int index;
}
