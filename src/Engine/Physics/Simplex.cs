using System.Numerics;

namespace LarderLane.Engine;

/// <summary>The point of a corner, edge, triangle or tetrahedron next to the origin.</summary>
static class Simplex
{
    /// <summary>Keeps only the corners that the nearest point needs; all four when the origin lies inside.</summary>
    public static Vector3 Nearest(Span<Vector3> corners, ref int count) => count switch
    {
        1 => corners[0],
        2 => OnEdge(corners, ref count),
        3 => OnTriangle(corners, ref count),
        _ => OnTetrahedron(corners, ref count),
    };

    static Vector3 OnEdge(Span<Vector3> p, ref int count)
    {
        var along = p[1] - p[0];
        float t = -Vector3.Dot(p[0], along), whole = along.LengthSquared();
        if (t <= 0) { count = 1; return p[0]; }
        if (t >= whole) { p[0] = p[1]; count = 1; return p[0]; }
        return p[0] + along * (t / whole);
    }

    static Vector3 OnTriangle(Span<Vector3> p, ref int count)
    {
        Vector3 a = p[0], b = p[1], c = p[2], ab = b - a, ac = c - a;
        float d1 = -Vector3.Dot(ab, a), d2 = -Vector3.Dot(ac, a);
        if (d1 <= 0 && d2 <= 0) return Keep(p, ref count, a);
        float d3 = -Vector3.Dot(ab, b), d4 = -Vector3.Dot(ac, b);
        if (d3 >= 0 && d4 <= d3) return Keep(p, ref count, b);
        float vc = d1 * d4 - d3 * d2;
        if (vc <= 0 && d1 >= 0 && d3 <= 0) return Keep(p, ref count, a, b, d1 / (d1 - d3));
        float d5 = -Vector3.Dot(ab, c), d6 = -Vector3.Dot(ac, c);
        if (d6 >= 0 && d5 <= d6) return Keep(p, ref count, c);
        float vb = d5 * d2 - d1 * d6;
        if (vb <= 0 && d2 >= 0 && d6 <= 0) return Keep(p, ref count, a, c, d2 / (d2 - d6));
        float va = d3 * d6 - d5 * d4;
        if (va <= 0 && d4 - d3 >= 0 && d5 - d6 >= 0) return Keep(p, ref count, b, c, (d4 - d3) / (d4 - d3 + d5 - d6));
        count = 3;
        var normal = Vector3.Cross(ab, ac);                             // more exact than the sum of shares for a far, thin triangle
        return normal * (Vector3.Dot(normal, a) / normal.LengthSquared());
    }

    static Vector3 OnTetrahedron(Span<Vector3> p, ref int count)
    {
        Span<Vector3> face = stackalloc Vector3[3], best = stackalloc Vector3[3];
        float nearest = float.PositiveInfinity;
        Vector3 result = default;
        int kept = 4;
        for (int without = 0; without < 4; without++)
        {
            for (int i = 0, at = 0; i < 4; i++)
                if (i != without) face[at++] = p[i];
            var normal = Vector3.Cross(face[1] - face[0], face[2] - face[0]);
            float inner = Vector3.Dot(p[without] - face[0], normal), origin = -Vector3.Dot(face[0], normal);
            if (inner * origin > 0) continue;                           // the origin is on the inner side of this face
            int corners = 3;
            var point = OnTriangle(face, ref corners);
            if (point.LengthSquared() is var distance && distance >= nearest) continue;
            (nearest, result, kept) = (distance, point, corners);
            face.CopyTo(best);
        }
        count = kept;
        if (kept < 4) best[..kept].CopyTo(p);
        return result;
    }

    static Vector3 Keep(Span<Vector3> p, ref int count, Vector3 a)
    {
        p[0] = a;
        count = 1;
        return a;
    }

    static Vector3 Keep(Span<Vector3> p, ref int count, Vector3 a, Vector3 b, float t)
    {
        (p[0], p[1]) = (a, b);
        count = 2;
        return a + (b - a) * t;
    }
}
