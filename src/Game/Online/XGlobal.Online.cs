using System.Globalization;

namespace LarderLane;

// The hub's side of the account service.
public sealed partial class XGlobal
{
    public static bool fbLoginState;

    /// <summary>The latest gift from a friend.</summary>
    public FriendsGift? friendsgift;

    /// <summary>The year of the server, as soon as it is known.</summary>
    public string nowYear = "2019";

    /// <summary>Names the week of a ranking, such as "202607".</summary>
    public string GetWeekDate() => LocalDB.GetWeekTimes() is > 0 and var week ? $"{nowYear}{week:00}" : "201901";

    /// <summary>The week by the server's clock. Its number is that of its Monday, the year that of the day.</summary>
    internal static (int Year, int Week) ServerWeek
    {
        get
        {
            var day = DateTime.UnixEpoch.AddSeconds(LocalDB.serverTime - LocalDB.ServerTimeToAmericaTime);
            var monday = day.AddDays(-((int)day.DayOfWeek + 6) % 7);
            return (day.Year, CultureInfo.InvariantCulture.Calendar.GetWeekOfYear(monday, CalendarWeekRule.FirstDay, DayOfWeek.Monday));
        }
    }

    public void GetWeekStart_SetRankTag()
    {
        var (year, number) = ServerWeek;
        nowYear = year.ToString(CultureInfo.InvariantCulture);
        LocalDB.UpdateWeekTimes(number);
    }

    public void requestReturnGift(string notification) { }              // [Later] reads a friend's gift

    /// <summary>The service's number of the chosen language; English when it has none.</summary>
    public int GetLocalLang() => countryLanguageToid.GetValueOrDefault(LanguageManager.instance?.CurrentLanguage ?? "", 4);
}
