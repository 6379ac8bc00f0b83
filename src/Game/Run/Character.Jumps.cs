namespace LarderLane;

/// <summary>Jumping, rolling, falling, and the way ahead.</summary>
partial class Character
{
    /// <summary>Falling from a ledge no faster than this, the runner may still jump.</summary>
    public float verticalSpeed_jumpTolerance = -30;

    /// <summary>Falling faster than this without a jump is hang time.</summary>
    public float verticalFallSpeedLimit = -1;
    const float LowestHangTime = 0.7f;

    /// <summary>A roll that ends a flight drops the runner at this speed.</summary>
    const float DropFromHeight = 250;

    /// <summary>On stairs the runner is pressed onto the steps.</summary>
    const float PressOnStairs = 100, StairGravity = 1.5f;

    /// <summary>The roll's small body is lifted a little while it grows, to stay clear of the ground.</summary>
    const float LiftWhileGrowing = 2;

    public float gravity = 200;
    public float jumpHeight, jumpHeightNormal = 20, jumpHeightSuperShoes = 40;

    /// <summary>Height of the super-shoes jump over its length.</summary>
    public Curve superSneakersJumpCurve = Curve.Ease();
    public float superShoesJumpApexRatio = 0.5f;
    public JumpCurveData? superShoesJump;

    public float verticalSpeed, lastGroundedY;
    public readonly Variable<bool> IsGrounded = new(false);
    public bool isJumping, isFalling, isRolling, isOnGetCardBaging;
    public bool isJumpingHigher, isJumpingWithSuperShoes;

    /// <summary>A jump asked for in the air; it happens at the touch-down.</summary>
    public bool inAirJump;

    /// <summary>What the jump under way has passed over, looked at every few units.</summary>
    public bool startedJumpFromGround, trainJump, smallCarJump;
    public float trainJumpSampleLength = 10, trainJumpSampleZ;

    public bool IsJumping { get => isJumping; set => isJumping = value; }
    public bool IsFalling { get => isFalling; set => isFalling = value; }
    public bool IsRolling => isRolling;
    public bool IsJumpingHigher { get => isJumpingHigher; set => isJumpingHigher = value; }
    public bool InSuperShoesJump => isJumpingHigher || superShoesJump != null || isJumpingWithSuperShoes;

    /// <summary>His place, but on the ground from which he has jumped: what the camera follows when a jump ends in a crash.</summary>
    public Vector3 Footing => Transform.Position with { Y = MathF.Min(Transform.Position.Y, lastGroundedY) };

    public float CalculateJumpVerticalSpeed() => CalculateJumpVerticalSpeed(jumpHeight);
    public float CalculateJumpVerticalSpeed(float jumpHeight) => MathF.Sqrt(2 * gravity * jumpHeight);

    /// <summary>A jump that nobody asked for.</summary>
    public void ThrowUp(float height)
    {
        (isJumping, isFalling) = (true, false);
        verticalSpeed = CalculateJumpVerticalSpeed(height);
    }

    /// <summary>How far a jump of a height carries at a speed.</summary>
    public float JumpLength(float speed, float jumpHeight) => 2 * speed * CalculateJumpVerticalSpeed(jumpHeight) / gravity;

    public void Jump()
    {
        if (isInsideUnderpass) return;
        bool stillInTime = !isJumping && verticalSpeed <= 0 && verticalSpeed > verticalSpeed_jumpTolerance && !running.transitionFromHeight;
        if (!characterController.IsGrounded && !stillInTime)
        {
            if (verticalSpeed < 0) inAirJump = true;
            return;
        }
        isFalling = false;
        isJumping = true;
        IsGrounded.Value = false;
        NotifyOnJump();
        if (isJumpingHigher) StartSuperShoesJump();
        else verticalSpeed = CalculateJumpVerticalSpeed();
        if (!IsRunningOnGround()) return;
        trainJump = smallCarJump = false;
        startedJumpFromGround = true;
        trainJumpSampleZ = z + trainJumpSampleLength;
    }

    void StartSuperShoesJump()
    {
        isJumpingWithSuperShoes = true;
        var from = Transform.Position;
        float length = JumpLength(game.currentSpeed, jumpHeightSuperShoes) * superShoesJumpApexRatio;
        superShoesJump = new(from.Z, length, from.Z + length, from.Y);
        verticalSpeed = 0;
    }

    public void CheckInAirJump()
    {
        if (!inAirJump || !characterController.IsGrounded) return;
        Jump();
        inAirJump = false;
    }

    public void Roll()
    {
        if (Flypack.Instance.IsInLanding) return;
        superShoesJump = null;
        if (!isRolling)
        {
            squeezeCollider.Add(this);
            verticalSpeed = running.transitionFromHeight ? -DropFromHeight : -CalculateJumpVerticalSpeed();
        }
        isRolling = true;
        NotifyOnRoll();
    }

    /// <summary>Called when the roll's clip ends.</summary>
    public void EndRoll()
    {
        if (characterController.Enabled) characterController.Move(new(0, LiftWhileGrowing, 0));
        squeezeCollider.Remove(this);
        if (characterController.Enabled) characterController.Move(new(0, -LiftWhileGrowing, 0));
        isRolling = false;
    }

    public void ApplyGravity()
    {
        if (verticalSpeed < 0 && characterController.IsGrounded) Land();
        else if (startedJumpFromGround && trainJumpSampleZ < z) SampleBelow();

        verticalSpeed -= Time.Delta * gravity * (running.inStair ? StairGravity : 1);
        if (characterController.IsGrounded || isFalling || isRolling || running.inStair) return;
        if (verticalSpeed >= verticalFallSpeedLimit || Transform.Position.Y <= LowestHangTime) return;
        isFalling = true;
        NotifyOnHangtime();
        IsGrounded.Value = false;
    }

    void Land()
    {
        if (startedJumpFromGround && IsRunningOnGround())
        {
            if (trainJump) NotifyOnJumpOverTrain();
            else if (smallCarJump) NotifyOnJumpOverSmallCar();
        }
        if (running.currentRunPosition != RunPositions.air) startedJumpFromGround = false;
        verticalSpeed = 0;
        IsGrounded.Value = true;
        if (!isJumping && !isFalling) return;
        isJumpingWithSuperShoes = isFalling = isJumping = false;
        NotifyOnLanding();
    }

    void SampleBelow()
    {
        switch (ColliderBelow(Transform.Position)?.Object.Tag)
        {
            case Tags.HitMovingTrain or Tags.HitTrain: trainJump = true; break;
            case Tags.HitMovingSmallCar or Tags.HitSmallCar: smallCarJump = true; break;
        }
        trainJumpSampleZ += trainJumpSampleLength;
    }

    /// <summary>What solid thing lies straight below a point; the runner's own body does not count.</summary>
    public static Collider? ColliderBelow(Vector3 from)
    {
        const float DeepestDrop = 1000;
        return Physics.Raycast(from, -Vector3.UnitY, DeepestDrop, out var hit, ~(1 << Layers.Character), false) ? hit.Collider : null;
    }

    /// <summary>For modes that don't move ahead.</summary>
    public void MoveWithGravity()
    {
        if (!characterController.Enabled) return;
        verticalSpeed = MathF.Min(0, verticalSpeed - gravity * Time.Delta);
        characterController.Move(new(0, Time.Delta * verticalSpeed, 0));
    }

    public void MoveForward()
    {
        var from = Transform.Position;
        float nextZ = z + game.currentSpeed * Time.Delta;
        var step = trackController.GetPosition(x, nextZ) - new Vector3(from.X, 0, from.Z);
        var rise = new Vector3(0, Rise(from.Y, nextZ), 0);
        if (characterController.Enabled) characterController.Move(step + rise);
        else Transform.Position = from + step;
        bool blocked = Transform.Position.Z - z < (nextZ - z) * LeastProgress;
        z = Transform.Position.Z;
        if (characterController.IsGrounded) lastGroundedY = from.Y;
        _blockedFor = blocked ? _blockedFor + Time.Delta : 0;
        if (_blockedFor > LongestBlocked) CrashWhereHeStands();
        if (_stillToRise > 0) ShowRise();
    }

    /// <summary>Wedged between two things that he has touched before, he would stand there for ever.</summary>
    void CrashWhereHeStands()
    {
        _blockedFor = 0;
        NotifyCriticalHit();
    }

    /// <summary>Seconds without getting on.</summary>
    float _blockedFor;
    const float LongestBlocked = 0.4f, LeastProgress = 0.1f;

    /// <summary>How far the model is still below the place where the runner already is.</summary>
    float _stillToRise;

    void ShowRise()
    {
        _stillToRise = Maths.MoveTowards(_stillToRise, 0, CalculateJumpVerticalSpeed(HopHeight) * Time.Delta);
        characterRoot.LocalPosition = characterRoot.LocalPosition with { Y = -_stillToRise };
    }

    float Rise(float y, float nextZ)
    {
        float rise = verticalSpeed * Time.Delta;
        if (superShoesJump is { } jump)
        {
            if (jump.z_end > z) rise = jump.y_start + superSneakersJumpCurve.Evaluate((nextZ - jump.z_start) / jump.z_length) * jumpHeightSuperShoes - y;
            else
            {
                superShoesJump = null;
                verticalSpeed = rise = 0;
            }
        }
        return running.inStair && !isJumping ? -PressOnStairs : rise;
    }
}
