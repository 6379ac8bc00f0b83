namespace LarderLane;

/// <summary>A place on a curved runway from which the camera is framed anew, and from which the rider may move otherwise.</summary>
[CopiedWithOwner]
public sealed class CameraChangeNodeConfig
{
    public CurvedCameraConfig.NodeCharPose currentNodeCharPose;
    public SceneObject? NodeTransformObj;

    // ---- where the camera stands and looks, from the runner

    public Vector3 PositionOffset = new(0, 33, -33), LookAtOffset = new(0, 20, 0);
    public float cameraFOV = 45;
    public Vector2 CameraClamp = new(-15, 15);
    public bool CameraBelowChar;

    /// <summary>How fast the view changes from here to the next node, in nodes a second.</summary>
    public float cameraToNextSpeed = 1;

    /// <summary>The camera's place is that of an object instead.</summary>
    public bool CameraIsLocked;
    public SceneObject? NodeLockedCameraTransformObj;

    // ---- circling: it begins here, softly or at full speed, or ends

    public bool CameraStartAround, CameraChangeAroundSpeed, CameraEndAround;
    public SceneObject? CameraAroundTransformObj;
    public float CameraAroundSpeed = 200;

    /// <summary>The view returns from the middle of the circle to the runner.</summary>
    public bool CameraChangeFocusChar;

    public bool ChangeCharMaxSpeed;
    public float CharMaxSpeed = 220;

    /// <summary>The same framing, seen from another place.</summary>
    public CameraChangeNodeConfig From(Vector3 positionOffset)
    {
        var copy = (CameraChangeNodeConfig)MemberwiseClone();
        copy.PositionOffset = positionOffset;
        return copy;
    }
}
