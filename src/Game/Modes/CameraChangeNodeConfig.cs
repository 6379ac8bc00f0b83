namespace LarderLane;

/// <summary>A place on a curved runway from which the camera is framed anew.</summary>
[CopiedWithOwner]
public sealed class CameraChangeNodeConfig
{
    public Vector3 PositionOffset, LookAtOffset;
    public float cameraFOV;
    public Vector2 CameraClamp;
    public bool CameraBelowChar;
}
