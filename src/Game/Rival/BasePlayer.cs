namespace LarderLane;

/// <summary>
/// Somebody who runs in the three lanes without being steered by the player. He moves like the runner, only simpler: what he does
/// next is decided by others.
/// </summary>
public abstract class BasePlayer : Component
{
    /// <summary>A roll in the air drops him at this speed.</summary>
    const float DropFromHeight = 250;
    const float SettleDown = 5, LiftWhileGrowing = 2;

    // ---- set by the scene

    public CapsuleCollider? characterCollider;
    public OnTriggerObject? characterColliderTrigger;
    public Speed speed = null!;
    public int initialTrackIndex = 1;

    /// <summary>Lean in degrees in the middle of a lane change.</summary>
    public float characterAngle = 45;
    public float gravity = 200, jumpHeightNormal = 20;

    /// <summary>Falling no faster than this, he may still jump.</summary>
    public float verticalSpeed_jumpTolerance = -30;

    /// <summary>Falling faster than this is hang time.</summary>
    public float verticalFallSpeedLimit = -1;

    // ---- body

    public CharacterModel characterModel = null!;
    public Transform characterRoot = null!;
    public MotionController characterController = null!;

    /// <summary>The body is small while anyone holds this.</summary>
    public readonly VariableBool squeezeCollider = new();
    Vector3 characterColliderCenter, characterControllerCenter;
    float characterColliderHeight, characterControllerHeight;

    // ---- where he is and what he does

    public readonly Variable<bool> IsGrounded = new(false);
    public int trackIndex, trackIndexTarget, trackMovement, trackMovementNext;
    public float trackIndexPosition, x, z, verticalSpeed, lastGroundedY, jumpHeight, characterRotation;
    public bool inAirJump, stopColliding, isFalling, isJumping, isRolling;

    public event Action<OnChangeTrackDirection>? OnChangeTrack { add { } remove { } }       // his lean shows it already
    public event Action? OnHangtime, OnJump, OnRoll;
    public event Action<Transform>? OnLanding;

    protected Game game => Game.Instance;
    protected Track track = null!;

    public bool IsJumping { get => isJumping; set => isJumping = value; }
    public bool IsFalling { get => isFalling; set => isFalling = value; }
    public bool IsRolling => isRolling;

    /// <summary>Once; he keeps listening while he is hidden.</summary>
    protected virtual void Initialize()
    {
        characterController = Get<MotionController>()!;
        characterModel = GetInChildren<CharacterModel>()!;
        speed ??= Get<Speed>()!;
        characterRoot = characterModel.Transform;
        (characterControllerCenter, characterControllerHeight) = (characterController.Center, characterController.Height);
        if (characterCollider != null) (characterColliderCenter, characterColliderHeight) = (characterCollider.Center, characterCollider.Height);
        if (characterColliderTrigger != null)
        {
            characterColliderTrigger.OnEnter += OnCharacterColliderEnter;
            characterColliderTrigger.OnExit += OnCharacterColliderExit;
        }
        game.IsInGame.OnChange += OnChangeIsInGame;
        squeezeCollider.OnChange += OnChangeSqueeze;
        Get<RacePlayerRendering>()?.Initialize();
    }

    protected override void OnDestroy()
    {
        if (Game.Instance is { } run) run.IsInGame.OnChange -= OnChangeIsInGame;
    }

    void OnChangeIsInGame(bool isInGame)
    {
        if (isInGame) return;
        StopAllRoutines();
        characterController.Enabled = true;
        stopColliding = false;
    }

    void OnChangeSqueeze(bool squeezed)
    {
        characterController.Height = squeezed ? 4 : characterControllerHeight;
        characterController.Center = squeezed ? new(0, 2, characterControllerCenter.Z) : characterControllerCenter;
        if (characterCollider == null) return;
        characterCollider.Height = squeezed ? 4 : characterColliderHeight;
        characterCollider.Center = squeezed ? new(0, 4, characterColliderCenter.Z) : characterColliderCenter;
    }

    protected virtual void OnCharacterColliderEnter(Collider other) { }
    protected virtual void OnCharacterColliderExit(Collider other) { }

    public virtual void Restart()
    {
        StopAllRoutines();
        trackIndex = trackIndexTarget = initialTrackIndex;
        trackIndexPosition = initialTrackIndex;
        x = track.GetTrackX(initialTrackIndex);
        z = characterRotation = verticalSpeed = lastGroundedY = 0;
        trackMovement = trackMovementNext = 0;
        squeezeCollider.Clear();
        inAirJump = isJumping = isFalling = isRolling = false;
        jumpHeight = jumpHeightNormal;
        IsGrounded.Value = false;
        Transform.Position = track.GetPosition(x, 0) + Vector3.UnitY * SettleDown;
        characterController.Teleported();
        characterController.Move(new(0, -SettleDown, 0));
        speed.Intro();
    }

    // ---- the steps of a frame

    public virtual void ApplyGravity()
    {
        if (verticalSpeed < 0 && characterController.IsGrounded)
        {
            verticalSpeed = 0;
            IsGrounded.Value = true;
            if (isJumping || isFalling)
            {
                isJumping = isFalling = false;
                NotifyOnLanding();
            }
        }
        verticalSpeed -= gravity * Time.Delta;
        if (characterController.IsGrounded || isFalling || isRolling || verticalSpeed >= verticalFallSpeedLimit) return;
        isFalling = true;
        NotifyOnHangtime();
        IsGrounded.Value = false;
    }

    public void MoveForward()
    {
        var from = Transform.Position;
        var step = track.GetPosition(x, z + speed.currentSpeed * Time.Delta) - new Vector3(from.X, 0, from.Z);
        if (characterController.Enabled) characterController.Move(step + Vector3.UnitY * (verticalSpeed * Time.Delta));
        else Transform.Position = from + step;
        z = Transform.Position.Z;
        if (characterController.IsGrounded) lastGroundedY = from.Y;
    }

    public void CheckInAirJump()
    {
        if (!inAirJump || !characterController.IsGrounded) return;
        Jump();
        inAirJump = false;
    }

    // ---- jumping and rolling

    public float CalculateJumpVerticalSpeed(float jumpHeight) => MathF.Sqrt(2 * jumpHeight * gravity);

    public void Jump()
    {
        if (!isJumping && verticalSpeed <= 0) Jump(verticalSpeed > verticalSpeed_jumpTolerance);
        else Jump(false);
    }

    /// <param name="canJump">Even in the air.</param>
    public virtual void Jump(bool canJump)
    {
        if (!characterController.IsGrounded && !canJump)
        {
            if (verticalSpeed < 0) inAirJump = true;
            return;
        }
        isFalling = false;
        isJumping = true;
        IsGrounded.Value = false;
        NotifyOnJump();
        verticalSpeed = CalculateJumpVerticalSpeed(jumpHeight);
    }

    public void Roll(bool transitionFromHeight)
    {
        if (isRolling) return;
        squeezeCollider.Add(this);
        verticalSpeed = transitionFromHeight ? -DropFromHeight : -CalculateJumpVerticalSpeed(jumpHeight);
        isRolling = true;
        NotifyOnRoll();
    }

    public void EndRoll()
    {
        if (characterController.Enabled) characterController.Move(new(0, LiftWhileGrowing, 0));
        squeezeCollider.Remove(this);
        if (characterController.Enabled) characterController.Move(new(0, -LiftWhileGrowing, 0));
        isRolling = false;
    }

    // ---- changing lanes

    /// <param name="movement">-1 to the left, +1 to the right.</param>
    /// <param name="duration">Seconds for a whole lane.</param>
    public void ForceChangeTrack(int movement, float duration) => StartRoutine(ChangeTrackCoroutine(movement, duration));

    protected virtual IEnumerator ChangeTrackCoroutine(int move, float duration)
    {
        trackMovement = move;
        trackMovementNext = 0;
        int newLane = trackIndexTarget + move;
        if (newLane < 0 || newLane >= track.numberOfTracks) yield break;
        float startPosition = trackIndexPosition, startX = x, endX = track.GetTrackX(newLane), startRotation = characterRotation;
        float span = MathF.Abs(newLane - startPosition), lean = Math.Sign(newLane - trackIndexTarget) * characterAngle;
        trackIndexTarget = newLane;
        for (float f = 0; f < 1;)
        {
            f = MathF.Min(1, f + Time.Delta / (span * duration));
            trackIndexPosition = Maths.Lerp(startPosition, newLane, f);
            x = Maths.Lerp(startX, endX, f);
            characterRotation = pMath.Bell(f) * lean + Maths.Lerp(startRotation, 0, f);
            characterRoot.LocalRotation = Maths.Euler(0, characterRotation, 0);
            yield return null;
        }
        trackMovement = 0;
        trackIndex = newLane;
    }

    protected virtual bool isStairing => false;

    protected void NotifyOnHangtime() => OnHangtime?.Invoke();
    protected void NotifyOnJump() => OnJump?.Invoke();
    protected void NotifyOnRoll() => OnRoll?.Invoke();
    protected virtual void NotifyOnLanding() => OnLanding?.Invoke(Transform);
}
