namespace LarderLane.Engine;

/// <summary>Ways to get from 0 to 1.</summary>
public static class Easing
{
    const float Overshoot = 1.70158f;

    public static float Linear(float t) => t;
    public static float Smooth(float t) => t * t * (3 - 2 * t);
    public static float InSine(float t) => 1 - MathF.Cos(t * MathF.PI / 2);
    public static float OutSine(float t) => MathF.Sin(t * MathF.PI / 2);
    public static float InOutSine(float t) => (1 - MathF.Cos(t * MathF.PI)) / 2;
    public static float InQuad(float t) => t * t;
    public static float OutQuad(float t) => 1 - InQuad(1 - t);
    public static float InCubic(float t) => t * t * t;
    public static float OutCubic(float t) => 1 - InCubic(1 - t);
    public static float InOutCubic(float t) => t < 0.5f ? InCubic(2 * t) / 2 : 1 - InCubic(2 - 2 * t) / 2;
    public static float InBack(float t) => t * t * ((Overshoot + 1) * t - Overshoot);
    public static float OutBack(float t) => 1 - InBack(1 - t);

    public static float OutElastic(float t) =>
        t <= 0 ? 0 : t >= 1 ? 1 : MathF.Pow(2, -10 * t) * MathF.Sin((t * 10 - 0.75f) * MathF.Tau / 3) + 1;

    public static float OutBounce(float t)
    {
        const float height = 7.5625f, width = 2.75f;
        if (t < 1 / width) return height * t * t;
        if (t < 2 / width) return height * (t -= 1.5f / width) * t + 0.75f;
        if (t < 2.5f / width) return height * (t -= 2.25f / width) * t + 0.9375f;
        return height * (t -= 2.625f / width) * t + 0.984375f;
    }
}
