/*
 * Turns plain numbers into text by filling the player's translated pattern for each kind of
 * measure, with fractions passing through Amount first.
 */
namespace LarderLane;

/// <summary>Times, levels and shares as they are written in the player's language.</summary>
static class Measures
{
    /// <summary>
    /// Whole days and the hours left over: 50 hours give 2 and 2.
    /// </summary>
    public static string DaysAndHours(int hours) => Write("Time_DaysHours", hours / 24, hours % 24);
    public static string HoursAndMinutes(int minutes) => Write("Time_HoursMinutes", minutes / 60, minutes % 60);
    public static string Seconds(float seconds) => Write("Time_Seconds", Amount(seconds));
    public static string Percent(float share) => Write("Number_Percent", Amount(share * 100));
    public static string Level(int level) => Write("Level_Short", level);

    /// <summary>
    /// Keeps at most two decimals and drops trailing zeros, then puts in the language's own decimal
    /// sign: a share of 0.125 reaches here as 12.5, and 2.0 becomes 2.
    /// </summary>
    static string Amount(float number) => number.ToString("0.##").Replace(".", LanguageLocal.TextOf("Number_Point"), StringComparison.Ordinal);
    static string Write(string key, params ReadOnlySpan<object?> values) => string.Format(LanguageLocal.TextOf(key), values);
}
