namespace LarderLane;

/// <summary>An arc that rises from 0 to 1 at half way and falls back to 0 at its end.</summary>
public static class ObliqueMotion
{
    /// <summary>The arc as a curve: before its beginning and after its end it stays at 0.</summary>
    public static readonly Curve Arc = new(new Curve.Key(0, 0, 4, 4), new Curve.Key(0.5f, 1, 0, 0), new Curve.Key(1, 0, -4, -4));

    public static float CalcHeight(float t) => 4 * t * (1 - t);

    /// <summary>When the rising half is at a height.</summary>
    public static float CalcTB(float h) => 0.5f - MathF.Sqrt(1 - h) / 2;

    /// <summary>When the falling half is at a height.</summary>
    public static float CalcTA(float h) => 0.5f + MathF.Sqrt(1 - h) / 2;
}
