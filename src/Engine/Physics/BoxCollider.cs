/*
 * Describes a box to the contacts as a centre and three half edges. These are the matrix rows
 * times half the size, so turn and scale are already in them. Each setter asks for a new
 * measurement.
 */
using System.Numerics;

namespace LarderLane.Engine;

public sealed class BoxCollider : Collider
{
    Vector3 _center, _size = Vector3.One;

    public Vector3 Center { get => _center; set { _center = value; Resized(); } }
    public Vector3 Size { get => _size; set { _size = value; Resized(); } }

    private protected override Shape Measure()
    {
        var m = Transform.Matrix;
        var half = _size / 2;
        return new Shape
        {
            Center = Vector3.Transform(_center, m),
            X = new Vector3(m.M11, m.M12, m.M13) * half.X,
            Y = new Vector3(m.M21, m.M22, m.M23) * half.Y,
            Z = new Vector3(m.M31, m.M32, m.M33) * half.Z,
        };
    }
}
