namespace LarderLane;

/// <summary>
/// The run controller. It owns the current way of moving (<see cref="CharacterState"/>), the speed that grows during a run, pause
/// and time scale, and steps everything of the run at the end of a frame, in one fixed order.
/// </summary>
public sealed partial class Game : Component, ISole<Game>
{
    const float SecondsToSettle = 0.5f, SecondsToMenu = 0.2f;

    /// <summary>None outside the run scene.</summary>
    public static Game Instance => RunCast.Of<Game>();

    // ---- set by the scene

    public SpeedInfo speed = new();
    public City? intoCity;
    public SceneObject? FarBgModel;
    public TopMenuAnimations topMenu = null!;
    public MainButtomButtonCtrl? buttonCtrl;
    public FollowZ followZ = null!;
    public IdelLoopRandomAnimation? curMainPlayer;

    // ---- the run's cast

    public Character character => Character.Instance;
    public CharacterRendering characterRendering => CharacterRendering.Instance;
    public ClipPlayer? characterAnimation => characterRendering?.characterAnimation;
    public CharacterCamera characterCamera => CharacterCamera.Instance;
    public Transform characterCameraTransform => characterCamera.Transform;
    public TrackController trackController => TrackController.Instance;
    public GameStats stats => GameStats.Instance;
    public Boss? boss => Boss.Instance;
    public readonly CharacterAttachmentCollection attachment = new();
    public Raft raft => Raft.Instance;

    public Running running => Running.Instance;
    public Die die => Die.Instance;
    public CurvedRunway curvedRunway => CurvedRunway.Instance;
    public FallingRun fallingRun => FallingRun.Instance;
    public Flypack flypack => Flypack.Instance;
    public SharkRun sharkRun => SharkRun.Instance;
    public SpringJump springJump => SpringJump.Instance;
    public BoundJump boundJump => BoundJump.Instance;
    public MineBoundJump mineBoundJump => MineBoundJump.Instance;
    public PufferFishHit pufferFishHit => PufferFishHit.Instance;
    public SpeedUp speedup => SpeedUp.Instance;
    public Swing swing => Swing.Instance;
    public TraversingCity traversingCity => TraversingCity.Instance;
    public WallWalking wallWalking => WallWalking.Instance;

    // ---- state and speed

    public CharacterState? characterState;
    public IEnumerator? currentThread;

    /// <summary>The speed of this moment of the run; zones and modes may move the runner at another <see cref="currentSpeed"/>.</summary>
    public float currentLevelSpeed = 30;
    public float currentSpeed;

    /// <summary>The times from which the speed ramp and the run's duration count.</summary>
    public float internalStartTime, startTime;
    public float distancePerMeter = 8;

    /// <summary>The speed inside the mine's one-way corridor.</summary>
    public float MineEnterSpeed = 160;
    public bool mineOneWay;

    public bool IsStartChangeSpeed, IsEndChangeSpeed;
    public float StartChangeLevelSpeed, StartChangeTime, EndChangeLevelSpeed, EndChangeTime;
    public SpeedChangeConfig? speedConfig;

    public bool paused;

    /// <summary>How much of the time scale comes back in a real second.</summary>
    public float resumeSpeed = 0.2f;

    public readonly Variable<bool> IsInGame = new(false), IsInTopMenu = new(false);
    public bool awakeDone, firstStart, isReadyForSlideinPowerups, isDead, isInFalling;

    // ---- the city

    public bool forceChangeScreenBg;
    public CityTransitionType curTransType = CityTransitionType.Boss_Enter, preTransType = CityTransitionType.Boss_Enter;
    public readonly List<string> cityOnceShowName = [];
    public int BossTransSubSceneOrder;
    int curOrder = -1;

    // ---- this run

    public int onceRunGetCollection, OnceRunMeterNum, UseOneTimesRevive, showNum;
    public CharacterTraitSkillUpgradeInfo? selectRunCharacterTriatSkill;
    public bool gameOverDoubleCardShow;
    public float inCityTime;

    // ---- notes that other parts keep here

    public bool InStartGameTime, IsoutBoss = true, IsJump2, isUnlockToLevelInfo, isMainScreenPushShop, isGameOverToMain,
        firstToMain, ClickBuySubscribe;
    public int OncePlayNum, scoreLotteryAdd;
    public float startCameraAniSpeed = 2, showSuperOfferTime = -300, MainBuubleClickTime = -60, VisitorStartGameTime, YoungStartGameTime;

    // ---- what the run tells others

    public event Action? OnIntroRun, OnGameStarted, OnGameEnded, OnStageMenuSequence, OnMenuScreenShown;
    public event Action<GameStats>? OnGameOver;
    public event Action<bool>? OnPauseChange;
    public event Action? OnTurboHeadstartInput { add { } remove { } }       // nothing raises it

    // ---- questions

    public bool IsInRunningMode => characterState != null && characterState == running;
    public bool IsInFlypackMode => characterState != null && characterState == flypack;
    public bool IsInSpringJumpMode => characterState != null && characterState == springJump;
    public bool IsInBoundJumpMode => characterState != null && characterState == boundJump;
    public bool IsInSlingMode => false;
    public bool isPaused => paused;
    public bool HasSuperShoes => attachment.IsActive(attachment.SuperShoes);
    public float NormalizedGameSpeed => currentSpeed / speed.min;
    public float DefaultSpeedForAnimation => 1;

    public Character Character => character;
    public Flypack Jetpack => flypack;
    public FallingRun Fallingrun => fallingRun;
    public Swing Swing => swing;
    public Raft Raft => raft;
    public CharacterAttachmentCollection Attachment => attachment;
    public SpringJump SpringJump => springJump;
    public Running Running => running;
    public CurvedRunway CurvedRunway => curvedRunway;

    public float timeScale { get => Time.Scale; set => Time.Scale = value > 0.8f ? 1 : value; }

    /// <summary>Seconds since the run's intro began, without the time in which the speed stood still.</summary>
    public float GetDuration() => Time.Now - startTime;

    /// <summary>The runner moves before everything that follows him.</summary>
    protected override int Order => -100;

    // ---- life

    protected override void Awake()
    {
        buttonCtrl ??= MainButtomButtonCtrl.instance;
        buttonCtrl?.Object.SetActive(false);
    }

    protected override void Start()
    {
        StartRoutine(StartInit());
        firstToMain = false;
        Drawing.SetGlobal("clipRange", new Vector4(0, 8000, 0, 0));
        Drawing.SetGlobal("mapHideType", 0);
        if (intoCity != null) Drawing.SetGlobal("_Distort", intoCity.distort);
    }

    IEnumerator StartInit()
    {
        yield return Wait.Seconds(SecondsToSettle);
        forceChangeScreenBg = false;
        character.Initialize();
        LocalDB.UpdateCharacterUnlockedState(0, true);
        character.OnStumble += OnStumble;
        character.OnCriticalHit += OnCriticalHit;
        currentLevelSpeed = Speed(0, speed);
        awakeDone = firstStart = true;
        DelayInvoke.delayDo(() =>
        {
            if (FarBgModel == null && UIEffectsManage.Instance?.SceneBg is { } background) FarBgModel = World.Current.Instantiate(background);
            StartRoutine(TopMenu());
        }, SecondsToMenu, false);
        XGlobal.EFXLoaded = true;
    }

    protected override void OnDisable()
    {
        ResetTest(true);
        PlayerInfo.Instance.SaveIfDirty();
    }

    // ---- the end of every frame, in the menu too

    protected override void LateUpdate()
    {
        FollowCitySky();
        RecoverTimeScale();
        RaiseLevelSpeed();
        StepState();
        if (goingBackToCheckpoint && characterState == null) characterCamera.FollowBody();
        if (!paused && characterState != null) attachment.Update();
        GameStats.Instance.UpdatePowerupTimes(Time.Delta);
        gameRunningSeconds += Time.Delta;
    }

    void RecoverTimeScale()
    {
        if (Time.Scale >= 0.9f || paused) return;
        timeScale = IsInGame.Value ? Time.Scale + Time.UnscaledDelta * resumeSpeed : 1;
    }

    void RaiseLevelSpeed()
    {
        if (SaveMeManager.IS_PURCHASE_RUNNING_INGAME || trackController is { IsRunningOnTutorialTrack: true })
        {
            startTime += Time.Delta;
            internalStartTime += Time.Delta;
        }
        else currentLevelSpeed = Speed(Time.Now - internalStartTime, speed);
    }

    void StepState()
    {
        if (currentThread == null) return;
        try
        {
            var (stepped, z) = (currentThread, character.Transform.Position.Z);
            stepped.MoveNext();
            // a ride that is over hands the runner on without having moved him: he would stand still for a frame
            if (currentThread != stepped && character.Transform.Position.Z == z) currentThread?.MoveNext();
            character.SettleModel();
        }
        catch (Exception exception)
        {
            // a routine that threw can't go on; the state begins anew, or the runner would stand still for ever
            World.Current.Report(exception, characterState);
            if (characterState != null) currentThread = characterState.Begin();
        }
    }

    // ---- state, speed, pause

    /// <summary>The only way to another state. The last call in a frame wins; the old state's routine is dropped where it stands.</summary>
    public void ChangeState(CharacterState? state)
    {
        if (characterState != state) characterState?.TakenOver();
        characterState = state;
        currentThread = state?.Begin();
    }

    public float Speed(float t, SpeedInfo info) =>
        t < info.rampUpDuration ? info.min + (info.max - info.min) * t / info.rampUpDuration : info.max;

    /// <summary>Moves the speed ramp on by some seconds.</summary>
    public void ChangeCurrentSpeed(float timeOffset) => internalStartTime -= timeOffset;

    public void UpdateMeters() => stats.meters = MetersHere;
    float MetersHere => MathF.Ceiling(character.Transform.Position.Z / distancePerMeter + stats.curveTotalRunMeters);

    /// <summary>A run along a wall counts when it is over; the score that is shown doesn't wait for that.</summary>
    public int MetersOnWall => wallWalking.isActive ? (int)(MetersHere - stats.meters) : 0;

    /// <summary>Counts metres that the runner's place along the track does not show.</summary>
    public void UpdateCurvedWayMeters(float curvedMeters)
    {
        stats.meters += curvedMeters;
        stats.curveTotalRunMeters += curvedMeters;
    }

    public void LayTrackChunks()
    {
        float z = character.Transform.Position.Z;
        trackController.ChangeBackgroundMusic(z);
        trackController.LayTrackPieces(z);
    }

    /// <summary>For the app going to the background and coming back; the time scale returns by itself.</summary>
    public void Pause(bool active)
    {
        Log.Error(active ? "Pause true" : "Pause false");
        paused = active;
        if (active) Time.Scale = 0;
    }

    public void TriggerPause(bool pauseGame)
    {
        if (InTutorialPause) return;
        paused = pauseGame;
        if (pauseGame) Time.Scale = 0;
        else if (characterState == null) Time.Scale = 1;
        OnPauseChange?.Invoke(paused);
    }

    public void GameStart() => OnGameStarted?.Invoke();

    public void StopAllAttachment()
    {
        attachment.Stop();
        attachment.Update();
    }

    public void ResetEnemy() { }
    public void UM_OnRunDuration() { }

    public void PickCollection(int collectionId)
    {
        LocalDB.AddToStock(LocalDB.CollectionItems[collectionId], 1);
        onceRunGetCollection++;
    }

    /// <summary>Draws an index by weight; the last one when rounding leaves none.</summary>
    public int Choose(float[] probs)
    {
        float sum = 0;
        foreach (float prob in probs) sum += prob;
        float s = sum * Rng.Value;
        for (int i = 0; i < probs.Length; i++)
        {
            if (s < probs[i]) return i;
            s -= probs[i];
        }
        return probs.Length - 1;
    }
}
