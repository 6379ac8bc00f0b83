namespace LarderLane;

/// <summary>What minors have paid and how long minors and visitors have played, and when these counts begin anew. By the UTC clock.</summary>
static class MinorLimits
{
    const int VisitorDays = 16, MinorDays = 1;

    /// <summary>As registered, 0 for whoever isn't.</summary>
    public static readonly Stored<int> Age = new("PlayerRealAge");
    public static readonly Stored<float> PaidToday = new("YoungDayAllPay"), PaidThisMonth = new("YoungMonthAllPay");

    /// <summary>In seconds, and the days since which they count.</summary>
    public static readonly Stored<float> VisitorPlayed = new("VisitorAllPlayTime"), MinorPlayed = new("YoungAllPlayTime");
    public static readonly Stored<string> VisitorSince = new("VisitorStartDay"), MinorSince = new("LastYoungPlayDay");

    static readonly Stored<string> device = new("CurDeviceUnique"), lastPaid = new("LastYoungPayTime");

    public static string Today => $"{Time.UtcDate.Year}_{Time.UtcDate.DayOfYear}";

    public static void Refresh()
    {
        if (device != Device.Id)
        {
            device.Value = Device.Id;
            VisitorPlayed.Value = 0;
        }
        else if (!RefreshPlayed(VisitorPlayed, VisitorSince, VisitorDays)) return;
        if (RefreshPlayed(MinorPlayed, MinorSince, MinorDays)) RefreshPaid();
    }

    /// <summary>False when nobody can tell from which day it is.</summary>
    static bool RefreshPlayed(Stored<float> played, Stored<string> since, int days)
    {
        var today = Time.UtcDate;
        if (since == "")
        {
            played.Value = 0;
            return true;
        }
        if (since.Value.Split('_') is not [var year, var text, ..] || !int.TryParse(text, out int day)) return false;
        int passed = year == $"{today.Year}" ? today.DayOfYear - day : days;
        if (passed >= -1 && passed < days) return true;
        if (passed > 0) played.Value = 0;                       // or the clock was ahead, which brings no time to play
        since.Value = Today;
        return true;
    }

    static void RefreshPaid()
    {
        var today = Time.UtcDate;
        if (lastPaid == "") PaidToday.Value = PaidThisMonth.Value = 0;
        if (lastPaid.Value.Split('_') is not [var year, var month, var text, ..] || !int.TryParse(text, out int day)) return;
        if (year != $"{today.Year}" || month != $"{today.Month}") PaidToday.Value = PaidThisMonth.Value = 0;
        else if (today.DayOfYear > day) PaidToday.Value = 0;
        else if (today.DayOfYear >= day - 1) return;
        Stamp();
    }

    static void Stamp() => lastPaid.Value = $"{Time.UtcDate.Year}_{Time.UtcDate.Month}_{Time.UtcDate.DayOfYear}";

    /// <summary>Counts a payment. It lasts with whatever is bought.</summary>
    public static void Paid(int billingId)
    {
        RefreshPaid();
        float price = LocalDB.GetPriceByBillingId(billingId);
        PaidToday.Value = MathF.Round(PaidToday + price, 2);            // or players would read 5.9700003
        PaidThisMonth.Value = MathF.Round(PaidThisMonth + price, 2);
        Stamp();
    }
}
