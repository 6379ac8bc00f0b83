namespace LarderLane;

/// <summary>Decides when the start button offers to try a character first.</summary>
public static class PopUpCheckOut
{
    const int StartsBetween = 4, MostOffers = 4, LastStepWithout = 18;

    /// <summary>Today's offers.</summary>
    public static readonly Stored<int> offers = new("MaxPopUpTryTimes");

    public static int canPopUpTry = 5;
    public static bool isCheckOutTryPop;

    public static bool CheckOutTryPop()
    {
        if (Campaigns.Guest?.CheckTryRole() != true || LocalDB.FunnelStep <= LastStepWithout) return false;
        isCheckOutTryPop = true;
        if (canPopUpTry > StartsBetween && offers <= MostOffers && LumoSdk.Instance.HasRewardAd(XGlobal.rewardVideoTag))
        {
            offers.Value++;
            canPopUpTry = 0;
            return true;
        }
        canPopUpTry++;
        return false;
    }
}
