using System.Numerics;

namespace LarderLane.Engine;

/// <summary>
/// A smooth way through points. Asked by its share of the length: equal shares are equal distances. On a scene object the points are
/// given in the object's own space and answered in the world's; without one it is a plain curve.
/// </summary>
public sealed class Spline : Component
{
    const int PiecesPerSpan = 16;

    readonly Vector3[] _nodes, _slopes;     // the slopes are per unit of way, so that near nodes make no loops
    readonly float[] _lengths;          // from the beginning to the end of every small piece

    public Spline(params ReadOnlySpan<Vector3> nodes)
    {
        if (nodes.Length < 2) throw new ArgumentException("A spline needs two points.");
        _nodes = nodes.ToArray();
        _slopes = new Vector3[nodes.Length];
        for (int i = 0; i < _slopes.Length; i++) _slopes[i] = SlopeAt(i);
        _lengths = new float[(nodes.Length - 1) * PiecesPerSpan + 1];
        var last = _nodes[0];
        for (int i = 1; i < _lengths.Length; i++)
        {
            var next = At((float)i / PiecesPerSpan, out _);
            _lengths[i] = _lengths[i - 1] + Vector3.Distance(last, next);
            last = next;
        }
    }

    /// <summary>What is up at each node, for ways that bank and turn over. Without them all of it is upright.</summary>
    public Vector3[]? Ups { get; init; }

    public int Count => _nodes.Length;
    public Vector3 Node(int index) => ToWorld(_nodes[index]);
    public float Length => _lengths[^1];

    public Vector3 PositionAt(float share) => ToWorld(At(Span(share), out _));

    /// <summary>The way ahead, one unit long.</summary>
    public Vector3 DirectionAt(float share)
    {
        At(Span(share), out var slope);
        if (slope.LengthSquared() < 1e-12f) slope = Vector3.UnitZ;
        return Vector3.Normalize(Object == null ? slope : Vector3.Transform(slope, Transform.Rotation));
    }

    /// <summary>Looks along the way, with the feet on it.</summary>
    public Quaternion RotationAt(float share)
    {
        float span = Span(share);
        int i = Math.Min((int)span, _nodes.Length - 2);
        var up = Ups == null ? Vector3.UnitY : Vector3.Lerp(Ups[i], Ups[i + 1], span - i);
        return Maths.LookRotation(DirectionAt(share), Object == null ? up : Vector3.Transform(up, Transform.Rotation));
    }

    /// <summary>The share of the length at which a node lies.</summary>
    public float ShareOfNode(int node) => Length > 0 ? _lengths[node * PiecesPerSpan] / Length : 0;

    Vector3 ToWorld(Vector3 point) => Object == null ? point : Transform.ToWorld(point);

    /// <summary>Turns a share of the length into a number of spans and a part of the next.</summary>
    float Span(float share)
    {
        float distance = Maths.Clamp01(share) * Length;
        int after = Array.BinarySearch(_lengths, distance);
        if (after < 0) after = ~after;
        if (after == 0) return 0;
        if (after == _lengths.Length) return _nodes.Length - 1;
        float piece = _lengths[after] - _lengths[after - 1];
        return (after - 1 + (piece > 0 ? (distance - _lengths[after - 1]) / piece : 0)) / PiecesPerSpan;
    }

    Vector3 SlopeAt(int node)
    {
        if (node == 0) return Slope(0);
        if (node == _nodes.Length - 1) return Slope(node - 1);
        float before = Vector3.Distance(_nodes[node - 1], _nodes[node]), after = Vector3.Distance(_nodes[node], _nodes[node + 1]);
        return before + after > 0 ? (Slope(node - 1) * after + Slope(node) * before) / (before + after) : default;

        Vector3 Slope(int from) => _nodes[from + 1] == _nodes[from] ? default : Vector3.Normalize(_nodes[from + 1] - _nodes[from]);
    }

    Vector3 At(float span, out Vector3 slope)
    {
        int i = Math.Clamp((int)span, 0, _nodes.Length - 2);
        float t = span - i, t2 = t * t, t3 = t2 * t;
        Vector3 a = _nodes[i], b = _nodes[i + 1];
        float width = Vector3.Distance(a, b);
        Vector3 leave = _slopes[i] * width, arrive = _slopes[i + 1] * width;
        slope = (6 * t2 - 6 * t) * (a - b) + (3 * t2 - 4 * t + 1) * leave + (3 * t2 - 2 * t) * arrive;
        return (2 * t3 - 3 * t2 + 1) * a + (t3 - 2 * t2 + t) * leave + (3 * t2 - 2 * t3) * b + (t3 - t2) * arrive;
    }
}
