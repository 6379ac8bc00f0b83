namespace LarderLane;

// What happens once in each start.
public static partial class LocalDB
{
    static bool hasInit;

    static readonly LastDay lastDay = new("LastDay");
    static readonly Stored<int> nextLoginDay = new(".loginDay", 1);
    static readonly Stored<DateTime> loginDate = new(".loginDate");
    static readonly Stored<bool> dailyStartTracked = new("DailyStartTk");
    static readonly Stored<long> firstStart = new("StFirstV1.0", -1);

    /// <summary>Whether this start is the first on its day; it stays so until the program ends.</summary>
    public static bool isNewDay { get; private set; } = true;
    public static bool hasLoginReward { get; private set; }
    public static int loginDay { get; private set; }

    /// <summary>Loads the mirrored values and begins a new day when there is one. Only the first call does anything.</summary>
    public static void Init()
    {
        if (hasInit) return;
        hasInit = true;
        LoadAudioSet();
        BeginDay();
        countryCode = GameSettings.Current.country is { Length: > 0 } chosen ? chosen.ToUpperInvariant() : storedCountry;
        LanguageCode = GetLocalLanguage();
        uniqueCloudUid = storedCloudUid;
        RememberServerTime();
        RequestTimeServer(1);
        isFBUser = storedFBUser;
        string invented = InventName();
        UpdatePlayerChangedName(storedName.Exists ? storedName : invented);
        Save();
    }

    static void BeginDay()
    {
        if (loginDate > Time.Date.AddDays(1)) loginDate.Value = Time.Date;
        var last = loginDate.Value;
        loginDay = last == default || nextLoginDay > 7 ? 1 : nextLoginDay;
        hasLoginReward = last.Date < Time.Date.Date;

        CheckNewDay();
        if (!isNewDay) return;
        PopUpCheckOut.offers.Value = 0;
        SpecialOfferPopup.CampaignShown.Value = false;
        UpdateDailyStartTracked(false);
        gemCookings.Value = 0;
    }

    public static void CheckNewDay()
    {
        if (lastDay.IsAhead(Time.Date)) TakeGiftAlong(lastDay.DayOfYear);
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

    public static void UpdateNewVersionFirstStartTime() => firstStart.Value = GetCurTimeSeconds();
    public static long GetNewVersionFirstStartTime() => firstStart;
}
