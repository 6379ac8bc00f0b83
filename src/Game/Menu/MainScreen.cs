namespace LarderLane;

/// <summary>
/// The main menu, from which every run starts and to which every run returns: the chosen character and his street lie behind it. Showing
/// it brings everything up to date that may have changed elsewhere. Its cities, lessons, buttons and dots stand in files of their own.
/// </summary>
public sealed partial class MainScreen : UIBaseScreen, ISole<MainScreen>, MsgMediator
{
    const float ReachOfTaps = 300, BarHeight = 70, BarHidden = -1000, SecondsToFirstSave = 30;

    public static MainScreen? instance => ISole<MainScreen>.Instance;
    public static float playerStayTime;
    public static bool firstFullAd20sShown;

    /// <summary>Only for players who have finished the lessons.</summary>
    public List<SceneObject> gameobjectsToTween = [];
    public StateAnimator? MainBtn_Animator, MainBtnaGroup_Animator, frontui_Ani;
    public string HashState_FrontUI_Open = "Open";

    /// <summary>Behind the open list of features.</summary>
    public Image? GroundLBG;
    public Image? boxBtnMask;
    public SceneObject? CardBoxBtn, SuperSaleBtn, buildHandTip;

    /// <summary>Taps on the scenery count. The tip layer switches this.</summary>
    public bool isFocus = true;

    bool firstEnter = true, _hadFocus;

    static MainButtomButtonCtrl? Bar => MainButtomButtonCtrl.instance;

    protected override void Awake()
    {
        MsgFacade.registorMediator(this);
        UIScreenController.OnApplicationResumed += LookAgain;
        RewardAdStateManager.instance?.checkNetworkAndRewardAdState(true);         // from now on it tells when the network comes or goes
        foreach (var thing in gameobjectsToTween) thing.SetActive(false);
        nextScene = Object.FindDeep("next");
        lastScene = Object.FindDeep("last");
    }

    protected override void OnEnable()
    {
        foreach (var thing in gameobjectsToTween) thing.SetActive(PlayerInfo.Instance.tutorialCompleted);
    }

    protected override void OnDestroy()
    {
        MsgFacade.removeMediator(this);
        UIScreenController.OnApplicationResumed -= LookAgain;
    }

    // ---- coming and going

    public override void Show()
    {
        RefreshTryBtn();
        Bar?.OnClickButtonByIndexNow(MainButtomButtonCtrl.Menu);
        AdvanceFunnel();
        MainBtnaGroup_Animator?.Object.SetActive(Opens.Features);
        MainBtn_Animator?.Object.SetActive(Opens.Features);
        CheckStartScreenUnlock();
        if (GlobalInit.Instance is { IsNetGood: false } start && GlobalInit.firstShowNoNewWork)
        {
            GlobalInit.firstShowNoNewWork = false;
            start.ShowNoNetWorkGetPopup();
        }
        LumoSdk.Instance.CloseBanner();
        OnceShowRatedailysubsribe = true;
        StartScenesCtl.Instance.ResetScene();
        freshChangeSceneBtn();
        ShowBar();
        WelcomeOldPlayer();
        Game.Instance?.SetMaincharacterRootShow(true);
        InitBannerUI();
        GroundLBG?.Object.SetActive(false);

        base.Show();

        if (string.IsNullOrEmpty(UIScreenController.Instance?.GetCurrentPopupName())) isFocus = true;
        ShowRewardFromFriend();
        ForceCharIDLE();
        ShowBuildHand();
        RefreshMainScreenToturailStep(true);
        XGlobal.instance.CheckMissionProgress();
        ShowAllRedPoint();
        Time.Scale = 1;
        if (PlayerInfo.Instance.tutorialCompleted) NoteFirstSteps();
        AskServices();
        CheckTrackPoint();
        PlayerInfo.Instance.SaveSoon();
        CardBoxBtn?.SetActive(Opens.Boxes);
        SuperSaleBtn?.SetActive(true);
        if (Time.RealNow > SecondsToFirstSave) GameCloudDataManager.Instance.SendLocalGameData(false);
        if (DataFiles.IsLocked) TipManager.ShowTip(TipMode.SaveLocked);
        CheckfirstLoginfbreward();
        CheckDinnerMissionStatus();
        if (Campaigns.AreOver) Campaigns.Ask();
        LocalDB.CheckPlayerLevelUnlock();
        bool hasNews = !string.IsNullOrEmpty(UIScreenController.Instance?.GetCurrentPopupName());
        if (Opens.Everything && !hasNews) LocalDB.CheckPlayerVIPUnlock();
        RefreshTryBtn();
        RewardManager.OpenChests();
        OpenSymbolCardPopUp.GoOn();
        if (Opens.Everything && Game.HeldBags.Any()) StartRoutine(OpenHeldBags());
        AfterRun.Open();
        if (forceToNewScreen) ClearStage();             // much of this has shown buttons again
    }

    /// <summary>Nothing lies over the menu.</summary>
    public static bool IsOpen => instance is { hasFocus: true, forceToNewScreen: false, GroundLBG.Object.Active: false }
        && TipManager.instance is { Front: null, TutorialTip.Object.Active: false };

    /// <summary>A game has ended in front of bags that were bought or won. They come after all other news.</summary>
    static IEnumerator OpenHeldBags()
    {
        const float secondsOfCalm = 1;
        for (float calm = 0; calm < secondsOfCalm; calm = IsOpen ? calm + Time.UnscaledDelta : 0) yield return null;
        Game.OpenHeldBags();
    }

    public override void GainFocus()
    {
        base.GainFocus();
        isFocus = true;
        LumoSdk.Instance.CloseBanner();
        ForceCharIDLE();
        RefreshTryBtn();
        RefreshMainScreenToturailStep(false);
        XGlobal.instance.CheckMissionProgress();
        ShowAllRedPoint();
        SuperSaleBtn?.SetActive(true);
        ShowRewardFromFriend();
        LevelTipHideShowBanner();
    }

    public override void LooseFocus()
    {
        base.LooseFocus();
        CloseShowToturialTip();
        HideBubble();
        XGlobal.instance.ShowBanner(false);
        isFocus = false;
    }

    public override void Hide()
    {
        XAudioPlayer.Instance.StopMainScreenAnimationSound();
        base.Hide();
        CloseShowToturialTip();
        HideBubble();
        XGlobal.instance.ShowBanner(false);
        MainBtn_Animator_state = false;                 // the list always comes back closed
    }

    /// <summary>Nothing lies over the menu any more: the player wants to leave the game, or only the list of features.</summary>
    public override void OnBack()
    {
        if (MainBtn_Animator_state) OnMainBtn_show(true);
        else if (Opens.Everything) LumoSdk.Instance.OnExit();
    }

    public void LevelTipHideShowBanner() => LocalDB.IsShowBannerInMain("A");

    // ---- parts of showing

    /// <summary>Counts how far new players get.</summary>
    static void AdvanceFunnel()
    {
        var player = PlayerInfo.Instance;
        LocalDB.AdvanceFunnel(3, 5, 6);
        if (player.tutorialCompleted) LocalDB.AdvanceFunnel(7, 9, 10);
        LocalDB.AdvanceFunnel(13, 14, 15);
        if (Opens.Boxes) LocalDB.AdvanceFunnel(16, 18, 19);
        LocalDB.AdvanceFunnel(23, 28, 29);
        LocalDB.AdvanceFunnel(32, 36, 37);
        if (TutorialStep.Free.IsNow) CountOnce("ToStep_3_TecEnd");
    }

    static void CountOnce(string name)
    {
        if (LocalDB.Once(name)) Count(name);
    }

    static void Count(string name) => NexoCloud.Instance.Statistics(name);

    /// <summary>The run has put the bar away.</summary>
    static void ShowBar()
    {
        if (Bar is not { } bar) return;
        if (!bar.Object.Active)
        {
            bar.Object.Active = true;
            bar.InitButtomButton();
        }
        PlaceBar(PlayerInfo.Instance.tutorialCompleted);
    }

    static void PlaceBar(bool shown)
    {
        if (Bar is { } bar) bar.Object.LocalPosition = new(0, shown ? BarHeight : BarHidden, 0);
    }

    static void WelcomeOldPlayer()
    {
        if (LocalDB.Once("OlderPlayerUpdate_2021_4") && Opens.Everything) TipManager.ShowTip(TipMode.OlderNewVersionReward, 0, 0);
    }

    void InitBannerUI()
    {
        const float secondsToOpen = 0.04f;
        XGlobal.instance.ShowBanner(false);
        DelayInvoke.delayDo(() => frontui_Ani?.Play(HashState_FrontUI_Open, 0), secondsToOpen, true);
        SetBubbleBox();
    }

    static void ForceCharIDLE()
    {
        XAudioPlayer.Instance.StopMainScreenAnimationSound();
        Game.Instance?.curMainPlayer?.forceIDLEAnimation();
    }

    static void NoteFirstSteps()
    {
        var player = PlayerInfo.Instance;
        player.lastShowWatchVideoPopupDate = Time.UtcDate;
        player.hasShownTask1Popup = player.hasShownPlayerMenuPopup = true;
        player.shouldShowTask1Popup = player.shouldShowPlayerMenuPopup = false;
        AudioPlayer.Instance?.PlayMusic("Start_station_bg", 0);
    }

    static void AskServices()
    {
        LocalDB.RequestTimeServer(0);
        if (XGlobal.instance.myselfPlayer is not { uid: not "" }) XGlobal.instance.LoginVornCloud();
        XGlobal.instance.UpdateRemoteConfig();
        XGlobal.instance.CheckAdTag();
    }

    void CheckTrackPoint()
    {
        if (!firstEnter) return;
        firstEnter = false;
        LumoSdk.Instance.TrackEvent("AppStartEach", null);
        if (LocalDB.IsDailyStartTracked()) return;
        LocalDB.UpdateDailyStartTracked(true);
        LumoSdk.Instance.TrackEvent("AppStartDaily", null);
    }

    static void CheckfirstLoginfbreward()
    {
        if (!LoadScene.firstfbloginreward && !LocalDB.isFBUser) return;
        LoadScene.firstfbloginreward = false;
        FBLigionRewardTip.Offer();
    }

    // ---- taps on the street

    protected override void Update()
    {
        // a finger that has just closed something in front does not mean the street behind it
        if (isFocus && _hadFocus && !forceToNewScreen && Input.Touches is [{ Phase: TouchPhase.Began }, ..]) CheckModelClick();
        _hadFocus = isFocus;
        UpdateBubble();
    }

    void CheckModelClick()
    {
        if (Hit(UIScreenController.Instance?.screenCamera) == "RewardsBubble" || IsOnWidget()) return;
        switch (Hit(Camera.Main))
        {
            case Character.BodyName when Opens.Everything:
                ShowBar();                              // it is away in front of a locked city
                Bar?.OnClickButtonByIndex(MainButtomButtonCtrl.Characters);
                break;
            case "ClickIntoMapScreenCollider" when PlayerInfo.Instance.tutorialCompleted && StartScenesCtl.GetCurLevelLock() && Bar is { } bar:
                bar.isModelClickToMap = true;
                bar.OnClickButtonByIndex(MainButtomButtonCtrl.Map);
                break;
        }
    }

    /// <summary>A finger on a button means the button, not what stands behind it.</summary>
    static bool IsOnWidget() =>
        World.Current.Interface.TopmostAt(UIScreenController.Instance!.screenCamera!.ScreenToWorld(new(Input.PointerPosition, 0))) != null;

    static string? Hit(Camera? camera)
    {
        if (camera == null) return null;
        var (from, way) = camera.PointerRay(Input.PointerPosition);
        return Physics.Raycast(from, way, ReachOfTaps, out var hit, triggersToo: true) ? hit.Collider.Object.Name : null;
    }
}
