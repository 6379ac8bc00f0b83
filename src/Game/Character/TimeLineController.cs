namespace LarderLane;

/// <summary>Plays the cut-scenes on the roofs.</summary>
public sealed partial class TimeLineController : Component
{
    static readonly Scoped<bool> inRoof = new(), timeLineEnd = new();

    public static bool IsInRoof { get => inRoof.Value; set => inRoof.Value = value; }

    /// <summary>A cut-scene has just ended, and the runner has not touched ground yet.</summary>
    public static bool IsTimeLineEnd { get => timeLineEnd.Value; set => timeLineEnd.Value = value; }
}
