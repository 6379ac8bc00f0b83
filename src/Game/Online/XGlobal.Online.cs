namespace LarderLane;

// The hub's side of the account service.
public sealed partial class XGlobal
{
    public static bool fbLoginState;

    /// <summary>The year of the server, as soon as it is known.</summary>
    public string nowYear = "2019";

    /// <summary>Names the week of a ranking, such as "202607".</summary>
    public string GetWeekDate() => LocalDB.GetWeekTimes() is > 0 and var week ? $"{nowYear}{week:00}" : "201901";

    /// <summary>The week by the server's clock. Number and year are those of its Monday: the days around New Year are one week.</summary>
    internal static (int Year, int Week) ServerWeek => WeekOf(LocalDB.ServerDay);

    static (int Year, int Week) WeekOf(DateTime day)
    {
        var monday = day.AddDays(-((int)day.DayOfWeek + 6) % 7);
        return (monday.Year, DateManager.CalcWeekOfYear(monday));
    }

    internal static string WeekTag(DateTime day)
    {
        var (year, week) = WeekOf(day);
        return $"{year}{week:00}";
    }

    static readonly Stored<int> firstRankWeek = new("NewPlayerRankWeek"), firstRankYear = new("NewPlayerRankYear");

    /// <summary>New players get half of the rankings' prizes, up to the end of the week in which they first saw one.</summary>
    internal static bool IsFirstRankWeek => ServerWeek == (firstRankYear.Value, firstRankWeek.Value);

    internal static void NoteFirstRankWeek()
    {
        if (!firstRankWeek.Exists) (firstRankYear.Value, firstRankWeek.Value) = ServerWeek;
    }

    /// <summary>Somebody may play on while the week turns, so whoever needs the week's rankings calls this first.</summary>
    public void GetWeekStart_SetRankTag()
    {
        if (LocalDB.serverTime <= 0) return;
        var (year, number) = ServerWeek;
        if (number != LocalDB.GetWeekTimes()) Cache.IsCacheAllRank = Cache.IsCacheVipRank = false;             // today's copy is last week's
        nowYear = year.ToString();
        LocalDB.UpdateWeekTimes(number);
    }

    /// <summary>The service's number of the chosen language; English when it has none.</summary>
    public int GetLocalLang() => countryLanguageToid.GetValueOrDefault(LanguageManager.instance?.CurrentLanguage ?? "", 4);

    public static bool IsNumAndEn(string text) => text != "" && text.All(char.IsAsciiLetterOrDigit);
}
