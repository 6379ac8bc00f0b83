namespace LarderLane;

/// <summary>The camera on stairs: its framing half way, and how its heights change on the first part.</summary>
[CopiedWithOwner]
public sealed class SubwayCameraSettings
{
    public CameraConfig SubwayDownCenterCameraConfig = new(), SubwayUpCenterCameraConfig = new();
    public Curve DescendLookAtYoffsetAC = Curve.Ease(0, 1), DescendPositionYoffsetAC = Curve.Ease(0, 1);
    public Curve AscendLookAtYoffsetAC = Curve.Ease(0, 1), AscendPositionYoffsetAC = Curve.Ease(0, 1);
}
