using System.Numerics;
using System.Runtime.CompilerServices;

namespace LarderLane.Engine;

/// <summary>Place, turn and size of one bone below its parent.</summary>
public struct Pose(Vector3 position, Quaternion rotation, Vector3 scale)
{
    public Quaternion Rotation = rotation;
    public Vector3 Position = position, Scale = scale;

    /// <summary>Moves this pose towards another one by a share from 0 to 1.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public void Blend(in Pose other, float share)
    {
        Rotation = Quaternion.Lerp(Rotation, other.Rotation, share);        // takes the short way and normalises
        Position = Vector3.Lerp(Position, other.Position, share);
        Scale = Vector3.Lerp(Scale, other.Scale, share);
    }

    /// <summary>What has to be added to another pose to get this one.</summary>
    public readonly Pose Minus(in Pose other) => new(Position - other.Position, Rotation * Quaternion.Conjugate(other.Rotation), Scale - other.Scale);

    public readonly Pose Plus(in Pose difference, float share) =>
        new(Position + difference.Position * share, Quaternion.Slerp(Quaternion.Identity, difference.Rotation, share) * Rotation,
            Scale + difference.Scale * share);
}
