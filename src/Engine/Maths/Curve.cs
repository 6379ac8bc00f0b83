namespace LarderLane.Engine;

/// <summary>A number that changes smoothly between keys. Before the first and after the last key it stays as it is there.</summary>
public sealed class Curve
{
    /// <summary>A value at a time, with the slopes at which the curve arrives and leaves.</summary>
    public readonly record struct Key(float Time, float Value, float In, float Out);

    readonly Key[] _keys;

    public Curve(params ReadOnlySpan<Key> keys)
    {
        _keys = keys.ToArray();
        Array.Sort(_keys, static (a, b) => a.Time.CompareTo(b.Time));
    }

    /// <summary>A soft curve through points; it never leaves the range between two neighbours.</summary>
    public Curve(params ReadOnlySpan<(float Time, float Value)> points) : this(Soften(points)) { }

    /// <summary>Straight from one value at 0 to the other at 1.</summary>
    public static Curve Linear(float from = 0, float to = 1) => Straight((0, from), (1, to));

    /// <summary>From one value at 0 to the other at 1, slow at both ends.</summary>
    public static Curve Ease(float from = 0, float to = 1) => new(new Key(0, from, 0, 0), new Key(1, to, 0, 0));

    public static Curve Constant(float value) => new(new Key(0, value, 0, 0));

    /// <summary>Straight lines from point to point.</summary>
    public static Curve Straight(params ReadOnlySpan<(float Time, float Value)> points)
    {
        var keys = new Key[points.Length];
        for (int i = 0; i < keys.Length; i++)
            keys[i] = new(points[i].Time, points[i].Value, i > 0 ? Slope(points, i) : 0, i + 1 < keys.Length ? Slope(points, i + 1) : 0);
        return new(keys);
    }

    public float Evaluate(float time)
    {
        if (_keys.Length == 0) return 0;
        if (!(time > _keys[0].Time)) return _keys[0].Value;
        if (time >= _keys[^1].Time) return _keys[^1].Value;
        int next = 1;
        while (_keys[next].Time <= time) next++;
        ref readonly Key a = ref _keys[next - 1], b = ref _keys[next];
        float width = b.Time - a.Time, t = (time - a.Time) / width;
        if (float.IsInfinity(a.Out) || float.IsInfinity(b.In)) return a.Value;          // a step
        float t2 = t * t, t3 = t2 * t;
        return (2 * t3 - 3 * t2 + 1) * a.Value + (t3 - 2 * t2 + t) * width * a.Out + (3 * t2 - 2 * t3) * b.Value + (t3 - t2) * width * b.In;
    }

    static float Slope(ReadOnlySpan<(float Time, float Value)> points, int to) =>
        (points[to].Value - points[to - 1].Value) / MathF.Max(1e-6f, points[to].Time - points[to - 1].Time);

    static Key[] Soften(ReadOnlySpan<(float Time, float Value)> points)
    {
        var keys = new Key[points.Length];
        for (int i = 0; i < keys.Length; i++)
        {
            float slope = 0;
            if (i > 0 && i + 1 < keys.Length)
            {
                float before = Slope(points, i), after = Slope(points, i + 1);
                if (before * after > 0) slope = 2 * before * after / (before + after);      // flat at a peak
            }
            keys[i] = new(points[i].Time, points[i].Value, slope, slope);
        }
        return keys;
    }
}
