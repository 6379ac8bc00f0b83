namespace LarderLane;

/// <summary>
/// Somebody who runs in three lanes, jumps, rolls and falls: the player's runner, or one whom nobody steers. How fast he is and what he
/// does next is decided by others.
/// </summary>
public abstract class LaneRunner : Component
{
    public delegate void OnChangeTrackDelegate(OnChangeTrackDirection direction);
    public delegate void OnLandingDelegate(Transform characterTransform);

    /// <summary>A roll that ends a flight drops him at this speed.</summary>
    const float DropFromHeight = 250;

    /// <summary>A roll's small body is lifted a little while it grows, to stay clear of the ground.</summary>
    const float LiftWhileGrowing = 2;

    const float RollingHeight = 4;
    protected const float SettleDown = 5;

    // ---- body

    public CharacterModel characterModel = null!;

    /// <summary>The part of the model that leans in a lane change.</summary>
    public Transform characterRoot => characterModel.Transform;

    public MotionController characterController => field ??= Get<MotionController>()!;
    public CapsuleCollider characterCollider = null!;
    public OnTriggerObject characterColliderTrigger = null!;

    /// <summary>The body is small while anyone holds this.</summary>
    public readonly VariableBool squeezeCollider = new();

    /// <summary>Ignore pickups and obstacles.</summary>
    public bool stopColliding;

    Vector3 characterControllerCenter, characterColliderCenter;
    float characterControllerHeight, characterColliderHeight;

    // ---- where he is

    public int initialTrackIndex = 1;

    /// <summary>The lane he is in, 0 to 2 from the left; it changes when a lane change is complete.</summary>
    public int trackIndex;

    /// <summary>The lane he is heading for, and the fraction of the way.</summary>
    public int trackIndexTarget;
    public float trackIndexPosition;

    /// <summary>-1 to the left, +1 to the right, 0 none: the change under way and the one that waits for it.</summary>
    public int trackMovement, trackMovementNext;

    /// <summary>Place across the track (lanes at 0, 20 and 40) and along it.</summary>
    public float x, z;

    /// <summary>Lean in degrees in the middle of a lane change.</summary>
    public float characterAngle = 45;
    public float characterRotation;

    // ---- what he does

    public float gravity = 200, jumpHeightNormal = 20;

    /// <summary>Falling from a ledge no faster than this, he may still jump.</summary>
    public float verticalSpeed_jumpTolerance = -30;

    /// <summary>Falling faster than this without a jump is hang time.</summary>
    public float verticalFallSpeedLimit = -1;

    public float jumpHeight, verticalSpeed, lastGroundedY;
    public readonly Variable<bool> IsGrounded = new(false);
    public bool isJumping, isFalling, isRolling;

    /// <summary>A jump asked for in the air; it happens at the touch-down.</summary>
    public bool inAirJump;

    public bool IsJumping { get => isJumping; set => isJumping = value; }
    public bool IsFalling { get => isFalling; set => isFalling = value; }
    public bool IsRolling => isRolling;

    public event OnChangeTrackDelegate? OnChangeTrack;
    public event OnLandingDelegate? OnLanding;
    public event Action? OnJump, OnRoll, OnHangtime;

    public void NotifyOnChangeTrack(OnChangeTrackDirection direction) => OnChangeTrack?.Invoke(direction);
    public void NotifyOnLanding() => OnLanding?.Invoke(Transform);
    public void NotifyOnJump() => OnJump?.Invoke();
    public void NotifyOnRoll() => OnRoll?.Invoke();
    public void NotifyOnHangtime() => OnHangtime?.Invoke();

    public Game game => Game.Instance;
    protected static Track track => TrackController.Instance.currentTrack!;

    // ---- beginnings

    /// <summary>Once, before he runs for the first time.</summary>
    protected void TakeBody()
    {
        game.IsInGame.OnChange += OnChangeIsInGame;
        squeezeCollider.OnChange += OnChangeSqueeze;
        characterColliderTrigger = characterCollider.Get<OnTriggerObject>()!;
        characterColliderTrigger.OnEnter += OnCharacterColliderEnter;
        characterColliderTrigger.OnExit += OnCharacterColliderExit;
        (characterControllerCenter, characterControllerHeight) = (characterController.Center, characterController.Height);
        (characterColliderCenter, characterColliderHeight) = (characterCollider.Center, characterCollider.Height);
    }

    protected override void OnDestroy()
    {
        if (Game.Instance is { } run) run.IsInGame.OnChange -= OnChangeIsInGame;
    }

    void OnChangeIsInGame(bool isInGame)
    {
        if (isInGame) return;
        EndLaneChange();
        characterController.Enabled = true;
        stopColliding = false;
    }

    protected void EndLaneChange()
    {
        StopAllRoutines();
        characterRotation = 0;                                  // or he would lean for ever
        characterRoot.LocalRotation = Quaternion.Identity;
    }

    /// <summary>Rolling, he passes under the bars.</summary>
    void OnChangeSqueeze(bool squeezed)
    {
        characterController.Height = squeezed ? RollingHeight : characterControllerHeight;
        characterController.Center = squeezed ? new(0, 2, characterControllerCenter.Z) : characterControllerCenter;
        characterCollider.Height = squeezed ? RollingHeight : characterColliderHeight;
        characterCollider.Center = squeezed ? new(0, 4, characterColliderCenter.Z) : characterColliderCenter;
    }

    /// <summary>Back to the start of the track.</summary>
    protected void StandAtStart()
    {
        StandInLane(initialTrackIndex);
        retTrackmovement();
        z = verticalSpeed = lastGroundedY = 0;
        squeezeCollider.Clear();
        inAirJump = isJumping = isFalling = isRolling = false;
        jumpHeight = jumpHeightNormal;
    }

    protected void StepOntoGround() => characterController.Move(new(0, -SettleDown, 0));

    public virtual void OnCharacterColliderEnter(Collider other) { }
    public virtual void OnCharacterColliderExit(Collider other) { }

    // ---- the way ahead

    /// <summary>On to a place along the track, and up or down by so much.</summary>
    protected void Advance(float toZ, float rise)
    {
        var from = Transform.Position;
        var step = track.GetPosition(x, toZ) - new Vector3(from.X, 0, from.Z);
        if (characterController.Enabled) characterController.Move(step + new Vector3(0, rise, 0));
        else Transform.Position = from + step;
        z = Transform.Position.Z;
        if (characterController.IsGrounded) lastGroundedY = from.Y;
    }

    /// <summary>How far the model is still below the place where he already is, or above it.</summary>
    protected float stillToRise;

    protected void ShowRise(float speed)
    {
        if (stillToRise == 0) return;
        stillToRise = Maths.MoveTowards(stillToRise, 0, speed * Time.Delta);
        characterRoot.LocalPosition = characterRoot.LocalPosition with { Y = -stillToRise };
    }

    // ---- falling and landing

    protected virtual float Weight => 1;
    protected virtual bool CanFall => true;

    public virtual void ApplyGravity()
    {
        if (verticalSpeed < 0 && characterController.IsGrounded) Land();
        verticalSpeed -= Time.Delta * gravity * Weight;
        if (characterController.IsGrounded || isFalling || isRolling || verticalSpeed >= verticalFallSpeedLimit || !CanFall) return;
        isFalling = true;
        NotifyOnHangtime();
        IsGrounded.Value = false;
    }

    protected virtual void Land()
    {
        verticalSpeed = 0;
        IsGrounded.Value = true;
        if (!isJumping && !isFalling) return;
        isFalling = isJumping = false;
        NotifyOnLanding();
    }

    // ---- jumping and rolling

    public float CalculateJumpVerticalSpeed() => CalculateJumpVerticalSpeed(jumpHeight);
    public float CalculateJumpVerticalSpeed(float jumpHeight) => MathF.Sqrt(2 * gravity * jumpHeight);

    /// <summary>He has just stepped off a ledge.</summary>
    protected bool IsStillInTime => !isJumping && verticalSpeed <= 0 && verticalSpeed > verticalSpeed_jumpTolerance;

    public virtual void Jump() => Jump(IsStillInTime);

    /// <param name="canJump">Even in the air.</param>
    public void Jump(bool canJump)
    {
        if (characterController.IsGrounded || canJump) TakeOff();
        else if (verticalSpeed < 0) inAirJump = true;
    }

    protected virtual void TakeOff()
    {
        isFalling = false;
        isJumping = true;
        IsGrounded.Value = false;
        NotifyOnJump();
        verticalSpeed = CalculateJumpVerticalSpeed();
    }

    public void CheckInAirJump()
    {
        if (!inAirJump || !characterController.IsGrounded) return;
        Jump();
        inAirJump = false;
    }

    protected void Duck(bool fromHeight)
    {
        squeezeCollider.Add(this);
        verticalSpeed = fromHeight ? -DropFromHeight : -CalculateJumpVerticalSpeed();
        isRolling = true;
    }

    /// <summary>Called when the roll's clip ends.</summary>
    public void EndRoll()
    {
        if (characterController.Enabled) characterController.Move(new(0, LiftWhileGrowing, 0));
        squeezeCollider.Remove(this);
        if (characterController.Enabled) characterController.Move(new(0, -LiftWhileGrowing, 0));
        isRolling = false;
    }

    // ---- changing lanes

    /// <param name="lane">There must be such a lane.</param>
    /// <param name="duration">Seconds for a whole lane.</param>
    /// <param name="leans">Into the turn.</param>
    protected IEnumerator GoToLane(int lane, float duration, bool leans)
    {
        float startPosition = trackIndexPosition, startX = x, endX = track.GetTrackX(lane);
        float lean = Math.Sign(lane - trackIndexTarget) * characterAngle, startRotation = characterRotation;
        trackIndexTarget = lane;
        return myTween.To(MathF.Abs(lane - startPosition) * duration, t =>
        {
            trackIndexPosition = Maths.Lerp(startPosition, lane, t);
            x = Maths.Lerp(startX, endX, t);
            if (!leans) return;
            characterRotation = pMath.Bell(t) * lean + Maths.Lerp(startRotation, 0, t);
            characterRoot.LocalRotation = Maths.Euler(0, characterRotation, 0);
        });
    }

    public void retTrackmovement() => trackMovement = trackMovementNext = 0;

    protected void StandInLane(int lane)
    {
        trackIndex = trackIndexTarget = lane;
        trackIndexPosition = lane;
        x = track.GetTrackX(lane);
    }
}
