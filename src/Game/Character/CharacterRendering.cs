namespace LarderLane;

/// <summary>
/// Shows what the runner does. Runner, power-ups and special ways of running tell it what happens; it answers with clips, effects and
/// voices whose names it draws from the sets of the character, at the very moment in which it needs them. The answers to the runner are
/// in <c>CharacterRendering.Runner.cs</c>, those to all others in <c>CharacterRendering.Modes.cs</c>.
/// </summary>
public sealed partial class CharacterRendering : Component, ISole<CharacterRendering>
{
    /// <summary>None outside the run scene.</summary>
    public static CharacterRendering Instance => RunCast.Of<CharacterRendering>();

    /// <summary>The last jump that anybody drew: the same one twice running looks dull.</summary>
    public static int OldJumpId = -1;

    // ---- set by the scene

    /// <summary>Paths of the templates of the figure and its effects.</summary>
    public string characterModelPrefab = "", characterRenderingEffectsPrefab = "";
    public Curve jetpackParticleOffsetCurve = Curve.Linear();
    public HelmetRendering? defaultHelmetRendering;
    public HelmetRendering.AnimationList defaultHelmetAnimationList = new();

    // ---- what the shown character lends

    public ClipPlayer characterAnimation = null!;
    public ChangeCharModel? changeCharModel;
    public Animations animations = new();
    public AudioSouceNames souceNames = new();

    // ---- the run's cast

    public Character character => Character.Instance;
    public CharacterCamera characterCamera => CharacterCamera.Instance;
    public MotionController characterController => Game.Charactercontroller;
    public CharacterModel characterModel = null!;
    public CharacterRenderingEffects characterRenderingEffects = null!;
    public Game game => Game.Instance;
    public Helmet helmet => Helmet.Instance;
    public Raft raft => Raft.Instance;
    public SuperShoes superShoes => SuperShoes.Instance;
    public MineCar mineCar => MineCar.Instance;
    public Flypack flypack => Flypack.Instance;
    public SpeedUp speedup => SpeedUp.Instance;
    public SpringJump springJump => SpringJump.Instance;
    public BoundJump boundJump => BoundJump.Instance;
    public MineBoundJump mineBoundJump => MineBoundJump.Instance;
    public WallWalking wallWalking => WallWalking.Instance;
    public CurvedRunway curvedRunway => CurvedRunway.Instance;
    public SharkRun sharkRun => SharkRun.Instance;
    public Revive revive => Revive.Instance;

    // ---- what is worn and ridden repeats the runner's moves on a player of its own

    public SceneObject? currentHelmet;
    public ClipPlayer? helmetAnimation, raftAnimation;
    public HelmetRendering? helmetRendering;
    public RaftRendering? raftRendering;

    /// <summary>The clips that helmets and rafts have brought along.</summary>
    public readonly HashSet<Clip> addedAnimClipsNames = [];

    // ---- what goes on

    public string jumpAnimation = "", hangtimeAnimation = "";
    public bool isRolling;
    public Routine? onRollPlayAnimCoroutine;
    public ClipState? caught;

    /// <summary>The lanes in which a water board carries the runner, from left to right.</summary>
    public readonly bool[] waterBoards = new bool[3];
    public bool isOnWaterBoard;
    public Vector3 effectInitRot, effectInitScale = Vector3.One;

    public delegate void CharacterModelInitializedDelegate(SceneObject? helmetRoot);
    public event CharacterModelInitializedDelegate? CharacterModelInitialized;

    public CharacterModel CharacterModel => characterModel;

    protected override void Awake()
    {
        InitializeCharacterModel();
    }

    protected override void Start() => CharacterModelInitialized?.Invoke(characterModel.BoneHelmet?.Object);

    public void InitializeCharacterModel()
    {
        characterModel = Resources.Instantiate(characterModelPrefab, Object)!.Get<CharacterModel>()!;
        characterModel.Object.LocalPosition = Vector3.Zero;
        characterAnimation = characterModel.characterAnimation!;
        if (Get<Character>() is { } runner) runner.characterModel = characterModel;
        characterModel.Dress();                         // the street is seen before the game is ready to choose the runner
    }

    /// <summary>Once for each run scene, when everybody is there.</summary>
    public void Initialize()
    {
        characterModel.ChangeCharacterOfPlayByPlayerInfo();
        ForgetWaterBoards();
        InitializeCharacterRenderingEffects();
        Subscribe();
    }

    void InitializeCharacterRenderingEffects()
    {
        characterRenderingEffects = Resources.Instantiate(characterRenderingEffectsPrefab)!.Get<CharacterRenderingEffects>()!;
        characterRenderingEffects.Initialize(characterModel);
    }

    /// <summary>They stay for the life of the scene. Several may answer one moment, so their order counts.</summary>
    void Subscribe()
    {
        character.OnChangeTrack += OnChangeTrack;
        character.OnStumble += OnStumble;
        character.OnTutorialMoveBackToCheckPoint += OnTutorialMoveBackToCheckPoint;
        character.OnTutorialStartFromCheckPoint += OnTutorialStartFromCheckPoint;
        character.OnHitByTrain += OnHitByTrain;
        character.OnFallIntoWater += OnFallIntoWater;
        character.OnJump += OnJump;
        character.OnJumpIfHitByTrain += OnJump;
        character.OnRoll += OnRoll;
        character.OnLanding += OnLanding;
        character.OnHangtime += OnHangtime;
        character.OnBackRun += OnBackRun;
        character.OnSpeedUpEndlessStart += OnSpeedupEndlessStart;
        character.OnMineCarSpeedUpEndlessStart += OnMineCarSpeedupEndlessStart;
        character.OnSpeedUpEndlessEnd += OnSpeedupEndlessEnd;
        character.OnSpeedUpEndlessStartStop += OnSpeedupEndlessStartStop;
        character.OnFallingStart += OnFallingStart;
        character.OnFallingEnd += OnFallingEnd;
        character.OnFallingTunnelStart += OnFallingTunnelStart;
        character.OnFallingTunnelEnd += OnFallingTunnelEnd;
        character.OnFallingStumble += OnFallingStumble;
        character.OnFallingRunStateEnd += OnFallingStateEnd;
        character.OnHitByFire += OnHitByFire;
        character.IsGrounded.OnChange += OnChangeIsGrounded;
        character.OnHandleWaterBoard += OnHandleWaterBoard;
        WaterBoard.GetOnWaterBoard += OnGetOnWaterBoard;
        WaterBoard.GetOffWaterBoard += OnGetOffWaterBoard;

        speedup.OnStart += OnSpeedupStart;
        speedup.OnStop += OnSpeedupStop;
        game.IsInGame.OnChange += IsInGame_OnChange;
        game.OnStageMenuSequence += OnStageMenuSequence;
        game.OnIntroRun += OnIntroRun;
        game.OnTurboHeadstartInput += HandleOnTurboHeadstart;
        game.OnGameStarted += OnGameStart;

        helmet.OnSwitchToHelmet += OnSwitchToHelmet;
        helmet.OnEndHelmet += OnSwitchToRunning;
        helmet.OnJump += OnJump;
        helmet.OnRun += OnRun;
        raft.OnSwitchToRoft += OnSwitchToRaft;
        raft._OnEndRaft += OnEndRaft;
        mineCar.OnMineCarStart += OnMineCarStart;
        mineCar.OnMineCarStop += OnMineCarStop;
        mineBoundJump.OnMineBoundStart += OnMineBoundStart;
        mineBoundJump.OnMineBoundStop += OnMineBoundStop;

        flypack.OnStart += OnSwitchToFlypack;
        flypack.OnStop += FlypackOnStop;
        flypack.OnFlyAheadStart += SpringJumpOnFlyAheadStart;
        flypack.OnFlyAheadUpdate += FlypackOnFlyAheadUpdate;
        flypack.OnFlyAheadEnd += FlypackOnFlyAheadEnd;
        flypack.OnFlyEndToLanding += FlypackOnFlyEndtoLanding;
        flypack.OnStartFlyDown += OnStartFlyDown;
        flypack.OnHidTurboHeadstartButtons += OnHidTurboHeadstartButtons;
        superShoes.OnSwitchToSuperShoes += OnSwitchToSuperShoes;
        superShoes.SuperShoesOnStop += SuperShoesOnStop;
        springJump.OnStart += SpringJumpOnStart;
        springJump.OnHangtime += SpringJumpOnHangtime;
        springJump.OnStop += SpringJumpOnStop;
        wallWalking.OnJumpAheadStart += WallWalkingOnJumpAheadStart;
        wallWalking.OnJumpAheadEnd += WallWalkingOnJumpAheadEnd;
        wallWalking.OnLeaveWall += OnLeaveWallRun;
        boundJump.OnStart += OnSwitchToMineBoundJump;                   // without a stick
        boundJump.OnStop += SpringJumpOnStop;

        curvedRunway.OnCurvedRunwayStart += CurvedRunwayStart;
        curvedRunway.OnCurvedRunwayStop += CurvedRunwayStop;
        curvedRunway.OnCurvedRunwayJump += CurvedRunwayJump;
        curvedRunway.OnCurvedRunwayHangTime += CurvedRunwayHangTime;
        curvedRunway.OnCurvedRunwayFly += CurvedRunwayFly;
        curvedRunway.OnCurvedRunwayLanding += CurvedRunwayLanding;
        curvedRunway.OnCurvedRunwayFlyToHang += CurvedRunwayFlyToHang;
        curvedRunway.OnCurvedRunwayRoll += CurvedRunwayRoll;
        curvedRunway.OnCurvedRunwayRollToRun += CurvedRunwayRollToRun;
        curvedRunway.OnCurvedRunwaySprint += CurvedRunwaySprint;
        sharkRun.OnSharkRunStart += OnSwitchToSharkRun;
        sharkRun.OnSharkExit += OnSwitchSharkExit;
        sharkRun.OnSharkStartExit += OnSwitchSharkStartExit;
        sharkRun.OnSharkRunStop += OnSwitchSharkRunStop;
        revive.OnRevive += OnRevive;
        revive.OnSwitchToRunning += OnSwitchToRunning;
    }

    public void ChangeCharacterType(ClipPlayer player, Animations clips, AudioSouceNames voices, ChangeCharModel switcher) =>
        (characterAnimation, animations, souceNames, changeCharModel) = (player, clips, voices, switcher);

    // ---- playing

    void Play(string clip)
    {
        if (clip != "") characterAnimation.Play(clip);
    }

    void Fade(string clip, float seconds = UsualFade)
    {
        if (clip != "") characterAnimation.CrossFade(clip, seconds);
    }

    /// <summary>Another way of running. Who rolls stays small until he is through: a bar may be above him.</summary>
    void Settle(string clip, float seconds = UsualFade)
    {
        if (!character.isRolling && !IsCarried) Fade(clip, seconds);
    }

    /// <summary>What he was to go on with may have ended meanwhile.</summary>
    void GoOnWith(string run)
    {
        if (!animations.RUN.Contains(run)) OnRun();
    }

    void Queue(string clip, float seconds)
    {
        if (clip != "") characterAnimation.CrossFadeQueued(clip, seconds);
    }

    /// <summary>Draws a run and lets it play at a speed; a run that is queued later keeps it.</summary>
    string RunAt(float speed)
    {
        string run = animations.Run;
        SetSpeed(run, speed);
        return run;
    }

    void SetSpeed(string clip, float speed)
    {
        if (characterAnimation[clip] is { } state) state.Speed = speed;
    }

    public float LengthOf(string clip) => characterAnimation[clip]?.Length ?? 0;

    static void Say(string? voice) => AudioPlayer.Instance?.PlayCharModelSound(voice, true);

    public string GetHelmetAnimationName(string clip) => NameOn(helmetAnimation, clip);
    public string GetRaftAnimationName(string clip) => NameOn(raftAnimation, clip);

    /// <summary>With both, each has a default of its own.</summary>
    string NameOn(ClipPlayer? player, string clip) =>
        player?.HasClip(clip) == true ? clip : player?.DefaultClip?.Name ?? animations.DEFAULT_ANIMATION ?? "";

    /// <summary>The player of the raft or else of the helmet; only while it is in use, where that is asked for.</summary>
    ClipPlayer? Companion(bool inUse)
    {
        if (raftAnimation != null && (!inUse || raft.IsActive)) return raftAnimation;
        return helmetAnimation != null && (!inUse || helmet.IsActive) ? helmetAnimation : null;
    }

    void Mirror(string clip, float seconds, bool inUse = false) => FadeOn(Companion(inUse), clip, seconds);
    void MirrorQueued(string clip, float seconds, bool inUse = false) => QueueOn(Companion(inUse), clip, seconds);

    void FadeOn(ClipPlayer? player, string clip, float seconds)
    {
        if (NameOn(player, clip) is not "" and var name) player?.CrossFade(name, seconds);
    }

    void QueueOn(ClipPlayer? player, string clip, float seconds)
    {
        if (NameOn(player, clip) is not "" and var name) player?.CrossFadeQueued(name, seconds);
    }

    // ---- back to running

    /// <summary>Plain running, in super shoes, or on a water board.</summary>
    public void OnSwitchToRunning()
    {
        TakeUsualClips();
        if (currentHelmet != null && !helmet.IsActive) ToggleCustomHelmet(null);
    }

    /// <summary>Flights, leaps and the tow show him in ways of their own, whatever he gets or loses meanwhile.</summary>
    bool IsCarried => flypack.isActive || springJump.isActive || boundJump.isActive || mineBoundJump.isActive || sharkRun.isActive || sharkRun.exitToCity;

    /// <summary>Those of running, or of the cart in which he sits.</summary>
    void TakeUsualClips()
    {
        if (IsCarried) return;
        if (mineCar.InMinCar) OnSwitchMineCarRun();
        else changeCharModel?.OnSwitchToRunning(superShoes.IsActive ? 1 : isOnWaterBoard ? 2 : 0);
        if (raft.IsActive) raftRendering?.Initialize(characterAnimation, raftAnimation, addedAnimClipsNames);
    }

    void OnSwitchToSuperShoes()
    {
        if (helmetRendering == null) OnSwitchToRunning();
    }

    void OnSwitchToHelmet(SceneObject? model)
    {
        const float toRun = 0.2f;
        ToggleCustomHelmet(model);
        character.isOnGetCardBaging = false;                        // he needs his hands
        string getOn = animations.GetOn;
        if (!mineCar.InMinCar) Settle(getOn, 0.1f);
        FadeOn(helmetAnimation, getOn, 0.1f);
        hangtimeAnimation = animations.Hangtime;
        if (character.isFalling || character.isJumping)
        {
            Settle(hangtimeAnimation, toRun);
            QueueOn(helmetAnimation, hangtimeAnimation, toRun);
        }
        else
        {
            string run = animations.Run;
            Queue(run, toRun);
            QueueOn(helmetAnimation, run, toRun);
        }
    }

    void ToggleCustomHelmet(SceneObject? model)
    {
        if (currentHelmet != null && currentHelmet != model) currentHelmet.Destroy();
        currentHelmet = model;
        if (model == null)
        {
            helmetAnimation = null;
            helmetRendering = null;
            return;
        }
        TakeUsualClips();
        characterModel.currentHelmet?.SetActive(true);
        helmetAnimation = model.GetInChildren<ClipPlayer>();
        helmetRendering = model.Get<HelmetRendering>() ?? defaultHelmetRendering;
        helmetRendering?.Initialize(characterAnimation, helmetAnimation, defaultHelmetAnimationList, addedAnimClipsNames);
    }

    void ForgetWaterBoards()
    {
        Array.Clear(waterBoards);
        isOnWaterBoard = false;
    }

    // ---- effects and shadow

    public void PlayMagnetEffect(bool IsActive) => characterRenderingEffects?.PlayMagnetEffect(IsActive);
    public void PlayMineMagnetEffect(bool IsActive) => characterRenderingEffects?.PlayMineMagnetEffect(IsActive);
    public void PlayFlyBoomEffect(bool IsActive) => characterRenderingEffects?.PlayFlyBoomEffect(IsActive);
    public void PlayZhaoHuoEffect(bool IsActive) => characterRenderingEffects?.PlayZhaoHuoEffect(IsActive);
    public void PlayXiaHuaEffect(bool IsActive) => characterRenderingEffects?.PlayXiaHuaEffect(IsActive);

    /// <summary>Stars above a dizzy head; some skins are never dizzy.</summary>
    public void PlayXuanYunEffect(bool IsActive)
    {
        if (!PlayerInfo.Instance.IsNeverDizzy) characterRenderingEffects?.PlayXuanYunEffect(IsActive);
    }

    public void SetMagnetPos(Transform? at) => characterRenderingEffects.SetMagnetPos(at);
    public void SetMineMagnetPos(Transform? at) => characterRenderingEffects.SetMineMagnetPos(at);
    public void SetXuanYunPos(Transform? at) => characterRenderingEffects.SetXuanYunPos(at);
    public void SetXiaHuaPos(Transform? at) => characterRenderingEffects.SetXiaHuaPos(at);
    public void SetFlyBoomPos(Transform at) => characterRenderingEffects.SetFlyBoomPos(at);
    public void SetZhaoHuoPos(Transform? at) => characterRenderingEffects.SetFirePos(at);

    public void ActivateSnow(bool on)
    {
        if (on) characterRenderingEffects.ActivateSnow();
        else characterRenderingEffects.DeactivateSnow();
    }

    public void CtlCharacterShadow(bool close) => characterModel.shadow?.Object.SetActive(close);

    public void SetCharacterShadowSize(float x, float y, float z)
    {
        if (characterModel.shadow is { } shadow) shadow.Object.LocalScale = new(x, y, z);
    }

    public void SetCharacterShadowRotation(Quaternion to)
    {
        const float speed = 3;
        if (characterModel.shadow is { } shadow)
            shadow.Transform.Rotation = Quaternion.Slerp(shadow.Transform.Rotation, to, Maths.Clamp01(Time.Delta * speed));
    }

    public void ResetCharacterShadowRotation()
    {
        if (characterModel.shadow is { } shadow) shadow.Transform.Rotation = Quaternion.Identity;
    }

    public void SetCharLocalPosition(float x, float y, float z) => Object.LocalPosition = new(x, y, z);

    public void StopSpeedUpEffectWhenDie()
    {
        characterCamera.speedUpEndlessParticle?.Object.SetActive(false);
        characterRenderingEffects.SetSpeedupEndlessDeactive();
    }

    public void OnSpeedupEndlessCurvedRunStart() => characterRenderingEffects.SetSpeedupEndlessActive();
}
