using System.Numerics;

namespace LarderLane.Engine;

/// <summary>A rod with round ends. The height includes the ends.</summary>
public sealed class CapsuleCollider : Collider
{
    Vector3 _center;
    float _radius = 0.5f, _height = 2;
    int _direction = 1;

    public Vector3 Center { get => _center; set { _center = value; Resized(); } }
    public float Radius { get => _radius; set { _radius = value; Resized(); } }
    public float Height { get => _height; set { _height = value; Resized(); } }

    /// <summary>The own axis along which it stands: 0 for x, 1 for y, 2 for z.</summary>
    public int Direction { get => _direction; set { _direction = value; Resized(); } }

    private protected override Shape Measure()
    {
        var scale = Transform.Scale;
        var (axis, along, across) = _direction switch
        {
            0 => (Transform.Right, scale.X, MathF.Max(scale.Y, scale.Z)),
            1 => (Transform.Up, scale.Y, MathF.Max(scale.X, scale.Z)),
            _ => (Transform.Forward, scale.Z, MathF.Max(scale.X, scale.Y)),
        };
        return Capsule(Transform.ToWorld(_center), axis, along, across, _radius, _height);
    }
}
