namespace LarderLane.Engine;

/// <summary>The one shared source of chance; the same seed gives the same game.</summary>
public static class Rng
{
    static readonly Scoped<Random> source = new(() => new Random());

    public static void Seed(int seed) => source.Value = new Random(seed);

    /// <summary>A whole number from the first bound up to, not including, the second; the first when there is none between.</summary>
    public static int Range(int from, int to) => to <= from ? from : source.Value.Next(from, to);

    /// <summary>A number between the bounds, both included.</summary>
    public static float Range(float from, float to) => from + (to - from) * (float)(source.Value.Next(1 << 24) / (double)((1 << 24) - 1));

    public static float Value => Range(0f, 1f);
}
