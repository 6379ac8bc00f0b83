/*
 * Gives rounding, signs, clamping, angles and random signs as small functions without state of
 * their own. Angles are in degrees. CeilBig joins two of the others, rounding the size up and
 * putting the sign back, so -1.2 becomes -2.
 */
namespace LarderLane;

/// <summary>Arithmetic of the track and the runner.</summary>
public static class MathXX
{
    public static int CeilToInt(float v) => (int)MathF.Ceiling(v);
    public static int FloorToInt(float v) => (int)MathF.Floor(v);
    /// <summary>
    /// Halves go to the even neighbour, as MathF.Round does by default: 2.5 gives 2 and 3.5 gives
    /// 4.
    /// </summary>
    public static int RoundToInt(float v) => (int)MathF.Round(v);

    /// <summary>Rounds away from zero.</summary>
    public static int CeilBig(float v) => CeilToInt(MathF.Abs(v)) * GetSymbol(v);

    /// <summary>1 for numbers above zero, otherwise -1.</summary>
    public static int GetSymbol(float v) => v > 0 ? 1 : -1;
    public static int GetSymbol(int v) => v > 0 ? 1 : -1;
    public static int GetSymbol(long v) => v > 0 ? 1 : -1;
    /// <summary>
    /// Zero counts as "+" here, while GetSymbol gives -1 for it.
    /// </summary>
    public static string GetSymbolString(long v) => v < 0 ? "-" : "+";

    public static float Sin(float degrees) => MathF.Sin(degrees * MathF.PI / 180);
    public static float Cos(float degrees) => MathF.Cos(degrees * MathF.PI / 180);

    /// <summary>
    /// Throws an OverflowException for int.MinValue, which has no positive counterpart; the long
    /// version does the same for long.MinValue.
    /// </summary>
    public static int Abs(int v) => Math.Abs(v);
    public static float Abs(float v) => MathF.Abs(v);
    public static long Abs(long v) => Math.Abs(v);

    /// <summary>The short way round.</summary>
    public static float MoveTowardsAngle(float current, float target, float step) =>
        Maths.MoveTowards(current, current + Maths.DeltaAngle(current, target), step);

    /// <summary>
    /// Tests min first and doesn't check the order of the bounds, so with min above max it returns
    /// one of them where Math.Clamp would throw.
    /// </summary>
    public static float Clamp(float v, float min, float max) => v < min ? min : v > max ? max : v;
    public static int Clamp(int v, int min, int max) => v < min ? min : v > max ? max : v;
    public static long Clamp(long v, long min, long max) => v < min ? min : v > max ? max : v;
    public static float Clamp01(float v) => Clamp(v, 0f, 1f);

    public static float Pow(float f, float p) => MathF.Pow(f, p);

    public static int RandomSymbol() => RandomBool() ? 1 : -1;
    public static bool RandomBool() => Rng.Range(0, 2) == 0;

    /// <summary>Distance on the ground.</summary>
    public static float DisWithNoY(Vector3 a, Vector3 b) => Vector2.Distance(new(a.X, a.Z), new(b.X, b.Z));
}
