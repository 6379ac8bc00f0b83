namespace LarderLane;

/// <summary>Times as texts.</summary>
public static partial class Tools
{
    /// <summary>Hours, minutes and seconds of a countdown: "01:02:03".</summary>
    public static string convertToHourTime(int ms) => ms < 0 ? "00:00:00" : $"{ms / 3600000:00}:{ms / 60000 % 60:00}:{ms / 1000 % 60:00}";

    /// <summary>Minutes, seconds and hundredths: "01:02:99".</summary>
    public static string convertToMinuteTime(int ms)
    {
        ms = Math.Max(0, ms);
        int hundredths = (int)((ms / 1000f - ms / 1000) * 100);
        return $"{ms / 60000:00}:{ms / 1000 % 60:00}:{hundredths:00}";
    }

    public static string convertSecondToDHMTime(long seconds) => $"{seconds / 86400}d {seconds % 86400 / 3600}h {seconds % 3600 / 60}m";
    public static string convertSecondToDHTime(long seconds) => $"{seconds / 86400}D {seconds % 86400 / 3600}H.";
    public static int convertSecondToDTime(float seconds) => (int)(seconds / 86400);

    /// <summary>Seconds since 1970 of a local date "year-month-day-hour-minute-second"; 0 when it is empty or no date.</summary>
    public static long convertDateTimeToSecond(string? text) =>
        ReadDate(text) is { } date ? (long)(date.ToUniversalTime() - DateTime.UnixEpoch).TotalSeconds : 0;

    /// <summary>The same date itself; now when it is empty or no date.</summary>
    public static DateTime convertDateTimeToDateTime(string? text) => ReadDate(text) ?? Time.Date;

    static DateTime? ReadDate(string? text)
    {
        if (string.IsNullOrEmpty(text)) return null;
        int[] parts = [1, 1, 1, 0, 0, 0];
        string[] given = text.Split('-');
        for (int i = 0; i < Math.Min(given.Length, parts.Length); i++)
            if (!int.TryParse(given[i], out parts[i])) parts[i] = -1;
        try { return new DateTime(parts[0], parts[1], parts[2], parts[3], parts[4], parts[5], DateTimeKind.Local); }
        catch (ArgumentOutOfRangeException fault)
        {
            GlobalInit.LogError($"dateStr: {text}, convertDateTimeToSecond error:\n{fault.StackTrace}");
            return null;
        }
    }
}
