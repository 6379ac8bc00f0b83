namespace LarderLane;

// Rewarded videos, the only adverts of the game, and gifts that arrive as notifications.
public sealed partial class XGlobal
{
    const int RewardId = 100;

    /// <summary>Places for which adverts are asked; those for children take over once and for all.</summary>
    public static string fullAdTag = "custom";
    public static string rewardVideoTag = "reward";
    public const string childFullAdTag = "childcustom", childRewardVideoTag = "reward";

    public static bool adShowing;

    Action? rewardAdSuccessAction, rewardAdFailureAction;

    /// <summary>Plays a video; one action runs when it was watched to its end, the other one when it wasn't or there is none.</summary>
    public void ShowRewardAd(Action? success, Action? failure = null)
    {
        RemoveAllRewardListener();
        if (!LumoSdk.Instance.HasRewardAd(rewardVideoTag))
        {
            TipManager.ShowTip(TipMode.NetError);
            failure?.Invoke();
            return;
        }
        (rewardAdSuccessAction, rewardAdFailureAction) = (success, failure);
        LumoSdkListener.OnAdEvent += ShowRewardAdResult;
        LumoSdk.Instance.ShowRewardAd(rewardVideoTag, RewardId);
    }

    public void ShowRewardAdResult(AdEventType type, int rewardId, string tag, int kind)
    {
        switch (type)
        {
            case AdEventType.RewardAdShowFinished:
                RemoveAllRewardListener();
                var action = rewardAdSuccessAction;
                rewardAdSuccessAction = null;
                action?.Invoke();
                TasksManager.Instance.PlayerDidThis(MissionType.WatchVideo);
                PlayerInfo.Instance.NoteGain();                 // also where it only brings time, or one video less to go
                break;
            case AdEventType.RewardAdShowFailed or AdEventType.RewardAdClosed:
                RemoveAllRewardListener();
                rewardAdFailureAction?.Invoke();
                break;
        }
    }

    public void RemoveAllRewardListener() => LumoSdkListener.OnAdEvent -= ShowRewardAdResult;

    public void GetFreeGem(Action? success) => GetFreeMoney(LocalDB.StartFreeGemAdTime, success);
    public void GetFreeCoin(Action? success) => GetFreeMoney(LocalDB.StartFreeCoinAdTime, success);

    void GetFreeMoney(Action startCoolDown, Action? success) => ShowRewardAd(() =>
    {
        startCoolDown();
        MsgFacade.sendMsg(MsgType.GetFreeMoneySuccess);
        success?.Invoke();
    });

    /// <summary>After any advert the game is as it was before: heard, and running unless the player has paused it.</summary>
    public static void OnAdResult(AdEventType type, int rewardId, string tag, int kind)
    {
        if (type is not (AdEventType.RewardAdClosed or AdEventType.AdClosed)) return;
        adShowing = false;
        LumoSdk.curAdType = AdType.Gameover_video;
        LocalDB.SetNextADinterTime_Gameover();
        Audio.ListenerVolume = 1;
        ResumeRun();
    }

    public void ShowBanner(bool show)
    {
        if (!show) LumoSdk.Instance.CloseBanner();
    }

    public void ShowAd(string tag, bool showSkippedVideoFirst = false, string value = "") { }
    public void AdPause() { }

    /// <summary>Children get adverts that are made for them.</summary>
    public void CheckAdTag()
    {
        if (!LocalDB.IsAdult())
        {
            if (adTagConfig == 1) (fullAdTag, rewardVideoTag) = (childFullAdTag, childRewardVideoTag);
            LumoSdk.Instance.setTargetForChild();
        }
        DisarmBackHomeAd();
    }

    static void DisarmBackHomeAd() => LumoSdk.Instance.enableBackHomeAd(false, fullAdTag, XReadOnly.HOME_AD_MIN_PAUSE_TIME);

    // ---- notifications

    void onReceiveNotificationData(string text)
    {
        GlobalInit.Log("NotificationData::::::::::::::::::::" + text);
        try
        {
            if (Json.Parse(text) is not JsonObject data || data["mType"]?.ToString() != "0") return;
            requestReturnGift(text);
            MsgFacade.sendMsg(MsgType.FriendReward);
        }
        catch (Exception fault) { GlobalInit.LogError($"{fault.StackTrace}\n{fault.Message}\nonReceiveNotificationData"); }
    }
}
