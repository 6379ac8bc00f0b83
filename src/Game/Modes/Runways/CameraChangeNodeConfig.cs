namespace LarderLane;

/// <summary>A place on a curved runway from which the rider does something else, or is seen in another way.</summary>
[CopiedWithOwner]
public sealed record CameraChangeNodeConfig
{
    public CurvedCameraConfig.NodeCharPose currentNodeCharPose;
    public SceneObject? NodeTransformObj;

    /// <summary>The camera and what it looks at, seen from the rider.</summary>
    public Vector3 PositionOffset = new(0, 33, -33), LookAtOffset = new(0, 20, 0);
    public float cameraFOV = 45;
    public Vector2 CameraClamp = new(-15, 15);
    public bool CameraBelowChar;

    /// <summary>The camera's place is that of an object.</summary>
    public bool CameraIsLocked;
    public SceneObject? NodeLockedCameraTransformObj;

    /// <summary>From here on the camera circles around an object, gently at first, or at full speed at once.</summary>
    public bool CameraStartAround, CameraChangeAroundSpeed;
    public SceneObject? CameraAroundTransformObj;

    /// <summary>Degrees a second at top speed.</summary>
    public float CameraAroundSpeed = 200;
    public bool CameraEndAround;

    /// <summary>While circling the camera looks at what it circles around; from here on at the rider again.</summary>
    public bool CameraChangeFocusChar;

    /// <summary>Share of the way to the next framing in a second.</summary>
    public float cameraToNextSpeed = 1;

    public bool ChangeCharMaxSpeed;
    public float CharMaxSpeed = 220;
}
