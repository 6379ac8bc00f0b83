using static LarderLane.GlobalInit.customattribute;

namespace LarderLane;

// How often and on how many days in a row the game is opened, and what is reported about it.
public sealed partial class GlobalInit
{
    const string Reported = "c";            // an attribute's name with this behind it marks that its event was sent

    static readonly Stored<int> opensToday = new("OpenTimesOneDay"), daysInARow = new("GetContinueOpenDays", 1);
    static readonly Stored<string> lastDay = new("IS_TODYA");

    // ---- statistics of a start

    public void GameAwakeTrackEvent()
    {
        int level = XGlobal.instance.GetPlayerCurLevel();
        OncePerDay("SENDTRACKEVENTLEVELDAY", level <= 98 ? $"level_{level}" : "level_99");
        foreach (var character in Characters.characterData.Keys)
            if (character < CharacterType.None) ReportSkins(character);
        OncePerDay("AppDailyDayOfYear", "AppDaily");

        static void OncePerDay(string key, string name)
        {
            var day = new Stored<int>(key);
            if (day == Time.UtcDate.DayOfYear) return;
            day.Value = Time.UtcDate.DayOfYear;
            NexoCloud.Instance.Statistics(name);
        }
    }

    static void ReportSkins(CharacterType character)
    {
        var outfits = Hero.Of(character).Outfits;
        int skins = CharacterThemes.TryGetCustomThemesForChar(character)?.Count ?? 0;
        for (int skin = 0; skin <= skins; skin++)
        {
            var player = PlayerInfo.Instance;
            if (player.IsCollectionComplete(character, skin) && player.IsThemeUnlockedForCharacter(character, skin)
                && LocalDB.Once($"TRACKEVENTHASCHAR{character}{skin}") && outfits.ElementAtOrDefault(skin)?.Event is { } name)
                NexoCloud.Instance.Statistics(name);
        }
    }

    // ---- the bookkeeping of a start

    public void resetcutomattributedata()
    {
        LocalDB.Starts.Value = LocalDB.Starts.Exists ? 2 : 1;
        if (Istoday()) SetOpenTimesOneDay();
        else
        {
            SetContinueOpenDays();
            CheckcustomAttribute(checkdaily_showinter3, true);
            CheckcustomAttribute(checkdailystart3, true);
            CheckcustomAttribute(checkdailystart4, true);
            ResetValueOnceToday();
        }
        if (IsInThreeDayopen() == -1) CheckcustomAttribute(interstitial_shown_5_in_3_days, true);
        if (IsInfiveDayopen() == -1) CheckcustomAttribute(interstitial_shown_8_in_3_days, true);
        int level = XGlobal.instance.GetPlayerCurLevel();
        if (IsInThreeDayopen() == 1 && level > 7) CheckcustomAttribute(level_up_8_in_3_days);
        if (IsInfiveDayopen() == 1 && level > 9) CheckcustomAttribute(level_up_10_in_5_days);
        if (IsInSevenDayopen() == 1 && level > 11) CheckcustomAttribute(level_up_12_in_7_days);
        Checkstart();
    }

    public void ResetValueOnceToday()
    {
        opensToday.Value = 0;
        CardOpenItem.VideosToday.Value = 0;
        Cache.IsCacheAllRank = Cache.IsCacheVipRank = false;
    }

    public void Checkstart()
    {
        CheckcustomAttribute(checkdailystart3);
        CheckcustomAttribute(checkdailystart4);
        CheckcustomAttribute(sign_in_3_days);
        CheckcustomAttribute(sign_in_5_days);
    }

    /// <summary>After an advert between screens.</summary>
    public void Checkinter()
    {
        CheckcustomAttribute(checkdaily_showinter3);
        CheckcustomAttribute(interstitial_shown_5_in_3_days);
        CheckcustomAttribute(interstitial_shown_8_in_3_days);
        LocalDB.SetInterADTimes();
    }

    public static int GetOpenTimesOneDay() => opensToday;
    static void SetOpenTimesOneDay() => opensToday.Value++;

    /// <summary>Whether there was a start today; the first call of a day answers no.</summary>
    public bool Istoday()
    {
        string today = LocalDB.YearThenDay();
        if (lastDay == today) return true;
        lastDay.Value = today;
        return false;
    }

    // ---- days in a row

    public int GetContinueOpenDays() => daysInARow;
    public void SetContinueOpenDays(int days) => daysInARow.Value = days;
    public void SetLastOpenDay() => SetDay("LastOpenDay");

    public void SetContinueOpenDays()
    {
        SetContinueOpenDays(DaysSince("LastOpenDay") == 1 ? GetContinueOpenDays() + 1 : 1);
        SetLastOpenDay();
    }

    // ---- windows of days: 1 on the last day, 0 before it, and -1 when a new window has just begun

    public int IsInThreeDayopen() => IsInWindow("Is_InThreeDay", 3);
    public int IsInfiveDayopen() => IsInWindow("Is_InFiveDay", 5);
    public int IsInSevenDayopen() => IsInWindow("Is_InSevenDay", 7);

    static int IsInWindow(string key, int days)
    {
        if (DaysSince(key) is >= 0 and var passed && passed < days) return passed == days - 1 ? 1 : 0;
        SetDay(key);
        return -1;
    }

    static void SetDay(string key) => PlayerPrefsSelfSelf.SetString(key, Time.Date.ToString("MM/dd/yyyy"));

    /// <summary>Whole days since a stored day, none when none is stored.</summary>
    static int? DaysSince(string key) =>
        Utils.StringToDateTime(PlayerPrefsSelfSelf.GetString(key), DateTime.MinValue) is var day && day != DateTime.MinValue
            ? (int)(Time.Date - day).TotalDays : null;

    // ---- events about habits, each sent once in the life of an installation

    public void CheckcustomAttribute(customattribute attribute, bool reset = false)
    {
        switch (attribute)
        {
            case checkdaily_showinter3: Settrackevent("interstitial_shown_3_in_1_day", 3, reset); break;
            case checkdailystart3: Settrackevent("app_open_3_in_1_day", 3, reset); break;
            case checkdailystart4: Settrackevent("app_open_4_in_1_day", 4, reset); break;
            case interstitial_shown_5_in_3_days: Settrackevent("interstitial_shown_5_in_3_days", 5, reset, IsInThreeDayopen); break;
            case interstitial_shown_8_in_3_days: Settrackevent("interstitial_shown_8_in_5_days", 8, reset, IsInfiveDayopen); break;
            case level_up_8_in_3_days or level_up_10_in_5_days or level_up_12_in_7_days: Settrackevent(attribute.ToString(), 0, reset); break;
            case sign_in_3_days: SetContiueOpendaysTrackEvent("sign_in_3_days", 3); break;
            case sign_in_5_days: SetContiueOpendaysTrackEvent("sign_in_5_days", 5); break;
        }
    }

    static void Settrackevent(string name, int threshold, bool reset, Func<int>? window = null)
    {
        if (PlayerPrefsSelfSelf.HasKey(name + Reported)) return;
        int count = reset ? 0 : PlayerPrefsSelfSelf.GetInt(name) + 1;
        PlayerPrefsSelfSelf.SetInt(name, count);
        if (!reset && count >= threshold && (window == null || window() == 1)) Report(name);
    }

    void SetContiueOpendaysTrackEvent(string name, int days)
    {
        if (!PlayerPrefsSelfSelf.HasKey(name + Reported) && GetContinueOpenDays() >= days) Report(name);
    }

    static void Report(string name)
    {
        LumoSdk.Instance.TrackEvent(name);
        PlayerPrefsSelfSelf.SetInt(name + Reported, -1);
    }
}
