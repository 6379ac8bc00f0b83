namespace LarderLane;

// The server's clock, which rules weeks and events, and the player's country.
public static partial class LocalDB
{
    const int MaxRetryCount = 0;

    /// <summary>A screen may ask for the server's clock in every frame; after a failure it is left in peace for so long.</summary>
    const float SecondsBetweenFailedRequests = 5;

    static bool asking;
    static double nextRequest, serverTimeTaken;

    static readonly Stored<string> storedCountry = new("CotryCd", "NONE");
    static readonly Stored<int> week = new("weektimesbyservertime"), scoredWeek = new("weektimeshighscore"), weekHighScore = new("weekhighscore");
    static readonly Stored<long> storedServerTime = new("EvtSevTim"), clockAtAnswer = new("ClockAtServerTime");

    public static string countryCode { get; private set; } = "";

    /// <summary>The last known server clock in seconds; 0 when there never was one.</summary>
    public static long serverTime { get; private set; }

    /// <summary>Server dates are read so many seconds behind universal time.</summary>
    public const long ServerTimeToAmericaTime = 25200;
    public static long appStartServerTime { get; private set; }
    public static bool getAppStartServiceTime { get; private set; }
    public static int retryRequestTimeTimes { get; private set; }

    internal static bool HasNetwork => Device.IsOnline || LumoSdk.Instance.IsNetworkConnected();

    /// <summary>Whether the account service can be asked.</summary>
    internal static bool HasService => AccountHost.IsNear || HasNetwork;

    /// <summary>The date on the server, or the fallback while it isn't known.</summary>
    public static DateTime GetServerNow(DateTime fallback = default) => !getAppStartServiceTime ? fallback :
        DateTime.UnixEpoch.AddSeconds(appStartServerTime - ServerTimeToAmericaTime + Time.RealNow - GlobalInit.Instance.StartGetServiceTime);

    public static void RequestTimeServer(float delay)
    {
        if (getAppStartServiceTime || asking || Time.RealNow < nextRequest || !HasService) return;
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
        Campaigns.Ask();                                // the menu is there before anybody knows the date
        BestRuns.Send();
    }

    public static void UpdateServerTime(long seconds)
    {
        serverTime = storedServerTime.Value = seconds;
        serverTimeTaken = Time.RealNow;
        clockAtAnswer.Value = GetCurTimeSeconds();
    }

    /// <summary>While the server keeps silent, this machine's clock tells how long ago it spoke.</summary>
    static void RememberServerTime()
    {
        serverTime = storedServerTime;
        serverTimeTaken = Time.RealNow - (clockAtAnswer.Exists ? GetCurTimeSeconds() - Past(clockAtAnswer) : 0);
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
}
