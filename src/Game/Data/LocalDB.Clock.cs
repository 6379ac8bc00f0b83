namespace LarderLane;

// The local date rolls the day, and the machine's seconds count cool-downs. What the server's clock rules is with Online.
public static partial class LocalDB
{
    /// <summary>Stamps of today, as the store's keys spell them.</summary>
    public static string YearThenDay() => $"{Time.Date.Year}{Time.Date.DayOfYear}";
    public static string DayThenYear() => $"{Time.Date.DayOfYear}{Time.Date.Year}";
    static int Today => Time.Date.DayOfYear;

    /// <summary>The machine's clock in seconds since 1970: the base of all cool-downs.</summary>
    public static long GetCurTimeSeconds() => (long)(Time.UtcDate - DateTime.UnixEpoch).TotalSeconds;
    public static DateTime ConvertStringToDateTime(long seconds) => DateTime.UnixEpoch.AddSeconds(seconds).ToLocalTime();
}
