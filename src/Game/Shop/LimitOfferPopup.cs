/*
 * Offers a gift pack picked by a stored count of earlier offers, and counts each closing for the
 * day.
 */
namespace LarderLane;

/// <summary>For whoever leaves the shop without having bought anything: the large pack once, later the small one.</summary>
public sealed partial class LimitOfferPopup : PackPopup
{
    const string Report = "Billing_CloseShopLimit_Buy";

    internal static readonly Stored<int> TimesShown = new("LimitOfferShowNum");

    /// <summary>
    /// Each call raises the stored count: 0 picks Leading and leaves 1, so later calls pick Novice,
    /// also after a restart.
    /// </summary>
    protected override GiftPack Choose() =>
        GiftPack.Of(TimesShown.Value++ == 0 ? XGlobal.XReadOnly.BuyGiftsLimit_Leading : XGlobal.XReadOnly.BuyGiftsLimit_Novice)!;

    protected override void Paid(MsgType result, int billingId)
    {
        LumoSdk.Instance.TrackEvent(Report, $"{result},{billingId}");
        // Closes through autoClose, not OnClose, so a buyer isn't led on to the Facebook popup.
        if (result == MsgType.PaySuccess && IsInFront) autoClose();
    }

    public void autoClose()
    {
        LocalDB.SetTimescloseSaleandlimitSaleToday();
        base.OnClose();
    }

    public override void OnClose()
    {
        autoClose();
        if (LocalDB.IsAdult() && !XGlobal.firstconnectwithfbLoginPopshow && !LocalDB.IsGetFirstFBloginReward() && !ShopScreen.inshopbyself)
            UIScreenController.Instance?.PushPopup(nameof(UITypeName.ConnectWithFacebookPopup));
    }
}
