namespace LarderLane;

// The remote configuration: how often videos, offers and adverts may show. A text holds "enable (0 on, -1 off), times a day, seconds between".
public sealed partial class XGlobal
{
    public static string video_freecard_config { get => RemoteSetting.FreeCard.Text; set => RemoteSetting.FreeCard.Text = value; }
    public static string video_freecoin_config { get => RemoteSetting.FreeCoin.Text; set => RemoteSetting.FreeCoin.Text = value; }
    public static string video_freegem_config { get => RemoteSetting.FreeGem.Text; set => RemoteSetting.FreeGem.Text = value; }
    public static string video_freeGameoverDoulbe_config { get => RemoteSetting.GameOverDouble.Text; set => RemoteSetting.GameOverDouble.Text = value; }
    public static string video_freecookgold_config { get => RemoteSetting.GoldPlate.Text; set => RemoteSetting.GoldPlate.Text = value; }
    public static string video_freecooknormal_config { get => RemoteSetting.NormalPlate.Text; set => RemoteSetting.NormalPlate.Text = value; }
    public static string video_freeGameSaveme_config { get => RemoteSetting.SaveMe.Text; set => RemoteSetting.SaveMe.Text = value; }
    public static string video_freeGameoverLottery_config { get => RemoteSetting.Lottery.Text; set => RemoteSetting.Lottery.Text = value; }
    public static string video_freeGameoverLotteryAgain_config { get => RemoteSetting.LotteryAgain.Text; set => RemoteSetting.LotteryAgain.Text = value; }
    public static string Billing_SuperSale_config { get => RemoteSetting.SuperSale.Text; set => RemoteSetting.SuperSale.Text = value; }
    public static string Billing_SpecialOffer_KwilloLoin_config { get => RemoteSetting.QuilloOffer.Text; set => RemoteSetting.QuilloOffer.Text = value; }
    public static string Billing_SpecialOffer_Tamsy_config { get => RemoteSetting.TamsyOffer.Text; set => RemoteSetting.TamsyOffer.Text = value; }
    public static string Billing_BlackFriday_config { get => RemoteSetting.BlackFriday.Text; set => RemoteSetting.BlackFriday.Text = value; }
    public static string CloseShopLimit_AB_Enable_config { get => RemoteSetting.CloseShopLimit.Text; set => RemoteSetting.CloseShopLimit.Text = value; }
    public static string CloseShopSale_Enable_config { get => RemoteSetting.CloseShopSale.Text; set => RemoteSetting.CloseShopSale.Text = value; }
    public static string CloseShop_Video_Enable_config { get => RemoteSetting.CloseShopVideo.Text; set => RemoteSetting.CloseShopVideo.Text = value; }
    public static string SuperSalePopup_Enable_config { get => RemoteSetting.SuperSalePopup.Text; set => RemoteSetting.SuperSalePopup.Text = value; }
    public static string AdsInter_lock_cd_config { get => RemoteSetting.LockScreenAdvert.Text; set => RemoteSetting.LockScreenAdvert.Text = value; }
    public static string AdsInter_ad_cd_config { get => RemoteSetting.BetweenAdvert.Text; set => RemoteSetting.BetweenAdvert.Text = value; }
    public static string AdsInter_gameover_cd_config { get => RemoteSetting.GameOverAdvert.Text; set => RemoteSetting.GameOverAdvert.Text = value; }
    public static string Track_config { get => RemoteSetting.Track.Text; set => RemoteSetting.Track.Text = value; }
    public static string Track_subscene_config { get => RemoteSetting.SubScene.Text; set => RemoteSetting.SubScene.Text = value; }
    public static string FriendRewardsCoins_Config { get => RemoteSetting.FriendRewardsCoins.Text; set => RemoteSetting.FriendRewardsCoins.Text = value; }
    public static string BubbleVideo_Config { get => RemoteSetting.BubbleVideo.Text; set => RemoteSetting.BubbleVideo.Text = value; }
    public static int adTagConfig { get => RemoteSetting.AdTag.Number; set => RemoteSetting.AdTag.Number = value; }
    public static int BubbleVideo_baseKeyNum_Config { get => RemoteSetting.BubbleVideoGems.Number; set => RemoteSetting.BubbleVideoGems.Number = value; }
    public static int HeadFlyTagConfig { get => RemoteSetting.HeadFlyTag.Number; set => RemoteSetting.HeadFlyTag.Number = value; }
    public static int CloseShop_B2V_Enable_config { get => RemoteSetting.CloseShopB2V.Number; set => RemoteSetting.CloseShopB2V.Number = value; }
    public static int ADStart_config { get => RemoteSetting.StartAdvert.Number; set => RemoteSetting.StartAdvert.Number = value; }
    public static int ADSwitchScreen_config { get => RemoteSetting.SwitchScreenAdvert.Number; set => RemoteSetting.SwitchScreenAdvert.Number = value; }

    public static bool IsUseBubbleVideo = true;
    public static int BubbleVideo_timesofday_Config { get; private set; } = 5;
    public static int BubbleVideo_interval_Config { get; private set; } = 6;
    public static bool purchaseEnabled = true;
    public static bool AllowBonusTrack = true;

    /// <summary>Without a store nothing is offered for real money.</summary>
    public static bool HasStore => purchaseEnabled && GameSettings.Current.HasStore;

    public void UpdateRemoteConfig()
    {
        purchaseEnabled = LocalDB.countryCode != "CN" || MayBuyInChina();
        if (!HasStore) GlobalData.Instance.SetMoneyCharacterToGemInChina();
        RemoteSetting.Refresh();
        ReadBubbleVideo();
        XReadOnly.HOME_AD_MIN_PAUSE_TIME = Get_ShowRemoteConfig_byindex(RemoteConfigVideoAndBilling.ADSint_lockscreen, 1) * 1000;
        DisarmBackHomeAd();
    }

    static bool MayBuyInChina()
    {
        const string key = "no_Apppurchase_China";
        string? extra = LumoSdk.Instance.GetExtraData();
        if (string.IsNullOrEmpty(extra)) return true;
        bool may = Json.Parse(extra) is JsonObject data && data[key] is JsonValue value && value.TryGetValue(out bool told) ? told : purchaseEnabled;
        GlobalInit.Log($"GetExtraData::{key} :::: {may}");
        return may;
    }

    static void ReadBubbleVideo()
    {
        if (BubbleVideo_Config.Split(',') is not [var enabled, var times, var seconds, ..]) return;
        if (int.TryParse(enabled, out int on) && int.TryParse(times, out int perDay) && int.TryParse(seconds, out int interval))
            (IsUseBubbleVideo, BubbleVideo_timesofday_Config, BubbleVideo_interval_Config) = (on == 0, perDay, interval);
        else
        {
            GlobalInit.LogError($"BubbleVideo_Config_remote_error: {BubbleVideo_Config}");
            (IsUseBubbleVideo, BubbleVideo_timesofday_Config, BubbleVideo_interval_Config) = (false, 3, 6);
        }
    }

    /// <summary>One number of a kind's text; what is missing or broken reads as switched off.</summary>
    public static int Get_ShowRemoteConfig_byindex(RemoteConfigVideoAndBilling kind, int index)
    {
        string text = SettingOf(kind).Text;
        if (text.Contains(','))
        {
            if (index > 2) return 0;
            string[] parts = text.Split(',');
            if (index < parts.Length)
            {
                if (int.TryParse(parts[index], out int number)) return number;
                GlobalInit.LogError($"Get_ShowRemoteConfig_byindex::{kind}: {text}");
            }
        }
        return index == 0 ? -1 : 0;
    }

    static RemoteSetting SettingOf(RemoteConfigVideoAndBilling kind) => kind switch
    {
        RemoteConfigVideoAndBilling.Video_FreeCoin_Enable => RemoteSetting.FreeCoin,
        RemoteConfigVideoAndBilling.Video_FreeGem_Enable => RemoteSetting.FreeGem,
        RemoteConfigVideoAndBilling.Video_GameOver_Enable => RemoteSetting.GameOverDouble,
        RemoteConfigVideoAndBilling.Video_GoldPlate_Enable => RemoteSetting.GoldPlate,
        RemoteConfigVideoAndBilling.Video_NormalPlate_Enable => RemoteSetting.NormalPlate,
        RemoteConfigVideoAndBilling.Video_SaveMe_Enable => RemoteSetting.SaveMe,
        RemoteConfigVideoAndBilling.Video_GameOver_Lottery_Enable => RemoteSetting.Lottery,
        RemoteConfigVideoAndBilling.Video_GameOver_LotteryAgain_Enable => RemoteSetting.LotteryAgain,
        RemoteConfigVideoAndBilling.Billing_SuperSale_Enable => RemoteSetting.SuperSale,
        RemoteConfigVideoAndBilling.Billing_SpecialOffer_QuilloLoin_Enable => RemoteSetting.QuilloOffer,
        RemoteConfigVideoAndBilling.Billing_SpecialOffer_Tamsy_Enable => RemoteSetting.TamsyOffer,
        RemoteConfigVideoAndBilling.Billing_BlackFriday_Enable => RemoteSetting.BlackFriday,
        RemoteConfigVideoAndBilling.CloseShopLimit_AB_Enable => RemoteSetting.CloseShopLimit,
        RemoteConfigVideoAndBilling.CloseShopSale_Enable => RemoteSetting.CloseShopSale,
        RemoteConfigVideoAndBilling.CloseShop_Video_Enable => RemoteSetting.CloseShopVideo,
        RemoteConfigVideoAndBilling.SuperSalePopup_Enable => RemoteSetting.SuperSalePopup,
        RemoteConfigVideoAndBilling.ADSint_lockscreen => RemoteSetting.LockScreenAdvert,
        RemoteConfigVideoAndBilling.ADSint_bwteen_3_position => RemoteSetting.BetweenAdvert,
        RemoteConfigVideoAndBilling.ADSint_Gameover => RemoteSetting.GameOverAdvert,
        _ => RemoteSetting.FreeCard,
    };

    public static bool IsShowSuperSale() => HasStore
        && Get_ShowRemoteConfig_byindex(RemoteConfigVideoAndBilling.SuperSalePopup_Enable, 0) == 0 && LocalDB.IsOverSuperSaleEndtime();

    public void FisrtTrackInit() => AllowBonusTrack = false;
    public void CheckPaymentData() { }
}
