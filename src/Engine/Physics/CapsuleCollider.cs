/*
 * Describes a capsule to the contacts through the shared Capsule helper. Height follows the Y
 * scale, while the radius follows the larger of X and Z, as the ends stay round under uneven
 * scale.
 */
using System.Numerics;

namespace LarderLane.Engine;

/// <summary>An upright rod with round ends. The height includes the ends.</summary>
public sealed class CapsuleCollider : Collider
{
    Vector3 _center;
    float _radius = 0.5f, _height = 2;

    public Vector3 Center { get => _center; set { _center = value; Resized(); } }
    public float Radius { get => _radius; set { _radius = value; Resized(); } }
    public float Height { get => _height; set { _height = value; Resized(); } }

    private protected override Shape Measure()
    {
        var scale = Transform.Scale;
        return Capsule(Transform.ToWorld(_center), Transform.Up, scale.Y, MathF.Max(scale.X, scale.Z), _radius, _height);
    }
}
