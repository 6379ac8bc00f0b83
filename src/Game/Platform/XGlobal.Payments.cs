namespace LarderLane;

// Purchases: a screen asks for a billing id, and everybody who sells that id hears how it ended.
public sealed partial class XGlobal
{
    /// <summary>The store said that it doesn't work; from then on the player is warned.</summary>
    public static bool paymentSystemError { get; private set; }

    public void DoBilling(int billingId, bool young = false)
    {
        if (!LocalDB.HasNetwork)
        {
            OnPaymentResult(PaymentResult.Failed, billingId);
            TipManager.ShowTip(TipMode.NetError);               // no store opens that would say so
            return;
        }
        if (paymentSystemError) LumoSdk.Instance.Toast("Payment System Error");
        LumoSdk.Instance.TrackEvent("DoBilling", $"Start,{billingId}");
        LumoSdk.Instance.Pay(billingId);
    }

    public static void OnPaymentResult(PaymentResult result, int billingId)
    {
        GlobalInit.LogError($"onPaymentResult: {result}, billingId: {billingId}");
        switch (result)
        {
            case PaymentResult.PaymentSystemError:
                paymentSystemError = true;
                break;
            case PaymentResult.Success:
                OnPaid(billingId);
                break;
            case PaymentResult.Cancel:
                MsgFacade.sendMsg(MsgType.PayCancel, billingId);
                LumoSdk.Instance.TrackEvent("DoBilling", $"Cancel,{billingId}");
                break;
            case PaymentResult.Failed:
                MsgFacade.sendMsg(MsgType.PayFailed, billingId);
                LumoSdk.Instance.TrackEvent("DoBilling", $"Failed,{billingId}");
                break;
        }
        DisarmBackHomeAd();
    }

    static void OnPaid(int billingId)
    {
        const float secondsUntilCloudIsReady = 5;
        MinorLimits.Paid(billingId);
        PaidGoods.Owe(billingId);
        if (GrantSkin(billingId) && billingId == XReadOnly.BuyNewYearChar) MsgFacade.sendMsg(MsgType.PaySuccess, billingId);
        // gems and coins are also sold in the middle of a run, where another screen waits for them
        bool inRun = billingId is >= 1 and <= 16 && UIScreenController.Instance?.TopScreenName != nameof(UITypeName.ShopPopup);
        MsgFacade.sendMsg(inRun ? MsgType.SaveMePaySuccess : MsgType.PaySuccess, billingId);
        if (PaidGoods.IsOwed(billingId)) HandOver(billingId);
        LumoSdk.Instance.TrackEvent("DoBilling", $"Success,{billingId}");
        if (Time.RealNow > secondsUntilCloudIsReady) GameCloudDataManager.Instance.SendLocalGameData(true);
    }

    /// <summary>Gives what was paid for while no screen was there to do it.</summary>
    internal static void HandOver(int billingId)
    {
        if (MoneyPack.Of(billingId) is { } money) money.Grant();
        else if (CampaignOffer.Of(billingId) is { } offer) offer.PayOut();
        else if (!instance.PayOutPack(billingId))
        {
            GrantSkin(billingId);
            PaidGoods.Settle(billingId);
            PlayerInfo.Instance.SaveWithStore();
        }
        MsgFacade.sendMsg(MsgType.UpdateNums);
    }

    /// <summary>The look that is sold under an id.</summary>
    public static (CharacterType Who, int Skin)? SkinOf(int billingId) => billingId switch
    {
        XReadOnly.BuyNewYearChar => (CharacterType.Quillo, XReadOnly.QUILLO_NEW_YEAR_THEME_IDX),
        XReadOnly.BuyNewTamsyChar => (CharacterType.Tamsy, 6),
        _ => null,
    };

    /// <summary>Gives a bought look and puts it on; false when the player had it already.</summary>
    static bool GrantSkin(int billingId)
    {
        if (SkinOf(billingId) is not var (who, skin) || PlayerInfo.Instance.IsThemeUnlockedForCharacter(who, skin)) return false;
        PurchaseHandler.Instance.PurchaseCharacterSuccessful(who, skin, null);
        CharacterScreenManager.Instance.SelectCharacter(who, skin);
        return true;
    }

    public static void OnRestorePaymentsSuccess(int billingId) => OnPaymentResult(PaymentResult.Success, billingId);
    public static void OnRestorePaymentsFailed() { }

    /// <summary>Gift packs are paid out here, whichever screen has sold them; false for anything else.</summary>
    bool PayOutPack(int billingId)
    {
        if (billingId is not (>= 15 and <= 17 or >= 25 and <= 29 or 31 or 32 or 37)) return false;
        MsgFacade.sendMsg(MsgType.supersalebyself, billingId);
        MsgFacade.sendMsg(MsgType.supersaleinshop, billingId);
        if (billingId == XReadOnly.BuyGiftsLimit_Novice) ShopScreen.NoviceBought.Value = true;
        if (billingId == XReadOnly.BuyGiftsLimit_Leading) ShopScreen.LeadingBought.Value = true;
        if (billingId is XReadOnly.BuyGiftsLimit_Novice or XReadOnly.BuyGiftsLimit_Leading) LocalDB.SetPayedLimitSale();
        PaidGoods.Settle(billingId);                    // the popup writes down at once that it keeps them now
        if (GiftPack.Of(billingId) is { } pack) OnFinish(pack.Gifts, billingId);
        return true;
    }
}
