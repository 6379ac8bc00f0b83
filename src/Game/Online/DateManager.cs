namespace LarderLane;

/// <summary>Weeks as the rankings count them. The first one is what the first of January lies in, however short.</summary>
public static class DateManager
{
    const int DaysOfWeek = 7;

    /// <summary>The latest date of the server in seconds since 1970, and when it came by the clock of this run.</summary>
    static long serverTime = -1;
    static float time = -1;

    /// <summary>From that date to its midnight.</summary>
    static double deltaTime;

    public static string? RankWeekString { get; private set; }
    public static TimeSpan span { get; private set; }

    static readonly Dictionary<string, Action<string>> serverTimeCallback = [];

    /// <summary>Weeks begin on Monday or, abroad, on Sunday.</summary>
    public static int CalcWeekOfYear(DateTime date, bool fremdness = false) =>
        (DayOfWeek(new(date.Year, 1, 1), fremdness) + date.DayOfYear + DaysOfWeek - 1) / DaysOfWeek;

    static int DayOfWeek(DateTime date, bool fremdness) => fremdness ? (int)date.DayOfWeek : ((int)date.DayOfWeek + 6) % DaysOfWeek;

    public static DateTime TranslateServeTicksToDateTime(long seconds) => DateTime.UnixEpoch.AddSeconds(seconds);

    // ---- the older leaderboard, whose weeks at the end of December belong to the new year

    public static string CalcWeekRankString(DateTime now)
    {
        deltaTime = (now.Date.AddDays(1) - now).TotalSeconds;
        var last = new DateTime(now.Year, 12, 31);
        var (year, week) = (last - now).Days < (int)last.DayOfWeek ? (now.Year + 1, 1) : (now.Year, CalcWeekOfYear(now));
        return $"{year}{week}";
    }

    public static TimeSpan CalcRemainTimeToWeekend(DateTime date, bool fremdness) =>
        date.Date.AddDays(DaysOfWeek - DayOfWeek(date, fremdness)) - date;

    public static TimeSpan CalcRemainTimeToWeekend() =>
        span = CalcRemainTimeToWeekend(TranslateServeTicksToDateTime(serverTime).AddSeconds(RealTimeTracker.time - time), false);

    public static string TopRunRemainTimeToString()
    {
        var left = CalcRemainTimeToWeekend();
        return left < TimeSpan.Zero ? "" : $"{left.Days * 24 + left.Hours}:{left.Minutes}:{left.Seconds}LEFT";
    }

    /// <summary>Whether a midnight has passed since the server told its date.</summary>
    public static bool CheckForNewCalc() => time + deltaTime < RealTimeTracker.time;

    /// <summary>Each name waits for one thing only.</summary>
    public static void AddServerTimeCallBack(string name, Action<string> action) => serverTimeCallback[name] = action;

    public static void GetServerTimeListener(string answer)
    {
        if (!long.TryParse(answer, out long seconds))
        {
            UISliderInController.Instance?.QueueSlideIn(new(SlideInType.TopRunTip, "Connect Error."));
            return;
        }
        (serverTime, time) = (seconds, RealTimeTracker.time);
        RankWeekString = CalcWeekRankString(TranslateServeTicksToDateTime(seconds));
        AnswerWaiting();
    }

    /// <summary>
    /// Answers those who wait for the date, after asking for it when it has changed. The ranking they belong to has no server any more: the
    /// score stays here, and what they hear is that there is no answer.
    /// </summary>
    public static void SetRankWeekString(int score, bool forceGetServeTime)
    {
        if (CheckForNewCalc() || forceGetServeTime && serverTime < 1) VornCloud.Instance.RequestServerSecTime(GetServerTimeListener);
        else AnswerWaiting();
    }

    static void AnswerWaiting()
    {
        foreach (string name in (string[])["PushScore", "PullList"])
            if (serverTimeCallback.Remove(name, out var waiting)) waiting("");
    }
}
