namespace LarderLane;

/// <summary>Jumping, rolling, falling, and the way ahead.</summary>
partial class Character
{
    const float LowestHangTime = 0.7f;

    /// <summary>On stairs the runner is pressed onto the steps.</summary>
    const float PressOnStairs = 100, StairGravity = 1.5f;

    public float jumpHeightSuperShoes = 40;

    /// <summary>Height of the super-shoes jump over its length.</summary>
    public Curve superSneakersJumpCurve = Curve.Ease();
    public float superShoesJumpApexRatio = 0.5f;
    public JumpCurveData? superShoesJump;

    public bool isJumpingHigher, isJumpingWithSuperShoes, isOnGetCardBaging;

    /// <summary>What the jump under way has passed over, looked at every few units.</summary>
    public bool startedJumpFromGround, trainJump, smallCarJump;
    public float trainJumpSampleLength = 10, trainJumpSampleZ;

    public bool IsJumpingHigher { get => isJumpingHigher; set => isJumpingHigher = value; }
    public bool InSuperShoesJump => isJumpingHigher || superShoesJump != null || isJumpingWithSuperShoes;

    /// <summary>His place, but on the ground from which he has jumped: what the camera follows when a jump ends in a crash.</summary>
    public Vector3 Footing => Transform.Position with { Y = MathF.Min(Transform.Position.Y, lastGroundedY) };

    /// <summary>A jump that nobody asked for.</summary>
    public void ThrowUp(float height)
    {
        (isJumping, isFalling) = (true, false);
        verticalSpeed = CalculateJumpVerticalSpeed(height);
    }

    /// <summary>How far a jump of a height carries at a speed.</summary>
    public float JumpLength(float speed, float jumpHeight) => 2 * speed * CalculateJumpVerticalSpeed(jumpHeight) / gravity;

    public override void Jump()
    {
        if (!isInsideUnderpass) Jump(IsStillInTime && !running.transitionFromHeight);
    }

    protected override void TakeOff()
    {
        base.TakeOff();
        if (isJumpingHigher) StartSuperShoesJump();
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

    public void Roll()
    {
        if (Flypack.Instance.IsInLanding) return;
        inAirJump = false;                                          // he has thought better of it
        superShoesJump = null;
        if (!isRolling) Duck(running.transitionFromHeight);
        NotifyOnRoll();
    }

    protected override float Weight => running.inStair ? StairGravity : 1;
    protected override bool CanFall => !running.inStair && Transform.Position.Y > LowestHangTime;

    public override void ApplyGravity()
    {
        bool lands = verticalSpeed < 0 && characterController.IsGrounded;
        if (!lands && startedJumpFromGround && trainJumpSampleZ < z) SampleBelow();
        base.ApplyGravity();
    }

    protected override void Land()
    {
        if (startedJumpFromGround && IsRunningOnGround())
        {
            if (trainJump) NotifyOnJumpOverTrain();
            else if (smallCarJump) NotifyOnJumpOverSmallCar();
        }
        if (running.currentRunPosition != RunPositions.air) startedJumpFromGround = false;
        if (isJumping || isFalling) isJumpingWithSuperShoes = false;
        base.Land();
    }

    /// <summary>Stairs lead below a roof: who comes to them in the air falls fast enough to be under it in time.</summary>
    public void FallOntoStairs(float length, float foot)
    {
        if (characterController.IsGrounded) return;
        superShoesJump = null;
        float seconds = length / game.currentSpeed, fall = Transform.Position.Y - foot / 2;
        verticalSpeed = MathF.Min(verticalSpeed, gravity * StairGravity * seconds / 2 - fall / seconds);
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
    public static Collider? ColliderBelow(Vector3 from) => Below(from)?.Collider;

    public static RayHit? Below(Vector3 from)
    {
        const float DeepestDrop = 1000;
        return Physics.Raycast(from, -Vector3.UnitY, DeepestDrop, out var hit, ~(1 << Layers.Character), false) ? hit : null;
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
        float lastZ = z, step = game.currentSpeed * Time.Delta;
        Advance(z + step, Rise(Transform.Position.Y, z + step));
        bool blocked = z - lastZ < step * LeastProgress;
        _blockedFor = blocked ? _blockedFor + Time.Delta : 0;
        bool staysThere = trackMovement == 0 && characterController.IsGrounded;
        if (_blockedFor > (staysThere ? JustArrived : LongestBlocked)) CrashWhereHeStands();
    }

    /// <summary>What lifts or lowers him at once, his model follows.</summary>
    public void SettleModel() => ShowRise(CalculateJumpVerticalSpeed(HopHeight));

    /// <summary>Down to the ground when it is so near; the eye sees him sink.</summary>
    public void StepDown(float most)
    {
        float from = Transform.Position.Y;
        characterController.Move(new(0, -most, 0));
        stillToRise -= from - Transform.Position.Y;
    }

    /// <summary>Wedged between two things that he has touched before, he would stand there for ever.</summary>
    void CrashWhereHeStands()
    {
        _blockedFor = 0;
        if (!helmet.IsClearingRoad) NotifyCriticalHit();
    }

    /// <summary>Seconds without getting on. On the way into another lane, or in the air, he may still come free.</summary>
    float _blockedFor;
    const float LongestBlocked = 0.4f, JustArrived = 0.05f, LeastProgress = 0.1f;

    float Rise(float y, float nextZ)
    {
        float rise = verticalSpeed * Time.Delta;
        if (superShoesJump is { } jump)
        {
            if (jump.z_end > z)
                rise = jump.y_start + superSneakersJumpCurve.Evaluate((nextZ - jump.z_start) / jump.z_length) * jumpHeightSuperShoes - y;
            else
            {
                superShoesJump = null;
                verticalSpeed = rise = 0;
            }
        }
        return running.inStair && !isJumping ? -PressOnStairs : rise;
    }
}
