namespace LarderLane;

public sealed partial class GlobalInit
{
    /// <summary>Habits of players that are each reported once.</summary>
    public enum customattribute
    {
        checkdaily_showinter2, checkdaily_showinter3, checkdaily_clickvideo2, checkdailyclickvideo3, checkdailystart3, checkdailystart4,
        interstitial_shown_5_in_3_days, interstitial_shown_8_in_3_days, level_up_8_in_3_days, level_up_10_in_5_days, sign_in_3_days,
        sign_in_5_days, level_up_12_in_7_days,
    }
}
