using static LarderLane.RemoteConfigVideoAndBilling;

namespace LarderLane;

// When offers and adverts may show, and what things cost in real money.
public static partial class LocalDB
{
    const float SecondsADay = 86400;

    static bool secondStartOpen = true;

    /// <summary>1 on the first start, 2 from then on.</summary>
    public static readonly Stored<int> Starts = new("Start20ad");

    static readonly Stored<int> limitSaleBought = new("limitofferpopup_Payed"), superSaleDay = new("SuperSaleToday_Payed", -1),
        noAdvertAfterRun = new("IsoutAdInGameover"), dailyLoading = new("CanDailyLoading"),
        runs = new("totalruntimes"), lastRank = new("lastnormalrank");
    static readonly Stored<float> superSaleEnd = new("SuperSaleEndtime");
    static readonly DailyCount salesClosed = new("GetTimescloseSaleToday", static () => $"{Today}", ',');

    public static long nextADinterTime_gameover = -1;
    public static bool CloseBoxPopup;
    public static int OnceADTimes { get; private set; }

    public static bool SecondStartOpen
    {
        get => secondStartOpen && GlobalInit.GetOpenTimesOneDay() == 1;
        set => secondStartOpen = value;
    }

    // ---- what was bought

    public static bool IsNoPayedLimitSale() => !limitSaleBought.Exists;
    public static void SetPayedLimitSale() => limitSaleBought.Value = 0;
    public static bool IsNoPayedSuperSaleToday() => superSaleDay != Today;
    public static void SetPayedSuperSaleToday() => superSaleDay.Value = Today;
    public static bool IspayedCloseShopBillingToady() => !IsNoPayedSuperSaleToday() && !IsNoPayedLimitSale();

    // ---- how often the sales were closed

    /// <summary>The day of the year and the closings on it.</summary>
    public static string GetTimescloseSaleToday() => salesClosed.Text;
    public static void SetTimescloseSaleandlimitSaleToday() => salesClosed.Happened();

    public static bool IsShowCloseShopGemandCoin() =>
        XGlobal.CloseShop_B2V_Enable_config is > 0 and var needed && salesClosed.LastTimes >= needed;

    // ---- the super sale: open for some days, then closed for some

    public static void SetSuperSaleEndtime(float end) => XGlobal.instance.activityEndTime = superSaleEnd.Value = end;
    public static float GetSuperSaleEndtime() => XGlobal.instance.activityEndTime = superSaleEnd;

    /// <summary>True while the sale is open. Asking opens the next one when it is due.</summary>
    public static bool IsOverSuperSaleEndtime()
    {
        float now = GetCurTimeSeconds() / 60 * 60;              // screens count the sale down by whole minutes
        float end = GetSuperSaleEndtime(), latest = now + Math.Max(0, Remote(SuperSalePopup_Enable, TimesADay) * SecondsADay);
        bool isDue = end == 0 || end > latest || end < now && now >= end + Remote(SuperSalePopup_Enable, SecondsBetween) * SecondsADay;
        if (!isDue) return end >= now;
        SetSuperSaleEndtime(latest);
        return true;
    }

    // ---- adverts

    public static void SetNextADinterTime_Gameover()
    {
        int pause = Remote(ADSint_Gameover, Enabled) != 1 ? 0 : LumoSdk.curAdType switch
        {
            AdType.Gameover_open => Remote(ADSint_Gameover, 1),
            AdType.Gameover_video => Remote(ADSint_Gameover, 2),
            _ => 0,
        };
        nextADinterTime_gameover = GetCurTimeSeconds() + pause;
    }

    public static bool IsGameOverADCD() => GetCurTimeSeconds() >= nextADinterTime_gameover;
    public static bool IsStart20() => XGlobal.ADStart_config == 1 && Starts == 2;
    public static bool IsoutAdInGameover() => noAdvertAfterRun.Exists;
    public static void SetOUTadinGameover() => noAdvertAfterRun.Value = 0;
    public static bool IsShowBannerInGame() => true;

    public static bool IsShowBannerInMain(string screen)
    {
        XGlobal.instance.ShowBanner(false);
        return false;
    }

    public static void SetInterADTimes() => OnceADTimes++;
    public static bool GetInterAdTimes() => OnceADTimes > 2;

    /// <summary>A screen has been shown.</summary>
    public static void UIShow()
    {
        if (UIScreenController.Instance is not { TopScreenName: var top } || top is nameof(UITypeName.CardOpenScreen) or nameof(UITypeName.FrontUI))
            return;
        if (top == nameof(UITypeName.GameoverUI) && Opens.DailyGift) CanDailyLoading = true;
        CloseBoxPopup = false;
    }

    /// <summary>Once set, to whatever value, it stays true.</summary>
    public static bool CanDailyLoading
    {
        get => dailyLoading.Exists;
        set => dailyLoading.Value = 0;
    }

    public static void SetRunTimeTotal() => runs.Value++;

    // ---- the weekly rank

    public static void SetLastNormalRank(int rank) => lastRank.Value = rank;

    /// <summary>1 for a better rank than last time, 0 for a worse one, -1 for the same or none.</summary>
    public static int IsNormalRankUp()
    {
        if (XGlobal.instance.myselfPlayer?.rankIdx is not (>= 1 and <= 100 and var rank)) return -1;
        return lastRank == 0 || rank < lastRank ? 1 : rank == lastRank ? -1 : 0;
    }

    // ---- prices in real money

    static (string Currency, float Amount) PriceOf(int billingId)
    {
        if (Json.Parse(LumoSdk.Instance.GetPaymentData(billingId)) is not JsonObject product) return ("", 0);
        string text = product["price_amount"]?.ToString() ?? "0";
        if (!float.TryParse(text, out float amount)) GlobalInit.LogError("Exception catched when GetShowPricebyBillingID");
        return (product["currency"]?.ToString() ?? "", amount);
    }

    public static float GetPriceByBillingId(int billingId) => PriceOf(billingId).Amount;

    /// <summary>For example "€1.99", or what it would cost without a discount; "{}" when the price is not known.</summary>
    public static string GetShowPricebyBillingID(int billingId, bool Isoriginalcost, float discount)
    {
        var (currency, amount) = PriceOf(billingId);
        if (amount == 0) return "{}";
        double shown = !Isoriginalcost ? amount : discount == 0 ? 0 : Math.Round(amount / discount, 2, MidpointRounding.ToEven);
        return currency + ((float)shown).ToString();
    }
}
