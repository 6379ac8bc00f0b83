using System.Numerics;

namespace LarderLane.Engine;

/// <summary>An upright box in the world.</summary>
public readonly record struct Bounds(Vector3 Min, Vector3 Max)
{
    /// <summary>Holds nothing; the start for <see cref="With(Vector3)"/>.</summary>
    public static readonly Bounds None = new(new(float.PositiveInfinity), new(float.NegativeInfinity));

    public Vector3 Center => (Min + Max) / 2;
    public Vector3 Size => Max - Min;

    public bool Contains(Vector3 point) => point == Vector3.Clamp(point, Min, Max);
    public bool Overlaps(in Bounds other) =>
        Vector3.Min(Max, other.Max) is var low && Vector3.Max(Min, other.Min) is var high && low.X >= high.X && low.Y >= high.Y && low.Z >= high.Z;
    public Bounds With(in Bounds other) => new(Vector3.Min(Min, other.Min), Vector3.Max(Max, other.Max));
    public Bounds With(Vector3 point) => new(Vector3.Min(Min, point), Vector3.Max(Max, point));

    /// <summary>The upright box around this one after it was turned, moved and scaled.</summary>
    public Bounds Transformed(in Matrix4x4 m)
    {
        if (Min.X > Max.X) return this;
        Vector3 center = Vector3.Transform(Center, m), half = Size / 2;
        var reach = Vector3.Abs(new(m.M11, m.M12, m.M13)) * half.X + Vector3.Abs(new(m.M21, m.M22, m.M23)) * half.Y
            + Vector3.Abs(new(m.M31, m.M32, m.M33)) * half.Z;
        return new(center - reach, center + reach);
    }
}
