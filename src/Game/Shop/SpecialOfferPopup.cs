namespace LarderLane;

/// <summary>Everything for the next room. Once a day it makes way for the running campaign.</summary>
public sealed partial class SpecialOfferPopup : PackPopup
{
    static readonly Stored<bool> campaignShown = new("DayActivityShow");

    public override void Hide()
    {
        base.Hide();
        if (campaignShown || !LocalDB.isInActivityTime() || !LocalDB.TodayIsRewarded()) return;
        campaignShown.Value = true;
        MainScreen.instance?.onclickActivity();
    }
}
