namespace LarderLane;

public partial class CurvedCameraConfig
{
    /// <summary>The side to which the camera starts to circle.</summary>
    public enum StartAroundDirection
    {
        Left, Right,
    }
}
