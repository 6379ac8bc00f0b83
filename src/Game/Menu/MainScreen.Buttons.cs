namespace LarderLane;

// What the buttons do, and which messages concern the menu.
public sealed partial class MainScreen
{
    /// <summary>The list of features is open.</summary>
    public bool MainBtn_Animator_state;

    /// <summary>The next tap on the list's button opens it.</summary>
    public bool IsShow_MainBtns => !MainBtn_Animator_state;

    public ActiveBtnInMain? activebtn;

    /// <summary>Packs of campaigns, seen while they are offered.</summary>
    public SceneObject? RoleBtn, FoodBtn;

    public void TapStartOnClick()
    {
        RacePlayer.Instance?.StopRun(true);
        if (IngameScreen.instance is { } screen) screen.initPower = false;
        NexoCloud.Instance.Report("Main_GoBtn_Click");
        if (PopUpCheckOut.CheckOutTryPop()) Open(UITypeName.TryPopup);
        else Game.Instance.StartGame();
        LocalDB.AdvanceFunnel(6, 6, 7);
        LocalDB.AdvanceFunnel(8, 15, 16);
        if (!PlayerInfo.Instance.tutorialCompleted) CountOnce("ToStep_1_Go");
    }

    static void Open(UITypeName popup) => UIScreenController.Instance?.PushPopup(popup.ToString());

    public void OnDinner()
    {
        if (Bar is not { } bar) return;
        if (!bar.Object.Active)
        {
            bar.Object.Active = true;
            bar.InitButtomButton();
        }
        NexoCloud.Instance.Report("Main_DineBtn_Click");
        bar.OnClickButtonByIndex(MainButtomButtonCtrl.Map);
    }

    public void OnSetting() => Open(UITypeName.SettingsPopup);
    public void OnBattlePass() => Open(UITypeName.BattlePassPopUp);
    public void OnNews() => UIScreenController.Instance?.PushPopup(nameof(NoticePopup));
    public void OnTask() => Open(UITypeName.TaskPopup);
    public void OnLottery() => Open(UITypeName.LotteryPopup);
    public void OnPrizeWheel() => UIScreenController.Instance?.PushPopup(nameof(WheelSurfPopup));
    public void OnScoreWheel() => Open(UITypeName.SoreLottry);
    public void OnTry() => Open(UITypeName.TryPopup);
    public void OnSpecialoffer() => Open(UITypeName.SpecialOfferPopup);
    public void OnClickSuperOffer() => Open(UITypeName.SuperOfferPopup);
    public void OnClickDiscount() => Open(UITypeName.DiscountOfferPopup);
    public void onclickActivity() => Open(UITypeName.ActivityPopUp);
    public void OnClickCampaignRole() => OpenCampaign(UITypeName.CampaignRolePop);
    public void OnClickCampaignFood() => OpenCampaign(UITypeName.CampaignFoodPop);

    static void OpenCampaign(UITypeName popup)
    {
        if (LocalDB.getAppStartServiceTime) Open(popup);
        else TipManager.ShowTip(TipMode.NetError);
    }

    public void OnDailyReward()
    {
        if (KnowsDay() && !DailyLandingPopup.isInFly) Open(UITypeName.DailyRewardsPopup);
    }

    public void OnDailyGems()
    {
        if (KnowsDay()) Open(UITypeName.SubscribePopup);
    }

    /// <summary>Only the server knows which day it really is.</summary>
    static bool KnowsDay()
    {
        bool knowsTime = LocalDB.getAppStartServiceTime;
        if (LocalDB.HasService && knowsTime) return true;
        if (!knowsTime) LocalDB.RequestTimeServer(0);
        TipManager.ShowTip(TipMode.NetError);
        return false;
    }

    public void OnShop()
    {
        Game.Instance.isMainScreenPushShop = true;
        Open(UITypeName.ShopPopup);
        MsgFacade.sendMsg(MsgType.Inshopbyself, InShopType.SelfinGem);
    }

    public void OnMail()
    {
        if (GlobalInit.Instance.ShowNoServicePopup()) Open(UITypeName.MailPopup);
    }

    public void OnRank()
    {
        NexoCloud.Instance.Report("Main_LeaderboardBtn_Click");
        Open(UITypeName.LeaderboardScreen);
    }

    public void OnBox()
    {
        LocalDB.AdvanceFunnel(6, 19, 20);
        Open(UITypeName.CardOpenScreen);
    }

    /// <summary>Opens and closes the list of features.</summary>
    public void OnMainBtn_show(bool isClick)
    {
        if (!isClick) return;
        MainBtn_Animator_state = !MainBtn_Animator_state;
        MainBtnaGroup_Animator?.Play(MainBtn_Animator_state ? "FrontUI_MainList_On" : "FrontUI_MainList_Off");
        GroundLBG?.Object.SetActive(MainBtn_Animator_state);
    }

    public void OnClickFBFollow() => Browser.Open(GameSettings.Current.followPage);
    public void OnPrivacy() => WebPage.OpenPrivacy();
    public void OnPlot() { }
    public void getPushData_Ios() { }
    public void HandlePopups() => UIScreenController.Instance?.RequeueDelayedPopups();
    public bool CheckAutoOpenPopup(RemoteConfigVideoAndBilling config, UITypeName popup) => false;

    /// <summary>What the account service offers today.</summary>
    public void ShowCampaigns()
    {
        if (Opens.Campaigns) activebtn?.CheckShow();
        else activebtn?.Object.SetActive(false);
        RoleBtn?.SetActive(CampaignOffer.Of(XGlobal.XReadOnly.CampaignRole)?.Pack != null);
        FoodBtn?.SetActive(CampaignOffer.Of(XGlobal.XReadOnly.CampaignFood)?.Pack != null);
        RefreshTryBtn();
    }

    public void handleMsg(MsgType type, object? body, Action? first, Action? second)
    {
        switch (type)
        {
            case MsgType.PaySuccess when body is XGlobal.XReadOnly.BuyNewYearChar && isActive && hasFocus:
                GainFocus();
                break;
            case MsgType.UpdateNums when isActive:
                ShopRedPoint?.SetActive(ShopScreen.HasGifts);
                break;
            case MsgType.RequestMailDataCallBack when isActive:
                ShowAllRedPoint();
                break;
            case MsgType.FriendReward:
                ShowRewardFromFriend();
                break;
            case MsgType.GameDataDownloadSuccess:
                RefreshMainScreenToturailStep(false);
                break;
        }
    }
}
