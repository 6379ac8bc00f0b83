namespace LarderLane;

/// <summary>The way into the falls, place by place.</summary>
public sealed class FallingCameraConfig : Component
{
    public NodeCameraConfig[] nodeCameraConfigs = [];
}
