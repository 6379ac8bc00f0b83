namespace LarderLane;

/// <summary>Plays the cut-scenes on the roofs.</summary>
public sealed partial class TimeLineController : Component
{
    public static bool IsInRoof;

    /// <summary>A cut-scene has just ended, and the runner has not touched ground yet.</summary>
    public static bool IsTimeLineEnd;
}
