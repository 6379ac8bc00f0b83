using System.Globalization;

namespace LarderLane.Service;

/// <summary>Most numbers of an answer are texts.</summary>
static class Numbers
{
    public static string Text(long number) => number.ToString(CultureInfo.InvariantCulture);
}
