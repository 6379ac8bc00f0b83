namespace LarderLane;

/// <summary>What is shown during a run. It also drives the score, which moves only while this screen does.</summary>
public sealed partial class IngameScreen : UIBaseScreen, ISole<IngameScreen>
{
    const int ScoreDigits = 6;

    public static IngameScreen? instance => ISole<IngameScreen>.Instance;

    public SceneObject panel = null!, pauseButton = null!;
    public Text scoreLabel = null!, scoreMultiplierLabel = null!, coinLabel = null!;
    public Text? coinMultiplierLabel;
    public QuilloHighScoreHandler highScoreHandler = null!;
    public GestureLesson lesson = null!;
    public HelmetButtonHelp helmetButton = null!;
    public Transform Topui = null!, TopuiparentBanner = null!, TopuiparentNormal = null!;
    bool hasSetNotch;

    public bool start;
    int score = -1;

    /// <summary>The counter of the campaign's collection, and which one it is.</summary>
    public SceneObject? collectionReward;
    public Image? collectionIcon;
    public Text? collectionNum;
    public int curCollectionId = -1;

    public StateAnimator? GetBOX;
    public InterfaceParticles? GetBOXpS;

    static GameStats gameStats => GameStats.Instance;
    static Game? game => Game.Instance;
    static PlayerInfo playerinfo => PlayerInfo.Instance;
    static TasksManager taskman => TasksManager.Instance;

    protected override void OnEnable() => highScoreHandler.Hide();

    public override void Init()
    {
        if (hasInit) return;                            // what follows listens for good
        base.Init();
        resetMultiplierLabel();
        scoreLabel.SetNumber(gameStats.score, digits: ScoreDigits);
        playerinfo.onScoreMultiplierChanged += resetMultiplierLabel;
        gameStats.OnCoinsChanged += OnCoinsChanged;
        if (game != null) game.OnGameStarted += OnGameStarted;
    }

    // ---- coming and going

    public override void Show()
    {
        base.Show();
        if (!initPower)
        {
            BeginHeadStarts();
            helmetButton.Init();
        }
        InitTopUI();
        OnCoinsChanged();
        highScoreHandler.InitShow();
        coinMultiplierLabel?.Object.SetActive(false);
        if (game == null) GlobalInit.LogError("You must be running the wrong scene");
        else
        {
            // the tip before a sprint has paused the run, too
            if (game.isPaused && UIScreenController.Instance is { GameIsFocused: true } screens && !screens.HasPopupName(nameof(UITypeName.SprintTip)))
            {
                ResumeGame(true);
                game.character.sameLaneTimeStamp = Time.Now;
            }
            taskman.inRun = true;
            SetPauseButtonVisibility(true);
        }
        OnPickCollection();
        ShowCollection();
    }

    public override void GainFocus()
    {
        base.GainFocus();
        highScoreHandler.Hide();
        InitTopUI();
    }

    public override void LooseFocus()
    {
        base.LooseFocus();
        resetMultiplierLabel();
        if (game is { isDead: true }) HideHeadStarts();
    }

    public override void Hide()
    {
        base.Hide();
        resetMultiplierLabel();
        highScoreHandler.Hide();
        lesson.Hide();
    }

    /// <summary>A banner or a notch needs its room.</summary>
    void InitTopUI()
    {
        if (XGlobal.curDeviceType == DeviceType.iPhoneX) Topui.Object.SetParent(TopuiparentBanner.Object, false);
        else
        {
            Topui.Object.SetParent(TopuiparentNormal.Object, false);
            if (!hasSetNotch && LumoSdk.Instance.HasNotch())
                ((RectTransform)Transform).OffsetMax -= new Vector2(0, LumoSdk.Instance.GetNotchHeight());
            hasSetNotch = true;
        }
        Topui.LocalPosition = Vector3.Zero;
    }

    // ---- pause

    public override void OnBack() => OnPause();

    public void OnPause()
    {
        if (game is { isDead: false }) UIScreenController.Instance?.PushPopup(nameof(UITypeName.PausePopup));
    }

    public void ResumeGame(bool resume) => game?.TriggerPause(!resume);

    /// <summary>After a revive the world gathers speed again, as after a pause.</summary>
    public void CountDown()
    {
        ResumeGame(false);
        ResumeGame(true);
    }

    public void SetPauseButtonVisibility(bool isActive) => pauseButton.Active = isActive;

    /// <summary>The same from outside, where the screen may not exist.</summary>
    public static void ShowPauseButton(bool shown)
    {
        if (UIScreenController.Instance?.GetScreenFromCache(nameof(UITypeName.IngameUI)) is IngameScreen screen)
            screen.SetPauseButtonVisibility(shown);
        else GlobalInit.LogError("IngameScreen == NULL");
    }

    // ---- score and coins

    protected override void Update()
    {
        if (!start || Time.Frame % 2 == 0) return;
        FlashMultiplier();
        ShowDoubles();
        gameStats.CalculateScore();
        int seen = gameStats.score + (game?.MetersOnWall ?? 0) * playerinfo.scoreMultiplier;
        if (seen != score) DrawScore(seen);
    }

    /// <summary>What counts twice beats like a heart.</summary>
    void ShowDoubles()
    {
        float beat = 1.15f + 0.1f * MathF.Sin(Time.Now * 9);
        scoreMultiplierLabel.Transform.LocalScale = new(playerinfo.doubleScore ? beat : 1);
        if (coinMultiplierLabel == null) return;
        coinMultiplierLabel.Object.Active = playerinfo.hasDoubleCoins;
        coinMultiplierLabel.Transform.LocalScale = new(beat);
    }

    void DrawScore(int seen)
    {
        score = seen;
        scoreLabel.SetNumber(score, digits: ScoreDigits);
        if (TrackController.Instance.IsRunningOnTutorialTrack) return;
        highScoreHandler.Object.Active = true;
        highScoreHandler.UpdateScore(score);
    }

    void OnGameStarted()
    {
        start = true;
        helmetButton.Show();
        if (!TrackController.Instance.IsRunningOnTutorialTrack) highScoreHandler.GameStartShow();
        if (game is { isReadyForSlideinPowerups: true }) SlideinPowerupHelper.instance?.ShowPowerups();
    }

    void OnCoinsChanged() => coinLabel.SetNumber(gameStats.coins);

    // ---- what is picked up

    public void OnPickBox()
    {
        GetBOX?.Play("Base Layer.InGameFly");
        GetBOXpS?.Play();
    }

    public void OnPickCollection() => collectionNum?.SetNumber(game?.onceRunGetCollection ?? 0);

    void ShowCollection()
    {
        curCollectionId = Campaigns.Event?.cgId ?? -1;
        collectionReward?.SetActive(curCollectionId >= 0 && Opens.Events);
        if (curCollectionId >= 0 && collectionIcon != null) collectionIcon.Sprite = CollectionKind.All[curCollectionId].Icon;
    }
}
