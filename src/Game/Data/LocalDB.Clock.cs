namespace LarderLane;

// Three clocks: the local date rolls the day, the machine's seconds count cool-downs, and the server's clock rules weeks and events.
public static partial class LocalDB
{
    const int MaxRetryCount = 0;

    /// <summary>A screen may ask for the server's clock in every frame; after a failure it is left in peace for so long.</summary>
    const float SecondsBetweenFailedRequests = 5;

    static bool asking;
    static double nextRequest, serverTimeTaken;

    static readonly Stored<string> storedCountry = new("CotryCd", "NONE");
    static readonly LastDay lastDay = new("LastDay");
    static readonly Stored<int> nextLoginDay = new(".loginDay", 1), week = new("weektimesbyservertime"), scoredWeek = new("weektimeshighscore"),
        weekHighScore = new("weekhighscore");
    static readonly Stored<DateTime> loginDate = new(".loginDate");
    static readonly Stored<bool> dailyStartTracked = new("DailyStartTk");
    static readonly Stored<long> firstStart = new("StFirstV1.0", -1), storedServerTime = new("EvtSevTim");

    /// <summary>Whether this start is the first on its day; it stays so until the program ends.</summary>
    public static bool isNewDay { get; private set; } = true;
    public static bool hasLoginReward { get; private set; }
    public static int loginDay { get; private set; }
    public static string countryCode { get; private set; } = "";

    /// <summary>The last known server clock in seconds; 0 when there never was one.</summary>
    public static long serverTime { get; private set; }

    /// <summary>Server dates are read so many seconds behind universal time.</summary>
    public const long ServerTimeToAmericaTime = 25200;
    public static long appStartServerTime { get; private set; }
    public static bool getAppStartServiceTime { get; private set; }
    public static int retryRequestTimeTimes { get; private set; }

    // ---- the day

    /// <summary>Stamps of today, as the store's keys spell them.</summary>
    public static string YearThenDay() => $"{Time.Date.Year}{Time.Date.DayOfYear}";
    public static string DayThenYear() => $"{Time.Date.DayOfYear}{Time.Date.Year}";

    static void BeginDay()
    {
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

    // ---- the server's clock

    internal static bool HasNetwork => Device.IsOnline || LumoSdk.Instance.IsNetworkConnected();

    /// <summary>The date on the server, or the fallback while it isn't known.</summary>
    public static DateTime GetServerNow(DateTime fallback = default) => !getAppStartServiceTime ? fallback :
        DateTime.UnixEpoch.AddSeconds(appStartServerTime - ServerTimeToAmericaTime + Time.RealNow - GlobalInit.Instance.StartGetServiceTime);

    public static void RequestTimeServer(float delay)
    {
        if (getAppStartServiceTime || asking || Time.RealNow < nextRequest || !HasNetwork) return;
        asking = true;
        DelayInvoke.delayDo(static () =>
        {
            VornCloud.Instance.RequestServerSecTime(OnServerTime);
            CheckCountryCode();
        }, delay);
    }

    static void OnServerTime(string answer)
    {
        asking = false;
        if (!long.TryParse(answer, out long seconds))
        {
            nextRequest = Time.RealNow + SecondsBetweenFailedRequests;
            if (retryRequestTimeTimes++ < MaxRetryCount) DelayInvoke.delayDo(static () => RequestTimeServer(0.5f), SecondsBetweenFailedRequests);
            return;
        }
        UpdateServerTime(seconds);
        XGlobal.instance.GetWeekStart_SetRankTag();
        if (getAppStartServiceTime) return;
        getAppStartServiceTime = true;
        appStartServerTime = seconds;
        PlayerInfo.Instance.SaveSoon();
        GlobalInit.Instance.StartGetServiceTime = (long)Time.RealNow;
    }

    public static void UpdateServerTime(long seconds)
    {
        serverTime = storedServerTime.Value = seconds;
        serverTimeTaken = Time.RealNow;
    }

    // ---- the week

    /// <summary>The date by which weeks turn. It goes on from the server's last answer, also when somebody plays over the turn of a week.</summary>
    public static DateTime ServerDay => DateTime.UnixEpoch.AddSeconds(serverTime - ServerTimeToAmericaTime + Time.RealNow - serverTimeTaken);

    public static int GetWeekTimes() => week;
    public static void UpdateWeekTimes(int number) => week.Value = number;

    /// <summary>True once in every week of the server.</summary>
    public static bool IsNewWeek()
    {
        if (week == 0 || week == scoredWeek) return false;
        scoredWeek.Value = week;
        return true;
    }

    public static int GetWeekHighScore() => weekHighScore;
    public static void UpdateWeekHighScore(int score) => weekHighScore.Value = score;

    // ---- the country

    /// <summary>Asks where the player is, unless he has said so in the settings.</summary>
    public static void CheckCountryCode()
    {
        if (GameSettings.Current.country != "") return;
        XGlobal.instance.StartRoutine(VornCloud.Instance.RequestCountryCode(null, static answer =>
        {
            if (Json.Parse(answer) is JsonObject found && found["countryCode"] is JsonValue code) UpdateCountryCode(code.ToString());
        }));
    }

    public static void UpdateCountryCode(string code) => countryCode = storedCountry.Value = code;

    // ---- campaigns and the battle pass

    public const string Activekey = "Activitynew";

    public static string? BattlePassData;
    public static bool getCampaignData { get; private set; }
    public static string? CampaignData { get; private set; }

    /// <summary>The campaign data as an object, none when it is missing or something else.</summary>
    public static JsonObject? CampaignDict { get; private set; }

    public static void RequestBattlePassData() => VornCloud.Instance.RequestBattlePassDataAES(static answer =>
    {
        if (answer == "") return;
        BattlePassData = answer;
        BattlePassSeason.Read(answer)?.Begin();         // metres that are run from now on belong to it
    });

    public static void RequestCampaignData()
    {
        if (!HasNetwork || !getAppStartServiceTime) return;
        VornCloud.Instance.RequestCampaignDataAES(XGlobal.instance.GetLocalLang(), static answer =>
        {
            if (answer != "") ReadCampaignData(answer);
        });
    }

    /// <summary>The same when something has ended; then no answer means that nothing goes on.</summary>
    public static void RenewCampaignData(Action done) => VornCloud.Instance.RequestCampaignDataAES(XGlobal.instance.GetLocalLang(), answer =>
    {
        ReadCampaignData(answer);
        done();
    });

    static void ReadCampaignData(string answer)
    {
        getCampaignData = answer != "";
        CampaignData = getCampaignData ? answer : null;
        CampaignDict = Json.Parse(answer) as JsonObject;
        Campaigns.Read(CampaignDict);
        if (getCampaignData) CollectionManage.Instance.RequestCollectionInfo(answer);
        MainScreen.instance?.ShowCampaigns();
    }

    /// <summary>Whether the campaign data lists an activity that goes on now.</summary>
    public static bool isInActivityTime() => HasNetwork && CurrentActivities().Any();

    public static IEnumerable<JsonObject> CurrentActivities() =>
        CampaignDict?["msg"] is JsonValue message && message.ToString() == "success" && CampaignDict["data"] is JsonArray entries
            ? entries.OfType<JsonObject>().Where(static e => e["title"]?.ToString().Contains(Activekey) == true) : [];

    public static void SetLocalCollectionTime(string data)
    {
        PlayerPrefsSelfSelf.SetString("LocalCampaignData", data);
        var end = DateTime.UnixEpoch;
        foreach (var activity in CurrentActivities())
            if (long.TryParse(activity["end_time"]?.ToString(), out long milliseconds))
                end = DateTime.UnixEpoch.AddMilliseconds(milliseconds - ServerTimeToAmericaTime * 1000);
        PlayerPrefsSelfSelf.SetString("LocalCollectionEndTime", Utils.DateTimeToString(Time.UtcDate + (end - GetServerNow(Time.UtcDate))));
    }
}
