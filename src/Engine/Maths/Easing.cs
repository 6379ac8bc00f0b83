/*
 * Shapes progress t into a share of the way. Each Out form is its In form run backwards, 1 - f(1 -
 * t). The back forms leave the range: InBack(0.5) is about -0.088. Only OutElastic limits t.
 */
namespace LarderLane.Engine;

/// <summary>Ways to get from 0 to 1.</summary>
public static class Easing
{
    const float Overshoot = 1.70158f;

    public static float Linear(float t) => t;
    public static float Smooth(float t) => t * t * (3 - 2 * t);
    public static float InCubic(float t) => t * t * t;
    public static float OutCubic(float t) => 1 - InCubic(1 - t);
    public static float InBack(float t) => t * t * ((Overshoot + 1) * t - Overshoot);
    public static float OutBack(float t) => 1 - InBack(1 - t);

    public static float OutElastic(float t) =>
        t <= 0 ? 0 : t >= 1 ? 1 : MathF.Pow(2, -10 * t) * MathF.Sin((t * 10 - 0.75f) * MathF.Tau / 3) + 1;
}
