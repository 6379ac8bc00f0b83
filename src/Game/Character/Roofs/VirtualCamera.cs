namespace LarderLane;

/// <summary>A place to look from, and perhaps something to look at.</summary>
public sealed class VirtualCamera : Component
{
    public float FieldOfView = 60;
    public Transform? LookAt;

    /// <summary>On the way from another view to this one; what it looks at stays in the picture.</summary>
    public CameraState From(in CameraState other, float way)
    {
        var place = Vector3.Lerp(other.Position, Transform.Position, way);
        var look = LookAt is { } seen ? Maths.LookRotation(seen.Position - place, Vector3.UnitY) : Transform.Rotation;
        return new()
        {
            Position = place, Rotation = Quaternion.Slerp(other.Rotation, look, way), FieldOfView = Maths.Lerp(other.FieldOfView, FieldOfView, way),
        };
    }

    /// <summary>Stands where that one stands, and looks where it looks.</summary>
    public void TakePlaceOf(Transform other)
    {
        Transform.Position = other.Position;
        Transform.Rotation = other.Rotation;
    }
}
