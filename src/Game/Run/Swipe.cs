namespace LarderLane;

/// <summary>One stroke of the finger, in pixels of the picture.</summary>
public sealed class Swipe
{
    public Vector3 start, end;
    public float startTime, endTime;
}
