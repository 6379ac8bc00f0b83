namespace LarderLane;

/// <summary>Draws an index by its probability from the running sums: less to prepare than <see cref="AliasMethod"/>, more to draw.</summary>
public sealed class AreaMethod
{
    public readonly double[] probability;
    public readonly int length;
    readonly Random rand;

    public AreaMethod(double[] probabilities, Random random)
    {
        ArgumentNullException.ThrowIfNull(probabilities);
        ArgumentNullException.ThrowIfNull(random);
        if (probabilities.Length == 0) throw new ArgumentException("Probability vector must be nonempty.");
        (length, rand) = (probabilities.Length, random);
        double sum = 0;
        probability = [.. probabilities.Select(share => sum += share)];
    }

    /// <summary>The first index whose sum exceeds the draw; 0 when none does.</summary>
    public int next()
    {
        double draw = rand.NextDouble();
        int low = 0, high = length;
        while (low < high)
        {
            int middle = (low + high) / 2;
            if (probability[middle] > draw) high = middle;
            else low = middle + 1;
        }
        return low < length ? low : 0;
    }
}
