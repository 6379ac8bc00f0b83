namespace LarderLane;

public static class Utility
{
    public static void SetLayerRecursively(Transform transform, int layer) => transform.Object.SetLayer(layer);

    /// <summary>Decimal digits without the sign.</summary>
    public static int NumberOfDigits(int number)
    {
        int digits = 1;
        while ((number /= 10) != 0) digits++;
        return digits;
    }

    /// <summary>Below, at or above zero as the left version is older, the same or newer; "1.2" is "1.2.0".</summary>
    public static int CompareVersions(string left, string right)
    {
        string[] a = left.Split('.'), b = right.Split('.');
        for (int i = 0; i < Math.Max(a.Length, b.Length); i++)
            if (Part(a, i) - Part(b, i) is var difference and not 0) return difference;
        return 0;

        static int Part(string[] parts, int i) => i < parts.Length ? int.Parse(parts[i]) : 0;
    }
}
