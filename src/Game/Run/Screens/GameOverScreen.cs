namespace LarderLane;

/// <summary>
/// The result of a run. It counts up points and coins and pays the coins once: as they are, or more after a video. The counting and the
/// paying are in files of their own.
/// </summary>
public sealed partial class GameOverScreen : UIBaseScreen, ISole<GameOverScreen>, MsgMediator
{
    const int HighestBooster = 150;
    const float SecondsToModel = 1, SecondsToSave = 2;

    public static GameOverScreen? instance => ISole<GameOverScreen>.Instance;

    public Text scoreLabel = null!, scoreBoosterTxt = null!, collectedCoinLabel = null!, claimBtnCion = null!, doubleClaimBtnCion = null!;

    /// <summary>The best of the week that an ordinary run has not reached.</summary>
    public LanguageLocal? weekBest;

    /// <summary>It lies in the layer of popups, above the character.</summary>
    public RectTransform panelRTrans = null!;
    public StateAnimator startShowAnimator = null!;

    /// <summary>Who jumps for joy does so behind the player's money.</summary>
    public CameraView figure = null!;
    public SceneObject ClaimBtn = null!, DoubleBtn = null!, AgainBtn = null!, add500Coin = null!, x2Coin = null!, source = null!, highScoreTip = null!,
        normalScoreTip = null!, videoLoadingMaskObj = null!, tutorialMask = null!, LotteryBtn = null!, bestEver = null!;
    public Button claimBtn = null!, doubleBtn = null!;

    ScoreCounterSoundPlayer? scoreCounterSoundPlayer;
    int requestMailCount = 1;
    bool hasSetNotch;
    static readonly Vector3 no_bannerTop = new(0, -65, 0);

    static void Track(string name, int number = 0) => NexoCloud.Instance.Statistics(name, number);

    protected override void Awake()
    {
        MsgFacade.registorMediator(this);
        figure.Camera = UIModelController.Instance?.screenModels;
    }

    protected override void OnDestroy() => MsgFacade.removeMediator(this);

    protected override void OnEnable()
    {
        doubleBtn.Interactable = false;
        SettingsPopup.IsInGameOver = true;
        FreshCoin();
    }

    protected override void OnDisable()
    {
        LumoSdk.Instance.CloseNativeAd("loading");
        SettingsPopup.IsInGameOver = false;
    }

    public override void Init()
    {
        if (hasInit) return;
        base.Init();
        scoreCounterSoundPlayer = Get<ScoreCounterSoundPlayer>();
        panelRTrans.Object.SetParent(UIScreenController.Instance!.popupAnchor!, false);
        panelRTrans.AnchoredPosition = Vector2.Zero;
        panelRTrans.Object.LocalScale = Vector3.One;
        panelRTrans.Object.Active = startShowAnimator.Enabled = false;
    }

    // ---- coming and going

    public override void Show()
    {
        if (TutorialStep.Now >= TutorialStep.Rated) results.Value++;
        if (TutorialStep.Now < TutorialStep.Building && LocalDB.Once("ToStep_2_1stEnd")) Track("ToStep_2_1stEnd");
        CoinPool.Instance?.OpencloseUpdate(false);
        AdvanceFunnel(7, 7, 8, 9, 16, 17);
        base.Show();
        if (requestMailCount++ % 2 == 0) XGlobal.instance.RequestMailData();
        TrackController.Instance.FoceToExitGoFast();
        OpenStartInitBtn();
        OfferLottery();
        if (UISliderInController.Instance is { } banners) banners.Stop = true;

        var game = Game.Instance;
        scoreBoosterTxt.SetNumber(Math.Clamp(XGlobal.playerScoreBooster + game.scoreLotteryAdd, 1, HighestBooster), "x");
        SubmitScore(GameStats.Instance.score + GameStats.CoinToScoreConversion(GameStats.Instance.coins));
        panelRTrans.Object.Active = false;
        panelRTrans.Object.SetFirst();
        StartRoutine(ShowCharacter());
        AudioPlayer.Instance?.StopCurrentMusic();
        ShowHeadflyVideo();
        LocalDB.SaveMissionProgressData();
        DelayInvoke.delayDo(static () => GameCloudDataManager.Instance.SendLocalGameData(false), SecondsToSave);
        InitBannerUI();
        game.SetMaincharacterRootShow(false);
    }

    /// <summary>Moves on the count of how far new players get.</summary>
    static void AdvanceFunnel(int from, int to, int next, int laterFrom, int laterTo, int laterNext)
    {
        LocalDB.AdvanceFunnel(from, to, next);
        if (Opens.Boxes) LocalDB.AdvanceFunnel(laterFrom, laterTo, laterNext);
    }

    static IEnumerator ShowCharacter()
    {
        yield return Wait.Seconds(SecondsToModel);
        UIModelController.Instance?.ActivateGameOverModel();
        XGlobal.instance.CheckMissionProgress();
    }

    public void InitBannerUI()
    {
        XGlobal.instance.ShowBanner(false);
        if (levelHelper?.Object.Parent?.Parent is { } bar) bar.LocalPosition = no_bannerTop - new Vector3(0, Widgets.TopBarPlace, 0);
        if (!hasSetNotch && LumoSdk.Instance.HasNotch()) ((RectTransform)Transform).OffsetMax -= new Vector2(0, LumoSdk.Instance.GetNotchHeight());
        hasSetNotch = true;
    }

    public override void GainFocus()
    {
        base.GainFocus();
        XGlobal.instance.ShowBanner(false);
        OfferLottery();
        RefreshMainScreenToturailStep();
    }

    public override void LooseFocus()
    {
        base.LooseFocus();
        GuidedPath.StopPointing();
        LumoSdk.Instance.CloseNativeAd("loading");
    }

    public override void Hide()
    {
        XGlobal.instance.ShowBanner(false);
        base.Hide();
        coinClaimed = true;
        GuidedPath.StopPointing();
        if (UISliderInController.Instance is { } banners) banners.Stop = false;
        panelRTrans.Object.Show(false);
        UIModelController.Instance?.ClearModels();
    }

    public override void SetRootScale(Vector3 scale) => Object.LocalScale = panelRTrans.Object.LocalScale = scale;

    // ---- the first result of all

    public void handleMsg(MsgType type, object? body, Action? first, Action? second)
    {
        if (type == MsgType.GameDataDownloadSuccess && isActive) RefreshMainScreenToturailStep();
    }

    /// <summary>Points a new player to the claim button, as soon as he has seen what he claims.</summary>
    public void RefreshMainScreenToturailStep()
    {
        tutorialMask.Active = isCounted && !coinClaimed && collectedCoinsTo > 0 && GuidedPath.TargetIn(panelRTrans.Object) != null;
        if (tutorialMask.Active) GuidedPath.PointIn(panelRTrans.Object);
    }

    // ---- the week's best

    void SubmitScore(int final)
    {
        XGlobal.instance.GetWeekStart_SetRankTag();
        var player = PlayerInfo.Instance;
        int best = player.WeekhighestScore;
        bool isBest = final > best;
        bestEver.Active = final <= player.highestScore;             // or it would tell what the points are about to
        var praise = highScoreTip.GetInChildren<LanguageLocal>()!;
        praise.ReplaceText(praise.languageKey = final > player.highestScore && player.highestScore > 0 ? "Result_Record" : "Result_Best", "");
        player.WeekhighestScore = player.highestScore = final;     // whatever the service says, or whether it says anything
        player.SaveSoon();
        if (isBest)
        {
            TasksManager.Instance.PlayerDidThis(MissionType.BeatOwnHighscore);
            XGlobal.instance.myselfPlayer?.SubUserRunInfo(null, (int)Game.gameRunningSeconds, GameStats.Instance.coins,
                XGlobal.instance.GetPlayerCurLevel(), Game.gamereviveTimes, Game.gameHeadflyType, Game.gamedoubleCoinTimes, Game.gamedoubleScoreTimes);
        }
        // each time, since an earlier record may not have reached the service
        string week = XGlobal.instance.GetWeekDate();
        BestRuns.Submit(XGlobal.XReadOnly.VIP_GLOBAL_RANK_TAG, week, player.WeekhighestScore, null);
        BestRuns.Submit(XGlobal.XReadOnly.NORMAL_GLOBAL_RANK_TAG, week, player.WeekhighestScore, answer =>
        {
            if (!isBest) return;
            if (!XGlobal.newHighScore) XGlobal.formerHighScore = best;
            XGlobal.newHighScore = true;
            GlobalInit.Log("Submit Normal Global High Score back data: " + answer);
        });
        highScoreTip.Active = isBest;
        normalScoreTip.Active = !isBest;
        weekBest?.Object.SetActive(!isBest && best > 0);
        weekBest?.ReplaceText("Result_Week", Text.Write(player.WeekhighestScore));
    }
}
