using System.Numerics;

namespace LarderLane.Engine;

/// <summary>
/// A convex body: everything within <see cref="Radius"/> of a block spanned by three half axes. A box has no radius, a capsule only one
/// axis, a point neither.
/// </summary>
struct Shape
{
    const float Near = 1e-3f;
    const int MostSteps = 32;

    public Vector3 Center, X, Y, Z;
    public float Radius;

    public readonly Bounds Bounds
    {
        get
        {
            var reach = Vector3.Abs(X) + Vector3.Abs(Y) + Vector3.Abs(Z) + new Vector3(Radius);
            return new(Center - reach, Center + reach);
        }
    }

    /// <summary>How far two shapes are from each other, below 0 when their surfaces overlap; the normal points from the other one to this.</summary>
    public readonly float Distance(in Shape other, out Vector3 normal) =>
        new Gap(this, other, default).Measure(Center - other.Center, out normal) - Radius - other.Radius;

    /// <summary>Whether this shape comes as near as <paramref name="reach"/> to another one while it travels to its place.</summary>
    public readonly bool Meets(in Shape other, Vector3 travel, float reach)
    {
        float limit = Radius + other.Radius + reach;
        return new Gap(this, other, travel / 2).Measure(Center - other.Center - travel / 2, out _) <= limit;
    }

    /// <summary>
    /// How much of a way this shape can go until it is <paramref name="skin"/> away from another one; 1 when it never gets there.
    /// It steps ahead by the gap that is left, which can't jump over anything.
    /// </summary>
    public readonly float Cast(Vector3 way, in Shape other, float skin, out Vector3 normal)
    {
        var gap = new Gap(this, other, default);
        var apart = Center - other.Center;
        float keep = Radius + other.Radius + skin, done = 0, grazing = way.Length() * 1e-4f;
        normal = default;
        for (int step = 0; step < MostSteps; step++)
        {
            float left = gap.Measure(apart + way * done, out var facing) - keep;
            if (facing == default) return step == 0 ? 1 : done;         // the cores overlap: from the start, let it out
            normal = facing;
            float approach = -Vector3.Dot(way, normal);
            if (approach <= grazing) return 1;
            if (left <= Near) return done;
            done += left / approach;
            if (done >= 1) return 1;
        }
        return done;
    }

    /// <summary>
    /// All vectors from the one block to the other form a body too, spanned by the axes of both and by the way between. What is
    /// asked is its point next to the origin: the search by Gilbert, Johnson and Keerthi.
    /// </summary>
    ref struct Gap
    {
        Axes _axes;
        int _count;

        [System.Runtime.CompilerServices.InlineArray(7)]
        struct Axes { Vector3 _first; }

        public Gap(in Shape a, in Shape b, Vector3 way)
        {
            Add(a.X); Add(a.Y); Add(a.Z);
            Add(b.X); Add(b.Y); Add(b.Z);
            Add(way);
        }

        void Add(Vector3 axis)
        {
            if (axis != default) _axes[_count++] = axis;
        }

        readonly Vector3 Furthest(Vector3 center, Vector3 towards)
        {
            for (int i = 0; i < _count; i++)
                center += Vector3.Dot(_axes[i], towards) >= 0 ? _axes[i] : -_axes[i];
            return center;
        }

        public readonly float Measure(Vector3 center, out Vector3 normal)
        {
            Span<Vector3> corners = stackalloc Vector3[4];
            var nearest = Furthest(center, -center);
            corners[0] = nearest;
            int count = 1;
            bool isApart = false;
            float length = nearest.LengthSquared();
            for (int step = 0; step < MostSteps && length > 1e-8f; step++)
            {
                var corner = Furthest(center, -nearest);
                float bound = Vector3.Dot(nearest, corner);             // above 0 there is a plane between them
                if (length - bound <= 1e-5f * length) break;
                isApart |= bound > 0;
                corners[count++] = corner;
                var next = Simplex.Nearest(corners, ref count);
                if (count == 4)
                {
                    if (!isApart) length = 0;                           // else the four lie in a plane, but for rounding
                    break;
                }
                float now = next.LengthSquared();
                if (!(now < length)) break;                             // as good as numbers of this size get
                (nearest, length) = (next, now);
            }
            length = MathF.Sqrt(length);
            normal = length > 1e-4f ? nearest / length : default;
            return length > 1e-4f ? length : 0;
        }
    }
}
