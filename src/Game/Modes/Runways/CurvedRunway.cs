using Pose = LarderLane.CurvedCameraConfig.NodeCharPose;

namespace LarderLane;

/// <summary>
/// A ramp that loops, spirals or climbs off the lanes carries the runner along its spline. What he does on the way and how the camera
/// follows is told by the nodes of the piece; the camera's part is in <c>CurvedRunway.Camera.cs</c>.
/// </summary>
public sealed partial class CurvedRunway : Ride<CurvedRunway>
{
    /// <summary>So near to a node or to the end he has reached it.</summary>
    const float Near = 30;

    /// <summary>Nobody steers before this point of the way.</summary>
    const float FirstSwipe = 10;

    /// <summary>Who comes from a side lane gets onto the way in this distance.</summary>
    const float WayOntoSpline = 90;

    public Spline? spline;
    public CurvedCameraConfig? curvedCameraConfig;
    public AudioSource? curvedAudioSource;

    /// <summary>What lies beyond the ends of the way.</summary>
    public WrapMode wrapMode = WrapMode.Once;
    public float offSet;

    /// <summary>The height of a jump over its length.</summary>
    public Curve jumpCurve = ObliqueMotion.Arc;

    // ---- this ride

    public bool isInCurvedJump, charCanJump;
    public float passedTime, lastRunMeters, characterStartPosZ;
    public int nodeIndex;
    public CameraChangeNodeConfig currentNodeConfig = null!;
    public CameraChangeNodeConfig? nextNodeConfig;

    float charSpeed, charOriSpeed, charSpeedMax, charInArounLength, startJumpLength, resetRotaTime;
    bool getStartJumpLength, isInHangTime, haschangeSpeed;
    Pose poseFlag;
    Vector3 _beside;

    public event Action? OnCurvedRunwayStart, OnCurvedRunwayJump, OnCurvedRunwayFly, OnCurvedRunwayFlyToHang,
        OnCurvedRunwayHangTime, OnCurvedRunwayLanding,
        OnCurvedRunwayRoll, OnCurvedRunwayRollToRun, OnCurvedRunwaySprint, OnCurvedRunwayStop;

    public Spline? Spline { get => spline; set => spline = value; }
    public CurvedCameraConfig? CurrentCurvedCameraConfig { get => curvedCameraConfig; set => curvedCameraConfig = value; }
    public override bool PauseActiveModifiers => false;

    static Transform Runner => character.Transform;

    public void NotifyOnStart() => OnCurvedRunwayStart?.Invoke();
    public void NotifyOnJump() => OnCurvedRunwayJump?.Invoke();
    public void NotifyOnFly() => OnCurvedRunwayFly?.Invoke();
    public void NotifyOnFlyToHang() => OnCurvedRunwayFlyToHang?.Invoke();
    public void NotifyOnHangTime() => OnCurvedRunwayHangTime?.Invoke();
    public void NotifyOnLanding() => OnCurvedRunwayLanding?.Invoke();
    public void NotifyOnRoll() => OnCurvedRunwayRoll?.Invoke();
    public void NotifyOnRollToRun() => OnCurvedRunwayRollToRun?.Invoke();
    public void NotifyOnCurvedSprint() => OnCurvedRunwaySprint?.Invoke();
    public void NotifyOnStop() => OnCurvedRunwayStop?.Invoke();

    // ---- the ride

    public override IEnumerator Begin()
    {
        var (way, piece) = (spline!, curvedCameraConfig!);
        Enter(way, piece);
        var end = way.Node(way.Count - 1);
        Step(way, piece);
        while (Vector3.Distance(end, Runner.Position) > Near)
        {
            yield return null;
            Step(way, piece);
        }
        curvedAudioSource?.Stop();
        characterCamera.SetCameraTransition(CameraFollowMode.FallingEnd, 1);
        Runner.Rotation = Quaternion.Identity;
        EndCurvedRunWay();
        var stats = game.stats;
        stats.curveTotalRunMeters = MathF.Max(0, stats.curveTotalRunMeters - (Runner.Position.Z - characterStartPosZ) / game.distancePerMeter);
    }

    void Enter(Spline way, CurvedCameraConfig piece)
    {
        game.IsStartChangeSpeed = game.IsEndChangeSpeed = false;
        if (CharacterRendering.Instance.souceNames is { } voice) AudioPlayer.Instance?.StopCharModelSound(voice.SprintNormal ?? "");
        if (LocalDB.soundOn) curvedAudioSource?.Play();
        character.inAirJump = character.IsGrounded.Value = false;
        CharacterRendering.Instance.OnSpeedupEndlessCurvedRunStart();
        if (character.isStumbling) character.StopStumble();

        characterStartPosZ = Runner.Position.Z;
        _beside = Runner.Position - way.Node(0);
        passedTime = lastRunMeters = charInArounLength = startJumpLength = resetRotaTime = 0;
        nodeIndex = 0;
        isInCurvedJump = charCanJump = getStartJumpLength = isInHangTime = haschangeSpeed = false;
        poseFlag = Pose.None;
        (charSpeed, charOriSpeed, charSpeedMax) = (game.currentSpeed, game.currentLevelSpeed, piece.currentSpeed);
        (currentNodeConfig, nextNodeConfig) = (piece.cameraChangeNodes[0], null);
        EnterCamera();
        OnCurvedRunwayStart?.Invoke();
    }

    void Step(Spline way, CurvedCameraConfig piece)
    {
        if (Runner.Position.Z > way.Node(0).Z + FirstSwipe) game.HandleControls();
        charInArounLength += charSpeed * Time.Delta;
        passedTime = charInArounLength / way.Length;
        float share = WrapValue(passedTime + offSet, 0, 1, wrapMode), gone = share * way.Length;
        charSpeed = charOriSpeed + piece.speedCurvel.Evaluate(share) * (charSpeedMax - charOriSpeed);
        charCanJump = gone > piece.startJumpLength && gone < piece.stopJumpLength - piece.curvedJumpLength;

        var place = way.PositionAt(share);
        MoveRunner(way, piece, place, share, gone);
        ReachNode(piece, place);
        Blend(piece);
        if (currentNodeConfig.ChangeCharMaxSpeed && !haschangeSpeed)
        {
            haschangeSpeed = true;
            charSpeedMax = currentNodeConfig.CharMaxSpeed;
        }
        Announce(currentNodeConfig.currentNodeCharPose);
        Follow(piece, Runner.Position with { Y = place.Y });

        game.UpdateCurvedWayMeters((gone - lastRunMeters) / game.distancePerMeter);
        lastRunMeters = gone;
        game.LayTrackChunks();
    }

    void MoveRunner(Spline way, CurvedCameraConfig piece, Vector3 place, float share, float gone)
    {
        if (isInCurvedJump && isInAround)
        {
            if (!getStartJumpLength)
            {
                (getStartJumpLength, startJumpLength) = (true, gone);
                OnCurvedRunwayJump?.Invoke();
            }
            place.Y += piece.HeightOfJump(gone - startJumpLength);
            if (gone >= startJumpLength + piece.curvedJumpLength)
            {
                isInCurvedJump = getStartJumpLength = false;
                Raise(poseFlag);
            }
        }
        Runner.Position = place + _beside * (1 - Maths.SmoothStep(0, 1, gone / WayOntoSpline));
        character.z = Runner.Position.Z;
        if (!isInHangTime) Runner.Rotation = way.RotationAt(share);
        else
        {
            resetRotaTime += Time.Delta;
            Runner.Rotation = Quaternion.Slerp(Runner.Rotation, Quaternion.Identity, MathF.Min(1, resetRotaTime));
        }
    }

    void Announce(Pose pose)
    {
        if (pose == poseFlag) return;
        poseFlag = pose;
        isInHangTime |= pose == Pose.CurvedHangTime;
        Raise(pose);
    }

    void Raise(Pose pose) => (pose switch
    {
        Pose.CurvedNormal => OnCurvedRunwayStart,
        Pose.CurvedJump => OnCurvedRunwayJump,
        Pose.CurvedFly => OnCurvedRunwayFly,
        Pose.CurvedFlyToHang => OnCurvedRunwayFlyToHang,
        Pose.CurvedHangTime => OnCurvedRunwayHangTime,
        Pose.CurvedLanding => OnCurvedRunwayLanding,
        Pose.CurvedRoll => OnCurvedRunwayRoll,
        Pose.CurvedRollToRun => OnCurvedRunwayRollToRun,
        Pose.CurvedSprint => OnCurvedRunwaySprint,
        _ => null,
    })?.Invoke();

    public static float WrapValue(float v, float start, float end, WrapMode mode) => mode switch
    {
        WrapMode.Loop => start + Maths.Repeat(v, end - start),
        WrapMode.PingPong => start + Maths.PingPong(v, end - start),
        _ => Math.Clamp(v, start, end),
    };

    protected override void Steer(SwipeDir swipeDir)
    {
        if (swipeDir == SwipeDir.Up && charCanJump && curvedCameraConfig is { canJump: true }) isInCurvedJump = true;
    }

    // ---- back to the lanes

    public void EndCurvedRunWay()
    {
        game.EndChangeTime = Time.Now;
        character.ResetCharPosByX();
        character.verticalSpeed = 0;
        Leave();
        OnCurvedRunwayStop?.Invoke();
        game.ChangeState(Running.Instance);
    }

    void Leave()
    {
        game.IsStartChangeSpeed = game.IsEndChangeSpeed = false;
        character.ShowSpeedLine(false);
        character.NotifyOnSpeedupEndlessStartStop();
        spline = null;
        curvedCameraConfig?.ClearCoins();
        curvedCameraConfig = null;
        passedTime = 0;
        isActive = false;
    }

    public override void Abandon()
    {
        if (!isActive) return;
        curvedAudioSource?.Stop();
        Runner.Rotation = Quaternion.Identity;
        character.lastGroundedY = Runner.Position.Y;                // up here, and not down on the street
        characterCamera.SetCameraTransition(CameraFollowMode.FallingEnd, 1);
        Leave();
    }
}
