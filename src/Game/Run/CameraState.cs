namespace LarderLane;

/// <summary>A pose of a camera.</summary>
public struct CameraState
{
    const float UsualView = 60, ViewWhenBroken = 71;

    public Vector3 Position;
    public Quaternion Rotation;
    public float FieldOfView;

    public CameraState(Camera? camera)
    {
        Position = camera?.Transform.Position ?? Vector3.Zero;
        Rotation = camera?.Transform.Rotation ?? Quaternion.Identity;
        FieldOfView = camera?.FieldOfView ?? UsualView;
    }

    public CameraState(Transform? transform)
    {
        Position = transform?.Position ?? Vector3.Zero;
        Rotation = transform?.Rotation ?? Quaternion.Identity;
        FieldOfView = UsualView;
    }

    public readonly void ApplyToCamera(Camera camera)
    {
        ApplyToObject(camera.Transform);
        camera.FieldOfView = float.IsFinite(FieldOfView) ? FieldOfView : ViewWhenBroken;
    }

    public readonly void ApplyToObject(Transform transform)
    {
        transform.Position = Position;
        transform.Rotation = Rotation;
    }
}
