namespace LarderLane;

// Hands that show new players the way, and the daily gift that opens by itself.
public sealed partial class MainScreen
{
    const float SecondsToHints = 0.5f, SecondsToHand = 0.1f, SecondsOfBuildHand = 5;

    /// <summary>The daily gift may still open during this showing.</summary>
    public bool OnceShowRatedailysubsribe = true;
    public bool needHideToturialTip;

    Routine? showToturialTipCor;
    bool IsTriggerFireBaseStartToturail, IsTriggerFireBaseEndToturail;

    public void RefreshMainScreenToturailStep(bool isShow)
    {
        ShowCampaigns();
        Bar?.RefreshToturailStep();
        TrackOnce(TutorialStep.Free, "tutorial_complete", ref IsTriggerFireBaseEndToturail);
        TrackOnce(TutorialStep.FirstRun, "tutorial_begin", ref IsTriggerFireBaseStartToturail);
        freshSign();
        needHideToturialTip = false;
        StartRoutine(DelayInvoke.start(() =>
        {
            OnDailyRewardAuto();
            ShowToturialTip();
        }, SecondsToHints));
    }

    static void TrackOnce(TutorialStep step, string name, ref bool isDone)
    {
        if (!isDone && step.IsNow) LumoSdk.Instance.TrackEvent(name, null);
        isDone |= step.IsNow;
    }

    void freshSign()
    {
        foreach (string path in (ReadOnlySpan<string>)["Top/Mid/Right/GroundR", "Top/Mid/Left/GroundL/SignInBtn",
            "Top/Mid/Left/GroundL/TaskBtn", "Top/Mid/Left/GroundL/MailBtn", "Boost/ScoreWheelBtn"])
            Object.Find(path)?.SetActive(Opens.Everything && !forceToNewScreen);
        boxBtnMask?.Object.SetActive(TutorialStep.Now is TutorialStep.Boxes or TutorialStep.OpenBox);
    }

    // ---- the hand

    public void ShowToturialTip()
    {
        StopShowToturialTipCor();
        showToturialTipCor = DelayInvoke.delayDo(DelayShowToturialTip, SecondsToHand);
    }

    public void StopShowToturialTipCor() => showToturialTipCor?.Stop();

    public void DelayShowToturialTip()
    {
        levelHelper?.UpdateState(Vector3.One, false, 0);
        if (!needHideToturialTip) GuidedPath.PointIn(Object);
    }

    public void CloseShowToturialTip()
    {
        needHideToturialTip = true;
        StopShowToturialTipCor();
        if (GuidedPath.TargetIn(Object) != null) GuidedPath.StopPointing();
    }

    /// <summary>After the first runs a hand points at the city, when something can be built there.</summary>
    void ShowBuildHand()
    {
        const string shown = "ShowBuildHandTip";
        bool due = GameOverScreen.results >= 2 && CheckDinnerMission1CanCook() && !PlayerPrefsSelfSelf.HasKey(shown);
        buildHandTip?.SetActive(due);
        if (!due) return;
        StartScenesCtl.Instance.OnHandShow(true);
        PlayerPrefsSelfSelf.SetInt(shown, 1);
        DelayInvoke.delayDo(() =>
        {
            buildHandTip?.SetActive(false);
            StartScenesCtl.Instance?.OnHandShow(false);
        }, SecondsOfBuildHand, true);
    }

    // ---- the daily gift, at most once a process

    void OnDailyRewardAuto()
    {
        string popup = UIScreenController.Instance?.GetCurrentPopupName() ?? "";
        if (popup is nameof(UITypeName.ActivityPopUp) or nameof(UITypeName.CharacterTipPopup) || forceToNewScreen || !OnceShowRatedailysubsribe)
            return;
        if (!IsCanAutoPushDaily(popup) || popup == nameof(UITypeName.LikeUsPopup)) return;
        XGlobal.AllowPushDailyReward = false;
        if (LocalDB.getAppStartServiceTime) UIScreenController.Instance?.PushPopup(nameof(UITypeName.DailyRewardsPopup));
        OnceShowRatedailysubsribe = false;
    }

    static bool IsCanAutoPushDaily(string popup) =>
        LocalDB.CanDailyLoading && !DailyLandingPopup.isInFly && popup != nameof(UITypeName.SpecialFridayOfferPopup) && Opens.DailyGift
            && !LocalDB.TodayIsRewarded() && XGlobal.AllowPushDailyReward;
}
