using System.Numerics;

namespace LarderLane.Engine;

/// <summary>The planes of a view, to tell whether it sees something.</summary>
readonly struct Frustum
{
    readonly Vector4 _left, _right, _bottom, _top, _near, _far;

    public Frustum(in Matrix4x4 m)
    {
        Vector4 x = new(m.M11, m.M21, m.M31, m.M41), y = new(m.M12, m.M22, m.M32, m.M42),
                z = new(m.M13, m.M23, m.M33, m.M43), w = new(m.M14, m.M24, m.M34, m.M44);
        (_left, _right, _bottom, _top, _near, _far) = (Plane(w + x), Plane(w - x), Plane(w + y), Plane(w - y), Plane(w + z), Plane(w - z));
        static Vector4 Plane(Vector4 p) => p / new Vector3(p.X, p.Y, p.Z).Length();
    }

    public bool Sees(Vector3 center, float radius)
    {
        var c = new Vector4(center, 1);
        return Vector4.Dot(_near, c) > -radius && Vector4.Dot(_left, c) > -radius && Vector4.Dot(_right, c) > -radius
            && Vector4.Dot(_bottom, c) > -radius && Vector4.Dot(_top, c) > -radius && Vector4.Dot(_far, c) > -radius;
    }

    /// <summary>For long things, whose ball would reach far into views that don't see them: a box with these halves of its sides.</summary>
    public bool Sees(Vector3 center, Vector3 half, float slack)
    {
        var c = new Vector4(center, 1);
        return Reaches(_left) && Reaches(_right) && Reaches(_near) && Reaches(_bottom) && Reaches(_top) && Reaches(_far);

        bool Reaches(Vector4 plane) => Vector4.Dot(plane, c) + Vector3.Dot(Vector3.Abs(new(plane.X, plane.Y, plane.Z)), half) > -slack;
    }
}
