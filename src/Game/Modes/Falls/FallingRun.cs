/*
 * Runs the falls as a mode, from the stumble at the entry to the stairs at the exit.
 * FallingManager sets its config and itself here and then changes to this state; Begin follows the
 * places one by one, and the one with the falling pose calls StarFalling, which lifts the world
 * while the runner stands still. isActive outlasts a death, and by it Enter tells a revive from a
 * fresh entry. End, ResetFalling and Abandon share Stop, which ends the loop and has the manager
 * put the world back.
 */
namespace LarderLane;

/// <summary>
/// The falls below the ruins: the runner stumbles into a shaft, lands in the cave beneath it and runs on to its exit. He can die in
/// here, and a revive brings him back into it.
/// </summary>
public sealed class FallingRun : RunMode<FallingRun>
{
    /// <summary>Where a revived runner goes on: the first place behind the fall.</summary>
    const int FirstNodeBelow = 6;
    /// <summary>
    /// Passed is the distance in Z behind a place at which it counts as passed.
    /// </summary>
    const float Passed = 5, SecondsOfShake = 1, TurnSpeed = 2;
    static readonly Quaternion uphill = Maths.Euler(-30, 0, 0);

    public static FallingRun Instace => Instance;

    public float charFallingSpeed = 110;

    /// <summary>A lane change takes this much of the way ahead, at any speed.</summary>
    public float characterChangeTrackLength = 30;
    public Vector3 fallingShadowSize = new(2, 1, 3);

    // ---- this fall

    /// <summary>From the entry to the exit, whatever happens in between.</summary>
    public bool isActive;

    /// <summary>The runner stands on his feet again, and the player steers.</summary>
    public bool canController;

    /// <summary>Still on the way that the entry prescribes.</summary>
    public bool isInStumble;
    /// <summary>
    /// inStair tilts the shadow and forbids jumps; inEndStair also leans the body. canShake keeps
    /// the Shake routine alive.
    /// </summary>
    public bool inStair, inEndStair, canShake;
    public FallingCameraConfig? fallingCameraConfig;
    public FallingManager? fallingManager;
    /// <summary>
    /// The next place to pass; once it equals the number of places the prescribed way is over.
    /// </summary>
    int nodeIndex;

    public bool CanShake { get => canShake; set => canShake = value; }
    public override bool OutlivesDeath => true;

    static Game game => Game.Instance;
    static Character character => Character.Instance;
    static CharacterCamera characterCamera => CharacterCamera.Instance;
    static CharacterRendering rendering => CharacterRendering.Instance;

    /// <summary>
    /// Subscribed once and for good, so OnLandingGround itself must sort out landings outside the
    /// falls.
    /// </summary>
    protected override void Start() => character.OnLanding += _ => OnLandingGround();

    public static void DropPowerUps()
    {
        game.StopAllAttachment();
        game.stats.DropPowerups();
    }

    // ---- the way

    public override IEnumerator Begin()
    {
        Enter();
        while (isActive)
        {
            game.LayTrackChunks();
            FollowNodes();
            game.UpdateMeters();
            // Set before the swipes and the step forward, since ChangeLane divides by it.
            game.currentSpeed = canController ? game.currentLevelSpeed : charFallingSpeed;
            // While the world is being lifted the runner is neither steered nor moved, and gravity
            // is left out; otherwise he would leave the shaft.
            if (game.isInFalling) characterCamera.SetCameraTransition(CameraFollowMode.FallingEnd, 1);
            else
            {
                game.HandleControls();
                character.MoveForward();
                character.ApplyGravity();
            }
            Lean();
            characterCamera.UpdatePosition(character.Transform.Position, Quaternion.Identity, Time.Delta, false);
            yield return null;
        }
    }

    void Enter()
    {
        DropPowerUps();
        isInStumble = false;
        // Brings him to track 1 from either side: a target of 2 gives -1, a target of 0 gives 1.
        if (character.trackIndexTarget != 1) ChangeLane(1 - character.trackIndexTarget);
        // isActive is still set only when he comes back after a death; so it must be read before
        // it is set below.
        nodeIndex = isActive ? FirstNodeBelow : 0;
        if (isActive) canController = !game.isInFalling;            // the landing that gave it back may have died with the runner
        isActive = true;
        inStair = false;
        character.characterCollider.Enabled = true;
        characterCamera.Enabled = true;
        character.lastGroundedY = character.Transform.Position.Y;
    }

    /// <summary>
    /// The time is way over speed: 30 units take about 0.27 seconds at 110 and half of that at 220.
    /// </summary>
    void ChangeLane(int movement) => character.ChangeTrack(movement, characterChangeTrackLength / game.currentSpeed, false, false);

    void FollowNodes()
    {
        var nodes = fallingCameraConfig?.nodeCameraConfigs ?? [];
        // Without a config the list is empty, and the way counts as passed at once.
        isInStumble = nodeIndex < nodes.Length;
        if (!isInStumble) return;
        float z = character.Transform.Position.Z;
        // At most one place is passed per frame; the last one has no next.
        if (z - nodes[nodeIndex].nodeTransform.Position.Z > Passed)
            Pass(nodes[nodeIndex], nodeIndex + 1 < nodes.Length ? nodes[nodeIndex + 1] : null);
        // Pass may just have moved the index on, so it is checked again: a share needs one place
        // behind and one ahead.
        if (nodeIndex == 0 || nodeIndex >= nodes.Length) return;
        float from = nodes[nodeIndex - 1].nodeTransform.Position.Z, to = nodes[nodeIndex].nodeTransform.Position.Z;
        // Between places at 100 and 140, a runner at 110 gives 0.25.
        characterCamera.CurrentCurvedRunwayProgress = Maths.Clamp01((z - from) / (to - from));
    }

    void Pass(NodeCameraConfig node, NodeCameraConfig? next)
    {
        // The camera prepares for the place ahead, while the pose below belongs to the place just
        // passed.
        if (next is { cameraMode: CameraFollowMode.FallingStart })
        {
            // The flag keeps a second routine from starting while one is running.
            if (!canShake) StartRoutine(Shake());
            characterCamera.ReplaceFallingStartConfig(next.nodeCameraConfig);
            characterCamera.SetCameraTransition(CameraFollowMode.FallingStart, 1);
        }
        switch (node.charPose)
        {
            case CharacterPose.stumble:
                character.NotifyFallingStumble();
                AudioPlayer.Instance?.PlaySound("stone_fall", true);
                break;
            case CharacterPose.falling:
                // The shake is stopped before the fall itself begins.
                characterCamera.CameraShakeController.StopFallingShake();
                fallingManager?.StarFalling();
                break;
        }
        nodeIndex++;
    }

    IEnumerator Shake()
    {
        canShake = true;
        // Looked at once a second, so the routine may live on for up to a second after the flag is
        // cleared.
        while (canShake)
        {
            characterCamera.CameraShakeController.FallingShake();
            yield return Wait.Seconds(SecondsOfShake);
        }
    }

    /// <summary>Uphill he bends forward, and his shadow lies on the steps.</summary>
    void Lean()
    {
        rendering.SetCharacterShadowRotation(inStair ? uphill : Quaternion.Identity);
        if (inEndStair) rendering.SetCharacterShadowSize(1, 1, 1);
        var body = character.Transform;
        // Each frame he turns by a share of what is left, about 4 percent at 0.02 seconds, so the
        // lean comes on softly. Off the last stairs he is set upright at once.
        body.Rotation = inEndStair ? Quaternion.Slerp(body.Rotation, uphill, Maths.Clamp01(TurnSpeed * Time.Delta)) : Quaternion.Identity;
    }

    // ---- stairs

    public void StartUpstair(float stairLength, float slopeOfTunnel)
    {
        character.NotifyOnFallingTunnerlStart();
        inStair = true;
        characterCamera.SetCameraTransition(CameraFollowMode.FallingUpTunnel, 1);
    }

    public void StartEndUpstair(float stairLength, float slopeOfTunnel)
    {
        // Sets both, so that the shadow lies on the steps even if StartUpstair hasn't come first.
        inStair = inEndStair = true;
        characterCamera.SetCameraTransition(CameraFollowMode.FallingUpTunnel, 1);
        character.NotifyOnFallingRunStateEnd();
    }

    /// <summary>At the top he jumps off.</summary>
    public void EndUpstair()
    {
        rendering.PlayXiaHuaEffect(false);
        // Cleared before the jump, so that its landing is no longer ignored by OnLandingGround.
        inStair = inEndStair = false;
        character.Jump();
        characterCamera.SetCameraTransition(CameraFollowMode.FallingUpTunnelEnd, 1);
    }

    void OnLandingGround()
    {
        // On the last stairs the camera must stay with the tunnel, so landings there change
        // nothing.
        if (!isActive || inEndStair) return;
        rendering.PlayXiaHuaEffect(true);
        characterCamera.SetCameraTransition(CameraFollowMode.FallingEnd, 1);
    }

    // ---- gestures and hits

    public override void HandleSwipe(SwipeDir swipeDir, bool withoutCtl)
    {
        // Swipes are dropped, not kept for later, until the runner has control again.
        if (!canController) return;
        switch (swipeDir)
        {
            case SwipeDir.Left: ChangeLane(-1); break;
            case SwipeDir.Right: ChangeLane(1); break;
            // On the stairs an upward swipe does nothing; lane changes still work there.
            case SwipeDir.Up when !inStair:
                character.Jump();
                rendering.PlayXiaHuaEffect(false);
                break;
        }
    }

    public override void HandleCriticalHit(bool isShake) => Running.Instance.HandleCriticalHit(isShake);

    // ---- the end

    /// <summary>The exit has been reached.</summary>
    public void End()
    {
        // Clears isActive before the state changes, so that the next entry begins at the first
        // place and isn't taken for a revive.
        Stop();
        character.NotifyOnFallingRunStateEnd();
        InitAssets.Instance.SetStartSceneCityShader(1, true);
        game.ChangeState(Running.Instance);
    }

    /// <summary>For a new run.</summary>
    public void ResetFalling()
    {
        Stop();
        // Abandon keeps the config; only here is it dropped, until the next entry sets one.
        fallingCameraConfig = null;
        InitAssets.Instance.SetStartSceneCityShader(1, true);
    }

    public override void Abandon() => Stop();

    void Stop()
    {
        rendering.PlayXiaHuaEffect(false);
        // Ends the loops of Begin and Shake at their next check. canController isn't touched, as
        // FallingManager clears it at the entry.
        isActive = isInStumble = canShake = inStair = inEndStair = game.forceChangeScreenBg = false;
        rendering.SetCharacterShadowSize(1, 1, 1);
        rendering.ResetCharacterShadowRotation();
        character.Transform.Rotation = Quaternion.Identity;
        // Also stops a fall that is still going on, with its wind, and clears game.isInFalling.
        fallingManager?.ResetFallingPostion();
    }
}
