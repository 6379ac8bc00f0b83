namespace LarderLane;

/// <summary>Everything for the next room. Once a day it makes way for the running campaign.</summary>
public sealed partial class SpecialOfferPopup : PackPopup
{
    internal static readonly Stored<bool> CampaignShown = new("DayActivityShow");

    public override void Hide()
    {
        base.Hide();
        if (CampaignShown || Campaigns.Event == null || !LocalDB.TodayIsRewarded()) return;
        CampaignShown.Value = true;
        MainScreen.instance?.onclickActivity();
    }
}
