/*
 * Decides from stored counts and times whether a video or an offer may come up. Counter joins a
 * kind's daily count with its remote limits, and the questions about videos and offers ask the
 * DailyCount it makes. Callers report back through UpdateaddShowToGetRemoteConfig for the count
 * and StartGetShowRemoteConfig for the pause. The free gem, coin, card and bubble videos have
 * start times of their own. Apart from that, two stored numbers follow bubble videos in a row and
 * days without a video.
 */
using static LarderLane.RemoteConfigVideoAndBilling;

namespace LarderLane;

// How often a rewarded video may be offered, and an offer may open by itself. The remote configuration gives each kind three numbers:
// whether it is on, how often a day (0: always), and the seconds between two.
public static partial class LocalDB
{
    /// <summary>
    /// Positions in a kind's three remote numbers, not values.
    /// </summary>
    const int Enabled = 0, TimesADay = 1, SecondsBetween = 2;
    /// <summary>
    /// Named because they also serve as fallbacks: kinds missing from a table below share one of
    /// these counts.
    /// </summary>
    const string FreeCards = "freecardtimesnow", Sales = "bisaletimesnow";

    /// <summary>
    /// lastShown is used by kind, one start time for each; the other four are single times in
    /// seconds.
    /// </summary>
    static readonly Stored<long> lastShown = new(""), gemVideo = new("GemSTime"), coinVideo = new("CoinSTime"), cardVideo = new("CardSTime"),
        bubbleVideo = new("BubbleSTime");
    static readonly Stored<int> bubbles = new("BubbleTimesOneDay"), bubblesInARow = new("freebubblenumcontinuetimes"),
        daysWithoutVideo = new("Loadtimesinvideomutiple"), lastDayOfStart = new("videoloadlastday");
    static readonly Stored<bool> remindedOfVideo = new("showremindwathcvideo");

    /// <summary>
    /// The texts are keys of stored counts, so a changed one loses touch with what was counted
    /// under the old.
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

    static int Remote(RemoteConfigVideoAndBilling kind, int index) => XGlobal.Get_ShowRemoteConfig_byindex(kind, index);

    /// <summary>
    /// Made anew at each call, so the remote limits are read afresh. Without a pause it hands over
    /// null for the last time, which leaves the daily limit to decide.
    /// </summary>
    static DailyCount Counter(RemoteConfigVideoAndBilling kind, string key, bool hasPause = true) =>
        new(key, YearThenDay, '-', Remote(kind, TimesADay), hasPause ? lastShown[kind] : null, Remote(kind, SecondsBetween));
    /// <summary>
    /// For gems, coins and cards a yes from this counter is thus only half the answer; the time
    /// since their own start has to be compared as well.
    /// </summary>
    static DailyCount VideoCounter(RemoteConfigVideoAndBilling kind) => Counter(kind, videoCounters.GetValueOrDefault(kind, FreeCards),
        kind is not (Video_FreeCard_Enable or Video_FreeCoin_Enable or Video_FreeGem_Enable));          // they keep their pauses themselves
    /// <summary>
    /// Looks among the videos first, then the offers, and falls back to the free cards. It serves
    /// counting and resetting, not the question whether something may happen.
    /// </summary>
    static DailyCount CounterOf(RemoteConfigVideoAndBilling kind) =>
        Counter(kind, videoCounters.GetValueOrDefault(kind) ?? offerCounters.GetValueOrDefault(kind, FreeCards));

    /// <summary>Whether a rewarded video may be offered now.</summary>
    public static bool IsShowToGetRemoteConfig(RemoteConfigVideoAndBilling kind) => Remote(kind, Enabled) != -1 && VideoCounter(kind).MayHappen;

    /// <summary>Whether an offer may open by itself now.</summary>
    public static bool IsAutoPushToGetRemoteConfig_Billing(RemoteConfigVideoAndBilling kind) =>
        (kind == CloseShopLimit_AB_Enable ? Remote(kind, Enabled) >= 0 : Remote(kind, Enabled) == 0)
        && Counter(kind, offerCounters.GetValueOrDefault(kind, Sales)).MayHappen;

    /// <summary>
    /// Gives the bare switch, whose meaning depends on the use: -1 turns a video off, while an
    /// offer opens by itself at 0, or for CloseShopLimit_AB_Enable at 0 and above.
    /// </summary>
    public static int IsShowToGetRemoteConfig_Billing(RemoteConfigVideoAndBilling kind) => Remote(kind, Enabled);
    public static void UpdateaddShowToGetRemoteConfig(RemoteConfigVideoAndBilling kind) => CounterOf(kind).Happened();
    public static void StartGetShowRemoteConfig(RemoteConfigVideoAndBilling kind) => lastShown[kind].Value = GetCurTimeSeconds();
    /// <summary>
    /// With a limit of 3 and one seen, 2 are left. A limit of 0 means no limit, yet gives 0 or less
    /// here, so this number alone can't tell that none may come.
    /// </summary>
    public static int GetRomoteConfigShowNum(RemoteConfigVideoAndBilling kind) => Remote(kind, TimesADay) - VideoCounter(kind).Times;

    /// <summary>When the pause of any kind ends, not only that of gems.</summary>
    public static long GetFreeGemAdEndTime(RemoteConfigVideoAndBilling kind) => Past(lastShown[kind]) + Remote(kind, SecondsBetween);

    /// <summary>
    /// Clears the count and the start of the pause together; clearing one alone could leave the
    /// other still holding the kind back.
    /// </summary>
    public static void ResetRomoteConfig_Billing(RemoteConfigVideoAndBilling kind) => (CounterOf(kind).Times, lastShown[kind].Value) = (0, 0);

    // ---- pauses of the free videos, from their start on

    public static long GetFreeGemAdStartTime() => Past(gemVideo);
    public static long GetFreeCoinAdStartTime() => Past(coinVideo);
    public static long GetFreeCardAdStartTime() => Past(cardVideo);
    public static long GetFreeBubbleAdStartTime() => Past(bubbleVideo);
    public static void StartFreeGemAdTime() => gemVideo.Value = GetCurTimeSeconds();
    public static void StartFreeCoinAdTime() => coinVideo.Value = GetCurTimeSeconds();
    public static void StartFreeCardAdTime() => cardVideo.Value = GetCurTimeSeconds();
    public static void StartFreeBubbleAdTime() => bubbleVideo.Value = GetCurTimeSeconds();

    /// <summary>
    /// The pause comes from XGlobal, not from the three remote numbers, and no daily limit is
    /// asked.
    /// </summary>
    public static bool IsHasVedioToFreeGetBubble() =>
        GetCurTimeSeconds() - GetFreeBubbleAdStartTime() >= XGlobal.BubbleVideo_interval_Config;

    /// <summary>
    /// The first half checks switch and daily limit, the second the card's own pause. With a pause
    /// of 300 seconds and a start at 1000, the answer is no at 1299 and can be yes from 1300 on.
    /// </summary>
    public static bool IsHasVedioToFreeGetCard() =>
        IsShowToGetRemoteConfig(Video_FreeCard_Enable) && GetCurTimeSeconds() - GetFreeCardAdStartTime() >= Remote(Video_FreeCard_Enable, SecondsBetween);

    // ---- bubble videos

    /// <summary>Today's count. A day without any ends the row of the days before.</summary>
    public static int GetBubbleVideoTimesOneDay()
    {
        int times = bubbles[DayThenYear()];
        // Reading has an effect: today's count is 0 until the day's first video, so a read before
        // it clears the row, even if yesterday had videos.
        if (times == 0) bubblesInARow.Value = 0;
        return times;
    }

    public static void UpdateBubbleVideoTimesOneDay(int times)
    {
        var today = Time.Date;
        // Each day has a key of its own, so writing day 65 removes that of day 64 to keep old ones
        // from piling up.
        bubbles[today.DayOfYear - 1, today.Year].Delete();
        bubbles[DayThenYear()].Value = times;
    }

    public static int GetBubbleVideoContinueTimesOneDay() => bubblesInARow;
    /// <summary>
    /// True ends the row, false makes it one longer.
    /// </summary>
    public static void UpdateBubbleVideoContinueTimesOneDay(bool IsReset) => bubblesInARow.Value = IsReset ? 0 : bubblesInARow + 1;

    // ---- days without a video, which make the next one worth more

    public static void UpdateLoadingTimesNoClickFreeVideo()
    {
        // Counts days with a start, not calendar days: ten days away add just one, and a second
        // start on the same day adds none. The comparison must come before today is stored below.
        if (!lastDayOfStart.Exists) daysWithoutVideo.Value = 1;
        else if (lastDayOfStart != Today) daysWithoutVideo.Value++;
        lastDayOfStart.Value = Today;
    }

    public static void UpdateVideoClickLastTime() => daysWithoutVideo.Value = 0;
    /// <summary>
    /// The first two days give 0, day 3 gives 1, and day 6 and later give 4. A video sets the count
    /// to 0, so the climb begins again.
    /// </summary>
    public static int GetVideoMultiple() => Math.Clamp(daysWithoutVideo - 2, 0, 4);

    /// <summary>
    /// True until the reminder is noted once; nothing here takes that back.
    /// </summary>
    public static bool IsRemindGameoverVideo() => !remindedOfVideo;
    public static void UpdateRemindGameoverVideo() => remindedOfVideo.Value = true;
}
