namespace LarderLane;

/// <summary>The ways back into a run after a crash: gems, a video, or what the skin gives for free.</summary>
public sealed class SaveMeButton : Component
{
    public const float LastSecondForKeys = 1, LastSecondForVideo = 1.5f;

    /// <summary>A video has been watched to its end and waits to be paid with a revive.</summary>
    public static bool videoRevived;

    public Text? saveMePrice;
    public SaveMeCancelButton? cancleBtn;
    public SaveMePopup saveMePopup = null!;
    public SceneObject? videoLoadingMaskObj;

    protected override void OnEnable() => saveMePrice?.SetNumber(SaveMeManager.GetNumberOfKeysToSaveMe());

    public void OnClick()
    {
        if (!GlobalInit.Instance.ShowNoNetWorkGetPopup() || saveMePopup.timeLeft < LastSecondForKeys) return;
        Game.Instance.wasButtonClicked = true;
        var player = PlayerInfo.Instance;
        int price = SaveMeManager.GetNumberOfKeysToSaveMe();
        if (price > player.amountOfKeys)
        {
            if (Opens.Buying) XGlobal.ShowNotEnough(PriceType.gems, price - player.amountOfKeys);
            return;
        }
        player.curSpend_itemName = "saveme";
        player.amountOfKeys -= price;
        NexoCloud.Instance.Statistics("GemCost_save", price);
        ReviveGameSuc();
    }

    public void WatchVideoOnClick()
    {
        if (saveMePopup.timeLeft < LastSecondForVideo) return;
        Game.Instance.wasButtonClicked = true;
        NexoCloud.Instance.Report("Video_SaveMe_Click");
        if (!RewardedVideo.IsReady(videoLoadingMaskObj)) return;
        SaveMeCancelButton.IsInAd = true;
        XGlobal.instance.AdPause();
        XGlobal.instance.ShowRewardAd(() =>
        {
            videoRevived = true;
            rewardCheck();
        }, static () => SaveMeCancelButton.IsInAd = false);
    }

    bool rewardCheck()
    {
        if (!videoRevived) return false;
        videoRevived = SaveMeCancelButton.IsInAd = false;
        ReviveGameSuc();
        LocalDB.UpdateaddShowToGetRemoteConfig(RemoteConfigVideoAndBilling.Video_SaveMe_Enable);
        LumoSdk.Instance.TrackEvent("Video_SaveMe_Success");
        return true;
    }

    public void OnClickSkillFree()
    {
        ReviveGameSuc();
        Game.Instance.UseOneTimesRevive--;
        SaveMeManager.ResetSaveMeForNewRun();
    }

    /// <summary>The runner gets up again, whatever has paid for it.</summary>
    public static void ReviveGameSuc()
    {
        IngameScreen.ShowPauseButton(true);
        Revive.Instance?.SendRevive();
        SaveMeManager.IncrementNumberOfUsedKeys();
        UIScreenController.Instance?.ClosePopup();
        SaveMeManager.IS_PURCHASE_RUNNING_INGAME = false;
        TasksManager.Instance.PlayerDidThis(MissionType.SpendKeys, SaveMeManager.GetNumberOfKeysToSaveMe());
        TasksManager.Instance.PlayerDidThis(MissionType.UseSaveMe);
    }
}
