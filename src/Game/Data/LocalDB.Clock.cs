namespace LarderLane;

// The local date rolls the day, and the machine's seconds count cool-downs. What the server's clock rules is with Online.
public static partial class LocalDB
{
    static readonly LastDay lastDay = new("LastDay");
    static readonly Stored<int> nextLoginDay = new(".loginDay", 1);
    static readonly Stored<DateTime> loginDate = new(".loginDate");
    static readonly Stored<bool> dailyStartTracked = new("DailyStartTk");
    static readonly Stored<long> firstStart = new("StFirstV1.0", -1);

    /// <summary>Whether this start is the first on its day; it stays so until the program ends.</summary>
    public static bool isNewDay { get; private set; } = true;
    public static bool hasLoginReward { get; private set; }
    public static int loginDay { get; private set; }

    /// <summary>Stamps of today, as the store's keys spell them.</summary>
    public static string YearThenDay() => $"{Time.Date.Year}{Time.Date.DayOfYear}";
    public static string DayThenYear() => $"{Time.Date.DayOfYear}{Time.Date.Year}";

    public static void CheckNewDay()
    {
        isNewDay = lastDay.IsBefore(Time.Date);
        if (!isNewDay) return;
        lastDay.Note(Time.Date);
        AreTasksDue.Value = true;
    }

    public static void UpdateLoginReward(bool hasReward)
    {
        hasLoginReward = hasReward;
        if (hasReward) return;
        nextLoginDay.Value = loginDay + 1;
        loginDate.Value = Time.Date;
    }

    public static bool IsDailyStartTracked() => dailyStartTracked;
    public static void UpdateDailyStartTracked(bool tracked) => dailyStartTracked.Value = tracked;

    /// <summary>The machine's clock in seconds since 1970: the base of all cool-downs.</summary>
    public static long GetCurTimeSeconds() => (long)(Time.UtcDate - DateTime.UnixEpoch).TotalSeconds;
    public static DateTime ConvertStringToDateTime(long seconds) => DateTime.UnixEpoch.AddSeconds(seconds).ToLocalTime();

    public static void UpdateNewVersionFirstStartTime() => firstStart.Value = GetCurTimeSeconds();
    public static long GetNewVersionFirstStartTime() => firstStart;
}
