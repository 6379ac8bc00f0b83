namespace LarderLane.Engine;

/// <summary>A source of chance; the same seed gives the same numbers.</summary>
public sealed class Chance(Random source)
{
    /// <summary>A whole number from the first bound up to, not including, the second; the first when there is none between.</summary>
    public int Range(int from, int to) => to <= from ? from : source.Next(from, to);

    /// <summary>A number between the bounds, both included.</summary>
    public float Range(float from, float to) => from + (to - from) * (float)(source.Next(1 << 24) / (double)((1 << 24) - 1));

    public float Value => Range(0f, 1f);
}
