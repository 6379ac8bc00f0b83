/*
 * Carries the runner along a spline as a run mode and hands him back to Running at its end. Begin
 * needs spline and curvedCameraConfig set beforehand; SetOut takes over speed and position, then
 * each frame RunTo places the runner, FollowNodes moves the camera and the metres are counted.
 * Swipes only set isInCurvedJump, which RunTo turns into height. Arrive ends the ride through
 * EndCurvedRunWay, while Abandon breaks it off without the stop event or a change of state.
 */
namespace LarderLane;

/// <summary>
/// A road that leaves the lanes and bends, climbs or loops. The runner is carried along its spline; the camera goes from node to node,
/// see CurvedRunway.Camera.cs.
/// </summary>
public sealed partial class CurvedRunway : RunMode<CurvedRunway>
{
    /// <summary>This close to a place the runner has reached it.</summary>
    const float Reached = 30;

    /// <summary>
    /// Controls are handled only once the runner is SteersAfter units past the start in Z;
    /// UsualSpeed is the top speed for which the camera's times are given.
    /// </summary>
    const float SteersAfter = 10, SecondsToJoin = 0.3f, UsualSpeed = 220;

    public bool isActive;
    public Spline? spline;
    public CurvedCameraConfig? curvedCameraConfig;
    public AudioSource? curvedAudioSource;

    /// <summary>
    /// Added to the share of the way before it is wrapped, so it counts in shares, not in units.
    /// </summary>
    public float offSet;
    public WrapMode wrapMode = WrapMode.Once;
    /// <summary>
    /// Share of the jump's height over its length: 0 at both ends, 1 in the middle.
    /// </summary>
    public Curve jumpCurve = new(new Curve.Key(0, 0, 4, 4), new Curve.Key(0.5f, 1, 0, 0), new Curve.Key(1, 0, -4, -4));

    // ---- this ride

    public bool isInCurvedJump, charCanJump;

    /// <summary>The share of the way that is behind the runner.</summary>
    public float passedTime;
    /// <summary>
    /// lastRunMeters is in units of the way; it becomes metres only when divided by
    /// distancePerMeter.
    /// </summary>
    public float lastRunMeters, characterStartPosZ;
    /// <summary>
    /// charSpeed runs from charOriSpeed, the speed on arrival, to charSpeedMax, which a camera node
    /// may replace. A jumpStart below 0 means that no jump has begun.
    /// </summary>
    float charSpeed, charOriSpeed, charSpeedMax, charInArounLength, jumpStart, resetRotaTime, sinceStart;

    /// <summary>Who comes in the middle of a jump or between two lanes joins the way softly.</summary>
    Vector3 astray;

    public event Action? OnCurvedRunwayStart, OnCurvedRunwayJump, OnCurvedRunwayFly, OnCurvedRunwayFlyToHang, OnCurvedRunwayHangTime, OnCurvedRunwayLanding,
        OnCurvedRunwayRoll, OnCurvedRunwayRollToRun, OnCurvedRunwaySprint, OnCurvedRunwayStop;

    public Spline? Spline => spline;
    public CurvedCameraConfig? CurrentCurvedCameraConfig => curvedCameraConfig;
    static Game game => Game.Instance;
    static Character character => Character.Instance;
    static CharacterCamera characterCamera => CharacterCamera.Instance;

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

    public override IEnumerator Begin()
    {
        if (isActive) yield return null;
        // Without a way or a camera node there is nothing to follow, so the runner goes straight
        // back to Running.
        if (spline is not { } way || curvedCameraConfig is not { cameraChangeNodes.Count: > 0 } config)
        {
            isActive = false;
            game.ChangeState(Running.Instance);
            yield break;
        }
        SetOut(way, config);
        float steersFrom = way.PositionAt(0).Z + SteersAfter;
        var end = way.PositionAt(1);
        // Measured in a straight line to the end of the way, so the ride stops up to 30 units
        // before it.
        while (Vector3.Distance(end, character.Transform.Position) > Reached)
        {
            if (character.Transform.Position.Z > steersFrom) game.HandleControls();
            // Uses the speed that RunTo set in the frame before. On a way of 1000 units, 250
            // covered give a passedTime of 0.25.
            charInArounLength += charSpeed * Time.Delta;
            passedTime = charInArounLength / way.Length;
            float share = WrapValue(passedTime + offSet, 0, 1, wrapMode);
            RunTo(way, config, share);
            FollowNodes(config, way.PositionAt(share));
            // Only the stretch since the last frame is counted, so lastRunMeters must be renewed
            // after this call, not before.
            game.UpdateCurvedWayMeters((share * way.Length - lastRunMeters) / game.distancePerMeter);
            lastRunMeters = share * way.Length;
            game.LayTrackChunks();
            yield return null;
        }
        Arrive();
    }

    /// <summary>
    /// From 0 to 1, a value of 1.25 becomes 0.25 with Loop, 0.75 with PingPong and 1 with the other
    /// modes.
    /// </summary>
    public static float WrapValue(float v, float start, float end, WrapMode wrapMode) => wrapMode switch
    {
        WrapMode.Loop => start + Maths.Repeat(v, end - start),
        WrapMode.PingPong => start + Maths.PingPong(v, end - start),
        _ => Math.Clamp(v, start, end),
    };

    void SetOut(Spline way, CurvedCameraConfig config)
    {
        game.IsStartChangeSpeed = game.IsEndChangeSpeed = false;
        var rendering = CharacterRendering.Instance;
        if (rendering.souceNames?.SprintNormal is { } voice) AudioPlayer.Instance?.StopCharModelSound(voice);
        if (LocalDB.soundOn) curvedAudioSource?.Play();
        character.inAirJump = character.IsGrounded.Value = false;
        rendering.OnSpeedupEndlessCurvedRunStart();
        if (character.isStumbling) character.StopStumble();

        // Kept for Arrive, which works out the length of the ride from it.
        characterStartPosZ = character.z;
        lastRunMeters = passedTime = charInArounLength = resetRotaTime = sinceStart = 0;
        jumpStart = -1;
        isInCurvedJump = charCanJump = false;
        (charSpeed, charOriSpeed, charSpeedMax) = (game.currentSpeed, game.currentLevelSpeed, config.currentSpeed);
        // Only the offset to the side and in height is kept: a runner at (20, 5, 100) with the way
        // starting at (0, 0, 98) gives (20, 5, 0). RunTo lets it fade.
        astray = (character.Transform.Position - way.PositionAt(0)) with { Z = 0 };
        // Comes before the start event, so that listeners find the camera's state already reset.
        StartCamera(config);
        NotifyOnStart();
    }

    void RunTo(Spline way, CurvedCameraConfig config, float share)
    {
        float distance = share * way.Length;
        // With 110 on arrival and a top speed of 220, a curve value of 0.5 gives 165.
        charSpeed = charOriSpeed + config.speedCurvel.Evaluate(share) * (charSpeedMax - charOriSpeed);
        // The window closes one jump length early, so that a jump ends before stopJumpLength: with
        // 10, 800 and 120 it is open between 10 and 680.
        charCanJump = distance > config.startJumpLength && distance < config.stopJumpLength - config.curvedJumpLength;
        var place = way.PositionAt(share);
        sinceStart += Time.Delta;
        // The whole offset counts at first and nothing of it after 0.3 seconds.
        place += astray * Maths.SmoothStep(1, 0, sinceStart / SecondsToJoin);
        // A jump lifts the runner only while the camera circles; its start is taken at the first
        // frame in which both hold.
        if (isInCurvedJump && isInAround) place.Y += Jump(config, distance);
        var runner = character.Transform;
        runner.Position = place;
        character.z = place.Z;
        if (isInHangTime)
        {
            resetRotaTime += Time.Delta;
            // The share grows with the time, so after one second at the latest he stands exactly
            // upright.
            runner.Rotation = Quaternion.Slerp(runner.Rotation, Quaternion.Identity, MathF.Min(1, resetRotaTime));
        }
        else runner.Rotation = Maths.LookRotation(way.DirectionAt(share), Vector3.UnitY);
    }

    /// <summary>
    /// Height comes from the way covered, not from time, so speed doesn't change the length of a
    /// jump. Begun at 200 with a length of 120, it is at part 0.5 and full height at 260, and over
    /// at 320.
    /// </summary>
    float Jump(CurvedCameraConfig config, float distance)
    {
        if (jumpStart < 0) jumpStart = distance;
        float part = (distance - jumpStart) / config.curvedJumpLength;
        if (part < 1) return jumpCurve.Evaluate(part) * config.curvedJumpHeight;
        isInCurvedJump = false;
        // Frees the start for the next jump; otherwise that one would be measured from the old
        // place.
        jumpStart = -1;
        return 0;
    }

    void Arrive()
    {
        curvedAudioSource?.Stop();
        characterCamera.SetCameraTransition(CameraFollowMode.FallingEnd, 1);
        character.Transform.Rotation = Quaternion.Identity;
        characterCamera.UpdatePosition(character.Transform.Position, Quaternion.Identity, Time.Delta, false);
        EndCurvedRunWay();
        var stats = GameStats.Instance;
        // Takes the ride's length in Z off the metres and stops at 0. characterStartPosZ is still
        // there, as Forget leaves it alone.
        stats.curveTotalRunMeters = MathF.Max(0, stats.curveTotalRunMeters - (character.z - characterStartPosZ) / game.distancePerMeter);
    }

    public void EndCurvedRunWay()
    {
        game.IsStartChangeSpeed = game.IsEndChangeSpeed = false;
        character.ShowSpeedLine(false);
        game.EndChangeTime = Time.Now;
        character.NotifyOnSpeedupEndlessStartStop();
        character.ResetCharPosByX();
        // Must come before Forget, which drops the config; listeners of the stop event then find
        // no spline and no config.
        curvedCameraConfig?.ClearCoins();
        Forget();
        NotifyOnStop();
        character.retTrackmovement();
        game.ChangeState(Running.Instance);
    }

    /// <summary>
    /// With the spline gone, a Begin without a new one leads straight back to Running.
    /// </summary>
    void Forget()
    {
        spline = null;
        curvedCameraConfig = null;
        passedTime = 0;
        isActive = isInCurvedJump = false;
    }

    public override void Abandon()
    {
        curvedAudioSource?.Stop();
        character.Transform.Rotation = Quaternion.Identity;
        Forget();
    }

    public override void HandleSwipe(SwipeDir swipeDir, bool withoutCtl)
    {
        // While the tutorial holds the controls a swipe is only noted. Otherwise only Up counts,
        // and only inside the jump window; a second one during a jump changes nothing, as
        // jumpStart stays.
        if (Game.Handoutctl && !withoutCtl) Game.tutorialSwipeDir = swipeDir;
        else if (swipeDir == SwipeDir.Up && charCanJump && curvedCameraConfig is { canJump: true }) isInCurvedJump = true;
    }
}
