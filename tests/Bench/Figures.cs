using System.Globalization;

namespace LarderLane.Bench;

/// <summary>One figure a line: name, value, unit.</summary>
static class Figures
{
    public static void Print(string name, double value, string unit) =>
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{name} {value:0.###} {unit}"));

    /// <summary>The value below which a share of all lies.</summary>
    public static double At(double[] times, double share)
    {
        Array.Sort(times);
        return times[(int)((times.Length - 1) * share)];
    }
}
