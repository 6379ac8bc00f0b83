/*
 * Handles leaving the shop and the offers that may follow. OnBack only closes the popup or goes
 * home, while OnClose closes first and then works through conditions whose order matters.
 * Purchases and a running game are checked before anything is offered.
 */
using static LarderLane.RemoteConfigVideoAndBilling;

namespace LarderLane;

// Who leaves the shop may get an offer. The first rule that holds decides.
partial class ShopScreen
{
    const int MostLimitedOffers = 6;

    internal static readonly Stored<bool> NoviceBought = new("BuyGiftsLimit_Novice"), LeadingBought = new("BuyGiftsLimit_Leading");

    /// <summary>The key leaves without further offers.</summary>
    public override void OnBack()
    {
        if (IsPopup) OnClickClose();
        else MainButtomButtonCtrl.GoHome();
    }

    public void OnClose()
    {
        // Comes before the offers, which go onto the same screens; closing later could take away
        // the offer instead of the shop.
        UIScreenController.Instance?.ClosePopup();
        if (Game.Instance is { IsInGame.Value: true } || LocalDB.IspayedCloseShopBillingToady()) return;
        // Good for one closing: it is used up here without an offer, and the next closing is
        // judged normally.
        if (inshophavepay)
        {
            inshophavepay = false;
            return;
        }
        if (LimitOfferPopup.TimesShown <= MostLimitedOffers && !NoviceBought && !LeadingBought && Game.Instance is { isMainScreenPushShop: true })
            PackPopup.Suggest(UITypeName.LimitOfferPopup);

        if (XGlobal.HasStore && LocalDB.IsNoPayedLimitSale() && LocalDB.IsAutoPushToGetRemoteConfig_Billing(CloseShopLimit_AB_Enable)) return;
        if (XGlobal.IsShowSuperSale() && LocalDB.IsNoPayedSuperSaleToday() && LocalDB.IsAutoPushToGetRemoteConfig_Billing(CloseShopSale_Enable))
        {
            XGlobal.IsInSuperSaleFromCloseShop = true;
            // Books the showing under the same key that the condition tested, so the next test
            // counts it.
            LocalDB.UpdateaddShowToGetRemoteConfig(CloseShopSale_Enable);
        }
        else if (LocalDB.IsShowCloseShopGemandCoin() && LocalDB.IsAutoPushToGetRemoteConfig_Billing(CloseShop_Video_Enable))
        {
            LocalDB.UpdateaddShowToGetRemoteConfig(CloseShop_Video_Enable);
            TipManager.ShowTip(TipMode.CloseShopVideoTip, !inshopIscoin);
        }
    }
}
