namespace LarderLane;

/// <summary>The two roof cut-scenes.</summary>
public enum TimeLineType   // [Later] the cut-scenes on the roofs
{
    UpRoof, DownRoof,
}
