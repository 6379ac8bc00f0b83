/*
 * Decides whether a rewarded video or a self-opening offer may appear, from the remote numbers, a
 * count for today and the time of the last showing. The Is... methods ask; after a showing
 * UpdateaddShowToGetRemoteConfig must be called, which raises the count and starts the pause.
 * Counts are stored together with their day, so an old one reads as zero without a reset. Free
 * cards, coins and gems also have start times under separate keys, and bubble videos have counters
 * of their own.
 */
using static LarderLane.RemoteConfigVideoAndBilling;

namespace LarderLane;

// How often a rewarded video may be offered, and an offer may open by itself. The remote configuration gives each kind three numbers:
// whether it is on, how often a day (0: always), and the seconds between two.
public static partial class LocalDB
{
    /// <summary>
    /// Positions of the three numbers in a kind's remote configuration, as passed to Remote.
    /// </summary>
    const int Enabled = 0, TimesADay = 1, SecondsBetween = 2;
    const string FreeCards = "freecardtimesnow", Sales = "bisaletimesnow";

    /// <summary>
    /// Store keys of today's counts. Changing a text makes the count kept under the old key
    /// unreachable.
    /// </summary>
    static readonly Dictionary<RemoteConfigVideoAndBilling, string> videoCounters = new()
    {
        [Video_FreeCard_Enable] = FreeCards,
        [Video_FreeCoin_Enable] = "freecointimesnow",
        [Video_FreeGem_Enable] = "freegemtimesnow",
        [Video_GameOver_Enable] = "freegameoverdoubletimesnow",
        [Video_GoldPlate_Enable] = "freegoldtocooktimesnow",
        [Video_NormalPlate_Enable] = "freenormaltocooktimesnow",
        [Video_SaveMe_Enable] = "freegamesavemetimesnow",
        [Video_GameOver_Lottery_Enable] = "freelotterytimesnow",
        [Video_GameOver_LotteryAgain_Enable] = "freelotteryagaintimesnow",
    };

    static readonly Dictionary<RemoteConfigVideoAndBilling, string> offerCounters = new()
    {
        [Billing_SuperSale_Enable] = Sales,
        [Billing_SpecialOffer_QuilloLoin_Enable] = "biofferlointimesnow",
        [Billing_SpecialOffer_Tamsy_Enable] = "bioffertamsytimesnow",
        [Billing_BlackFriday_Enable] = "biofferblackfridaytimesnow",
        [CloseShopLimit_AB_Enable] = " CloseShopLimit_AB_Enabletimesnow",       // the blank is part of the key
        [CloseShopSale_Enable] = "CloseShopSale_Enabletimesnow",
        [CloseShop_Video_Enable] = "CloseShop_Video_Enabletimesnow",
    };

    /// <summary>
    /// Videos are looked up first, then offers; a kind in neither table shares the counter of the
    /// free cards.
    /// </summary>
    static string CounterOf(RemoteConfigVideoAndBilling kind) =>
        videoCounters.GetValueOrDefault(kind) ?? offerCounters.GetValueOrDefault(kind, FreeCards);

    static int Remote(RemoteConfigVideoAndBilling kind, int index) => XGlobal.Get_ShowRemoteConfig_byindex(kind, index);

    /// <summary>Whether a rewarded video may be offered now.</summary>
    public static bool IsShowToGetRemoteConfig(RemoteConfigVideoAndBilling kind)
    {
        // For videos -1 alone means off, while offers are tested differently below.
        if (Remote(kind, Enabled) == -1) return false;
        // These three keep their pauses under keys of their own.
        bool hasOwnPause = kind is Video_FreeCard_Enable or Video_FreeCoin_Enable or Video_FreeGem_Enable;
        // A daily limit of 0 skips both pause and count. Otherwise, with a limit of 3, two
        // showings today still allow another and three do not.
        return Remote(kind, TimesADay) == 0
            || (hasOwnPause || IsPauseOver(kind)) && ShownToday(videoCounters.GetValueOrDefault(kind, FreeCards)) < Remote(kind, TimesADay);
    }

    /// <summary>Whether an offer may open by itself now.</summary>
    public static bool IsAutoPushToGetRemoteConfig_Billing(RemoteConfigVideoAndBilling kind)
    {
        int enabled = Remote(kind, Enabled);
        // Most offers are on at exactly 0; CloseShopLimit_AB_Enable is on at any number from 0 up,
        // so its value can carry more than on or off.
        if (kind == CloseShopLimit_AB_Enable ? enabled < 0 : enabled != 0) return false;
        return Remote(kind, TimesADay) == 0 || IsPauseOver(kind) && ShownToday(offerCounters.GetValueOrDefault(kind, Sales)) < Remote(kind, TimesADay);
    }

    /// <summary>
    /// Hands out the raw number, not a yes or no; its meaning depends on the kind, as in
    /// IsAutoPushToGetRemoteConfig_Billing.
    /// </summary>
    public static int IsShowToGetRemoteConfig_Billing(RemoteConfigVideoAndBilling kind) => Remote(kind, Enabled);

    static bool IsPauseOver(RemoteConfigVideoAndBilling kind) => GetCurTimeSeconds() >= GetFreeGemAdEndTime(kind);

    static int ShownToday(string counter)
    {
        // The text is the day stamp, a dash and the count. A missing key, another day or an
        // unreadable count all give 0, so the stamp itself must not contain a dash.
        string[] parts = PlayerPrefsSelfSelf.GetString(counter, "0-0").Split('-');
        return parts.Length == 2 && parts[0] == YearThenDay() && int.TryParse(parts[1], out int count) ? count : 0;
    }

    /// <summary>Counts one showing.</summary>
    public static void UpdateaddShowToGetRemoteConfig(RemoteConfigVideoAndBilling kind)
    {
        string counter = CounterOf(kind);
        // On a new day ShownToday gives 0, so this replaces yesterday's text with today's stamp
        // and 1.
        PlayerPrefsSelfSelf.SetString(counter, $"{YearThenDay()}-{ShownToday(counter) + 1}");
        StartGetShowRemoteConfig(kind);
    }

    /// <summary>
    /// The key is the enum member's name, so renaming a member forgets its running pause.
    /// </summary>
    public static void StartGetShowRemoteConfig(RemoteConfigVideoAndBilling kind) => SetLong(kind.ToString(), GetCurTimeSeconds());

    /// <summary>When the pause of any kind ends, not only that of gems.</summary>
    public static long GetFreeGemAdEndTime(RemoteConfigVideoAndBilling kind) => GetLong(kind.ToString(), 0) + Remote(kind, SecondsBetween);

    /// <summary>
    /// What is left of today's limit. With the unlimited setting 0 it is zero or negative, for
    /// example -2 after two showings, so check for that setting first.
    /// </summary>
    public static int GetRomoteConfigShowNum(RemoteConfigVideoAndBilling kind) =>
        Remote(kind, TimesADay) - ShownToday(videoCounters.GetValueOrDefault(kind, FreeCards));

    public static void ResetRomoteConfig_Billing(RemoteConfigVideoAndBilling kind)
    {
        // Count and start time are both cleared; with the count alone, a running pause would still
        // hold the offer back.
        PlayerPrefsSelfSelf.SetString(CounterOf(kind), YearThenDay() + "-0");
        SetLong(kind.ToString(), 0);
    }

    // ---- pauses of the free videos, from their start on

    public static long GetFreeGemAdStartTime() => GetLong("GemSTime", 0);
    public static long GetFreeCoinAdStartTime() => GetLong("CoinSTime", 0);
    public static long GetFreeCardAdStartTime() => GetLong("CardSTime", 0);
    public static long GetFreeBubbleAdStartTime() => GetLong("BubbleSTime", 0);
    /// <summary>
    /// These starts are separate from StartGetShowRemoteConfig, and UpdateaddShowToGetRemoteConfig
    /// does not set them.
    /// </summary>
    public static void StartFreeGemAdTime() => SetLong("GemSTime", GetCurTimeSeconds());
    public static void StartFreeCoinAdTime() => SetLong("CoinSTime", GetCurTimeSeconds());
    public static void StartFreeCardAdTime() => SetLong("CardSTime", GetCurTimeSeconds());
    public static void StartFreeBubbleAdTime() => SetLong("BubbleSTime", GetCurTimeSeconds());

    public static bool IsHasVedioToFreeGetBubble() =>
        GetCurTimeSeconds() - GetFreeBubbleAdStartTime() >= XGlobal.BubbleVideo_interval_Config;

    /// <summary>
    /// IsShowToGetRemoteConfig leaves the pause of free cards out, so it is checked here against
    /// the separate start time.
    /// </summary>
    public static bool IsHasVedioToFreeGetCard() =>
        IsShowToGetRemoteConfig(Video_FreeCard_Enable) && GetCurTimeSeconds() - GetFreeCardAdStartTime() >= Remote(Video_FreeCard_Enable, SecondsBetween);

    // ---- bubble videos

    /// <summary>Today's count. A day without any ends the row of the days before.</summary>
    public static int GetBubbleVideoTimesOneDay()
    {
        int times = PlayerPrefsSelfSelf.GetInt("BubbleTimesOneDay" + DayThenYear());
        // Reading has a side effect: with no video counted today, the running total across days is
        // set back to 0.
        if (times == 0) UpdateBubbleVideoContinueTimesOneDay(true);
        return times;
    }

    public static void UpdateBubbleVideoTimesOneDay(int times)
    {
        var today = Time.Date;
        // Each day has a key of its own, so the previous one is removed when today's is written.
        // On day 46 of 2024 that is BubbleTimesOneDay452024; the order of day and year must match
        // DayThenYear.
        string yesterday = $"BubbleTimesOneDay{today.DayOfYear - 1}{today.Year}";
        if (PlayerPrefsSelfSelf.HasKey(yesterday)) PlayerPrefsSelfSelf.DeleteKey(yesterday);
        PlayerPrefsSelfSelf.SetInt("BubbleTimesOneDay" + DayThenYear(), times);
    }

    public static int GetBubbleVideoContinueTimesOneDay() => PlayerPrefsSelfSelf.GetInt("freebubblenumcontinuetimes");
    public static void UpdateBubbleVideoContinueTimesOneDay(bool IsReset) =>
        PlayerPrefsSelfSelf.SetInt("freebubblenumcontinuetimes", IsReset ? 0 : GetBubbleVideoContinueTimesOneDay() + 1);

    // ---- days without a video, which make the next one worth more

    public static void UpdateLoadingTimesNoClickFreeVideo()
    {
        // The first call ever sets 1; later calls add 1 when the day has changed, so several loads
        // on one day count once. The day is stored after this comparison, because storing it
        // earlier would hide the change.
        if (!PlayerPrefsSelfSelf.HasKey("videoloadlastday")) PlayerPrefsSelfSelf.SetInt("Loadtimesinvideomutiple", 1);
        else if (PlayerPrefsSelfSelf.GetInt("videoloadlastday") != Today) Add("Loadtimesinvideomutiple", 1);
        PlayerPrefsSelfSelf.SetInt("videoloadlastday", Today);
    }

    /// <summary>
    /// Leaves the last day as it is, so another load today does not raise the count again.
    /// </summary>
    public static void UpdateVideoClickLastTime() => PlayerPrefsSelfSelf.SetInt("Loadtimesinvideomutiple", 0);
    /// <summary>
    /// Counts up to 2 give 0, 3 gives 1, and 6 or more give the highest value, 4.
    /// </summary>
    public static int GetVideoMultiple() => Math.Clamp(PlayerPrefsSelfSelf.GetInt("Loadtimesinvideomutiple") - 2, 0, 4);

    public static bool IsRemindGameoverVideo() => PlayerPrefsSelfSelf.GetInt("showremindwathcvideo") == 0;
    public static void UpdateRemindGameoverVideo() => PlayerPrefsSelfSelf.SetInt("showremindwathcvideo", 1);
}
