namespace LarderLane;

/// <summary>
/// The runner: three lanes, a jump, a roll. The current <see cref="CharacterState"/> moves him; what he touches is sorted in
/// <c>Character.Contacts.cs</c>, and what he does is told to others by the events in <c>Character.Events.cs</c>.
/// </summary>
public sealed partial class Character : LaneRunner, ISole<Character>
{
    /// <summary>None outside the run scene.</summary>
    public static Character Instance => RunCast.Of<Character>();

    /// <summary>The object with his body. Everything that waits for him on the track looks for it.</summary>
    public const string BodyName = "ColliderPlayerCharacter";

    /// <summary>Whether he has been touched himself, and not his magnet, or the rival.</summary>
    public static bool IsBody(Collider other) => other is { Tag: Tags.Player, Name: BodyName };

    /// <summary>The same for gates of whole streets, which count for who is just taking off, too: nothing else touches him then.</summary>
    public static bool IsBodyOrFlight(Collider other) => IsBody(other) || other == Instance.jetpakFallCollider;

    // ---- the run's cast

    public TrackController trackController => TrackController.Instance;
    public Running running => Running.Instance;
    public CharacterCamera characterCamera => CharacterCamera.Instance;
    public Helmet helmet => Helmet.Instance;
    public SuperShoes superShoes => SuperShoes.Instance;
    public Boss? boss => Boss.Instance;
    public Revive? revive => LarderLane.Revive.Instance;
    public PickupParticles? CharacterPickupParticleSystem;

    // ---- body

    public CapsuleCollider jetpakFallCollider = null!;
    public OnTriggerObject jetpakFallColliderTrigger = null!;

    /// <summary>Wide trigger relays around the runner, switched on by the coin magnet.</summary>
    public OnTriggerObject? coinMagnetCollider, coinMagnetLongCollider;
    public ParticleSystem? helmetCrashParticleSystem;
    public SceneObject? SpacePlane;

    /// <summary>Where a burst coin bag starts, and the places to which its coins fly.</summary>
    public Transform? bagCoinParent;
    public List<Transform> bagCoinMovePos = [];

    public void Initialize()
    {
        TakeBody();
        if (revive != null) revive.OnRevive += HandleRevive;
        CharacterRendering.Instance.Initialize();
        helmet.OnJumpFromWater += OnJumpFromWater;
        CharacterPickupParticleSystem = GetInChildren<PickupParticles>();

        jetpakFallColliderTrigger = jetpakFallCollider.Get<OnTriggerObject>()!;
        jetpakFallColliderTrigger.OnEnter += OnJetpakFallColliderEnter;
        jetpakFallColliderTrigger.OnExit += OnJetpakFallColliderExit;
        OnLanding += TasksManager.Instance.OnChangeIsCharacterOnGround;
    }

    /// <summary>Back to the start of the track, for a new run.</summary>
    public void Restart()
    {
        StandAtStart();
        StepOntoGround();
        running.currentRunPosition = RunPositions.ground;
        superShoesJump = null;
        isJumpingWithSuperShoes = isOnGetCardBaging = false;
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
