namespace LarderLane;

/// <summary>The two roof cut-scenes.</summary>
public enum TimeLineType
{
    UpRoof, DownRoof,
}
