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

    /// <summary>
    /// When something has happened. A moment that lies ahead comes from a clock that was put right since: it becomes now, or whoever waits
    /// for so many seconds after it would wait for years.
    /// </summary>
    internal static long Past(Stored<long> moment)
    {
        long now = GetCurTimeSeconds();
        if (moment > now) moment.Value = now;
        return moment;
    }

    public static DateTime ConvertStringToDateTime(long seconds) => DateTime.UnixEpoch.AddSeconds(seconds).ToLocalTime();
}
