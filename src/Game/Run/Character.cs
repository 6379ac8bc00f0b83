namespace LarderLane;

/// <summary>
/// The runner: three lanes, a jump, a roll. The current <see cref="CharacterState"/> moves him; what he touches is sorted in
/// <c>Character.Contacts.cs</c>, and what he does is told to others by the events in <c>Character.Events.cs</c>.
/// </summary>
public sealed partial class Character : Component, ISole<Character>
{
    const float SettleDown = 5;

    /// <summary>None outside the run scene.</summary>
    public static Character Instance => RunCast.Of<Character>();

    // ---- the run's cast

    public Game game => Game.Instance;
    public TrackController trackController => TrackController.Instance;
    public Running running => Running.Instance;
    public CharacterCamera characterCamera => CharacterCamera.Instance;
    public CharacterModel characterModel = null!;

    /// <summary>The part of the model that leans in a lane change.</summary>
    public Transform characterRoot => characterModel.Transform;
    public Helmet helmet => Helmet.Instance;
    public SuperShoes superShoes => SuperShoes.Instance;
    public Boss? boss => Boss.Instance;
    public Revive? revive => LarderLane.Revive.Instance;
    public PickupParticles? CharacterPickupParticleSystem;

    // ---- body

    public MotionController characterController => Game.Charactercontroller;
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

    public void Initialize()
    {
        game.IsInGame.OnChange += DelegateIsInGame;
        squeezeCollider.OnChange += DelegateSqueeze;
        if (revive != null) revive.OnRevive += HandleRevive;
        CharacterRendering.Instance.Initialize();
        helmet.OnJumpFromWater += OnJumpFromWater;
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

    /// <summary>Somebody else moves him now: no jump, no dizziness and no further lane change waits for him.</summary>
    public void StandStill()
    {
        if (isStumbling) StopStumble();
        trackMovementNext = 0;
        verticalSpeed = 0;
        superShoesJump = null;
        inAirJump = false;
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
