/*
 * Keeps places in a fixed array and, when collected, turns the first Count of them into knots of
 * blended width and colour that Effects takes as one ribbon.
 */
using System.Numerics;

namespace LarderLane.Engine;

/// <summary>A ribbon through a few places of the world that turns towards the camera.</summary>
public sealed class LineRenderer : EffectRenderer
{
    public const int MaxPoints = 32;

    readonly Vector3[] _points = new Vector3[MaxPoints];
    int _count;

    public int Count { get => _count; set => _count = Math.Clamp(value, 0, MaxPoints); }
    public float StartWidth { get; set; } = 1;
    public float EndWidth { get; set; } = 1;
    public Color StartColor { get; set; } = Color.White;
    public Color EndColor { get; set; } = Color.White;

    public ReadOnlySpan<Vector3> Points => _points.AsSpan(0, _count);

    /// <summary>
    /// Checked against the whole array, not Count, so places can be filled in before Count is
    /// raised.
    /// </summary>
    public Vector3 this[int index] { get => _points[index]; set => _points[index] = value; }

    public override Bounds Bounds
    {
        get
        {
            var box = Bounds.None;
            foreach (var point in Points) box = box.With(point);
            return box;
        }
    }

    internal override void Collect(Effects into)
    {
        // A single point makes no ribbon, and _count - 1 below would be zero.
        if (_count < 2) return;
        Span<Effects.Knot> knots = stackalloc Effects.Knot[_count];
        var tint = Tint * (Color)Material.Tint;
        for (int i = 0; i < _count; i++)
        {
            // Blends by index, not by distance: five points give 0, 0.25, 0.5, 0.75 and 1.
            float t = i / (float)(_count - 1);
            knots[i] = new(_points[i], Maths.Lerp(StartWidth, EndWidth, t), Color.Lerp(StartColor, EndColor, t) * tint);
        }
        into.AddRibbon(knots);
    }
}
