namespace LarderLane;

/// <summary>Shapes over 0 to 1.</summary>
public static class pMath
{
    /// <summary>Smoothly up to 1 at a half and down again.</summary>
    public static float Bell(float x) => Maths.SmoothStep(0, 1, 1 - 2 * MathF.Abs(x - 0.5f));

    /// <summary>Carries x from one span over to another.</summary>
    public static float Lerp(float xFrom, float xTo, float x, float yFrom, float yTo) =>
        yFrom + (yTo - yFrom) * MathXX.Clamp01((x - xFrom) / (xTo - xFrom));

    public static float Square(float x) => x - MathF.Floor(x) < 0.5f ? 0 : 1;
}
