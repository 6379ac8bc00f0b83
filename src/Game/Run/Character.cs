namespace LarderLane;

/// <summary>
/// The runner: three lanes, a jump, a roll. The current <see cref="CharacterState"/> moves him; what he touches is sorted in
/// <c>Character.Contacts.cs</c>, and what he does is told to others by the events in <c>Character.Events.cs</c>.
/// </summary>
public sealed partial class Character : Component
{
    const float SettleDown = 5;

    static readonly Scoped<Character?> instance = new();

    /// <summary>None outside the run scene.</summary>
    public static Character Instance
    {
        get
        {
            if (instance.Value != null || !World.Exists || World.Current.IsQuitting) return instance.Value!;
            instance.Value = World.Current.Find<Character>(true);
            GlobalInit.LogError("::::::::WARNING:Character::::::::");
            return instance.Value!;
        }
    }

    // ---- the run's cast

    public Game game = null!;
    public TrackController trackController = null!;
    public Running running = null!;
    public CharacterCamera characterCamera = null!;
    public CharacterModel characterModel = null!;

    /// <summary>The part of the model that leans in a lane change.</summary>
    public Transform characterRoot = null!;
    public Helmet helmet = null!;
    public SuperShoes superShoes = null!;
    public Boss? boss;
    public Revive? revive;
    public PickupParticles? CharacterPickupParticleSystem;

    // ---- body

    public MotionController characterController = null!;
    public CapsuleCollider characterCollider = null!, jetpakFallCollider = null!;
    public OnTriggerObject characterColliderTrigger = null!, jetpakFallColliderTrigger = null!;

    /// <summary>Wide trigger relays around the runner, switched on by the coin magnet.</summary>
    public OnTriggerObject? coinMagnetCollider, coinMagnetLongCollider;
    public ParticleSystem? helmetCrashParticleSystem;
    public SceneObject? SpacePlane;

    /// <summary>Where a burst coin bag starts, and the places to which its coins fly.</summary>
    public Transform? bagCoinParent;
    public List<Transform> bagCoinMovePos = [];

    /// <summary>The body is small while anyone holds this.</summary>
    public readonly VariableBool squeezeCollider = new();

    Vector3 characterControllerCenter, characterColliderCenter;
    float characterControllerHeight, characterColliderHeight;

    protected override void Awake() => instance.Value = this;

    protected override void OnDestroy()
    {
        if (instance.Value == this) instance.Value = null;
    }

    public void Initialize()
    {
        game = Game.Instance;
        game.IsInGame.OnChange += DelegateIsInGame;
        squeezeCollider.OnChange += DelegateSqueeze;
        trackController = TrackController.Instance;
        characterController = Game.Charactercontroller;
        running = Running.Instance;
        revive = LarderLane.Revive.Instance;
        if (revive != null) revive.OnRevive += HandleRevive;
        CharacterRendering.Instance.Initialize();
        characterRoot = characterModel.Transform;
        superShoes = SuperShoes.Instance;
        helmet = Helmet.Instance;
        helmet.OnJumpFromWater += OnJumpFromWater;
        characterCamera = CharacterCamera.Instance;
        boss = Boss.Instance;
        CharacterPickupParticleSystem = GetInChildren<PickupParticles>();

        characterColliderTrigger = characterCollider.Get<OnTriggerObject>()!;
        characterColliderTrigger.OnEnter += OnCharacterColliderEnter;
        characterColliderTrigger.OnExit += OnCharacterColliderExit;
        characterControllerCenter = characterController.Center;
        characterControllerHeight = characterController.Height;
        characterColliderCenter = characterCollider.Center;
        characterColliderHeight = characterCollider.Height;
        jetpakFallColliderTrigger = jetpakFallCollider.Get<OnTriggerObject>()!;
        jetpakFallColliderTrigger.OnEnter += OnJetpakFallColliderEnter;
        jetpakFallColliderTrigger.OnExit += OnJetpakFallColliderExit;
        OnLanding += TasksManager.Instance.OnChangeIsCharacterOnGround;
    }

    /// <summary>Back to the start of the track, for a new run.</summary>
    public void Restart()
    {
        StandInLane(initialTrackIndex);
        z = 0;
        retTrackmovement();
        squeezeCollider.Clear();
        characterController.Move(new(0, -SettleDown, 0));
        verticalSpeed = lastGroundedY = 0;
        superShoesJump = null;
        inAirJump = isJumping = isJumpingWithSuperShoes = isRolling = isOnGetCardBaging = false;
        jumpHeight = jumpHeightNormal;
        StartStumble(true);
        startedJumpFromGround = false;
        sameLaneTimeStamp = Time.Now;
        ForgetZones();
        Flypack.Instance.IsInLanding = false;
        nextTimeCanBackRun = Time.Now + backRunStartTime;
        characterModel.characterAnimation?.Object.Find("food")?.SetActive(false);
    }

    void DelegateIsInGame(bool isInGame)
    {
        if (isInGame) return;
        StopAllRoutines();
        characterController.Enabled = true;
        stopColliding = false;
    }

    /// <summary>Rolling, the runner is four units high and passes under the bars.</summary>
    void DelegateSqueeze(bool squeezed)
    {
        characterController.Height = squeezed ? 4 : characterControllerHeight;
        characterController.Center = squeezed ? new(0, 2, characterControllerCenter.Z) : characterControllerCenter;
        characterCollider.Height = squeezed ? 4 : characterColliderHeight;
        characterCollider.Center = squeezed ? new(0, 4, characterColliderCenter.Z) : characterColliderCenter;
    }

    public void ResetPickupEffects()
    {
        CharacterPickupParticleSystem?.ResetCoinEFX();
        DisableJetpakFall();
    }

    public void DisableJetpakFall() => jetpakFallCollider.Enabled = false;

    public bool IsRunningOnGround() => running.currentRunPosition == RunPositions.ground;

    public bool isStairing => running.inStair;
    public bool IsAboveGround => Transform.Position.Y > 20;
    public bool IsOnGetCardBaging { get => isOnGetCardBaging; set => isOnGetCardBaging = value; }
}
