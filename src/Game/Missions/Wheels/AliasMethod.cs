namespace LarderLane;

/// <summary>
/// Draws an index by its probability in constant time. Every column holds one likely enough index and, above it, a share of one that
/// has too much; the probabilities must sum to 1.
/// </summary>
public sealed class AliasMethod
{
    public readonly double[] probability;
    public readonly int[] alias;
    public readonly int length;
    readonly Random rand;

    public AliasMethod(double[] probabilities, Random random)
    {
        ArgumentNullException.ThrowIfNull(probabilities);
        ArgumentNullException.ThrowIfNull(random);
        if (probabilities.Length == 0) throw new ArgumentException("Probability vector must be nonempty.");
        (length, rand) = (probabilities.Length, random);
        (probability, alias) = (new double[length], new int[length]);
        double[] scaled = [.. probabilities.Select(share => share * length)];
        Stack<int> small = [], large = [];
        for (int i = 0; i < length; i++) StackOf(i).Push(i);
        while (small.Count > 0 && large.Count > 0)
        {
            int less = small.Pop(), more = large.Pop();
            (probability[less], alias[less]) = (scaled[less], more);
            scaled[more] -= 1 - probability[less];
            StackOf(more).Push(more);
        }
        foreach (int full in small.Concat(large)) probability[full] = 1;

        Stack<int> StackOf(int index) => scaled[index] < 1 ? small : large;
    }

    public int next()
    {
        int column = rand.Next(length);
        return rand.NextDouble() < probability[column] ? column : alias[column];
    }
}
