namespace LarderLane;

/// <summary>A framing of the run: where the camera stands and looks, relative to the point it follows.</summary>
[CopiedWithOwner]
public sealed class CameraConfig
{
    public Vector3 PositionOffset, LookAtOffset;

    /// <summary>Field of view before division by the picture's aspect.</summary>
    public float cameraFOV;

    /// <summary>How far the followed point may go to the left and to the right.</summary>
    public Vector2 CameraClamp;

    public void ApplyNewConfig(CameraConfig other) =>
        ApplyCurvedNewConfig(other.LookAtOffset, other.PositionOffset, other.cameraFOV, other.CameraClamp);

    public void ApplyCurvedNewConfig(Vector3 lookOffset, Vector3 postionOffset, float fov, Vector2 clamp)
    {
        LookAtOffset = lookOffset;
        PositionOffset = postionOffset;
        cameraFOV = fov;
        CameraClamp = clamp;
    }

    /// <summary>Becomes the blend of two others; beyond 0 and 1 it overshoots.</summary>
    public void Lerp(CameraConfig a, CameraConfig b, float t)
    {
        PositionOffset = Maths.LerpUnclamped(a.PositionOffset, b.PositionOffset, t);
        LookAtOffset = Maths.LerpUnclamped(a.LookAtOffset, b.LookAtOffset, t);
        cameraFOV = Maths.LerpUnclamped(a.cameraFOV, b.cameraFOV, t);
        CameraClamp = a.CameraClamp + (b.CameraClamp - a.CameraClamp) * t;
    }
}
