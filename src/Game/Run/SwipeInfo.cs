namespace LarderLane;

/// <summary>What counts as a swipe.</summary>
[CopiedWithOwner]
public sealed class SwipeInfo
{
    /// <summary>The least way between the stroke's ends, measured in the world at depth 2 in front of the camera.</summary>
    public float distanceMin = 0.1f;
}
