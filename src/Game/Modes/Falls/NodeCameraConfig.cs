namespace LarderLane;

/// <summary>A place on the way into the falls, and the view from there on.</summary>
[CopiedWithOwner]
public sealed class NodeCameraConfig
{
    public Transform nodeTransform = null!;
    public CharacterPose charPose;
    public CameraFollowMode cameraMode;
    public CameraConfig nodeCameraConfig = new();
}
