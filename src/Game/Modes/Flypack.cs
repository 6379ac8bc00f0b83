namespace LarderLane;

/// <summary>
/// Flying with the jetpack: up to a height of its own, along a trail of coins, and down again where the road is free. The flight knows
/// its way from the start, for the track below is laid for it.
/// </summary>
public sealed class Flypack : Ride<Flypack>
{
    const string Burning = "jetpack_fly";

    /// <summary>The landing pose is taken this long before the feet touch the ground.</summary>
    const float SecondsToLandingPose = 0.67f;

    /// <summary>Where a flight ends early, nothing stands in the way for so long: the fall, and a look at the road.</summary>
    const float SecondsToLandAnywhere = 2.5f;

    public bool headStart, activateHeadstart, IsInLanding, setFlyDown;
    public PropType powerType = PropType.flypack;
    public ActiveProp? Powerup;

    /// <summary>How much faster than the run, and how high.</summary>
    public float speedup = 2, flyHeight = 95;

    /// <summary>The trail of coins begins this far behind the end of the climb.</summary>
    public float coinOffset = 200;

    /// <summary>Height over the way up and over the way down.</summary>
    public Curve headUpCurve = Curve.Ease(0, 1), flyDownCurve = Curve.Ease(1, 0);

    /// <summary>Seconds of the climb, of the descent, and in which the camera comes down behind the runner.</summary>
    public float flyAheadDuration = 1.5f, flyDowmTime = 3, flyAfterDuration = 0.2f;

    /// <summary>The flight ends this far before the piece on which it lands, at the lowest speed of a run.</summary>
    public float stopBeforeLandingChunkDistance = 50;

    /// <summary>How long the empty jetpack falls, how far ahead of the runner it drifts, and how high it still is.</summary>
    public float boomFlyTime = 1, boomFlyZ_Ratio = 2;
    public Curve boomFlyDownCurve = Curve.Linear(1, 0);
    public InAirCoinsManager? coinsManager;

    public float flypackSpeed, flypackDistance, flyAheadDistance, extendedFlyDuration, headStartSpeed, startTime;

    public Action? OnStart, OnFlyAheadStart, OnFlyAheadEnd, OnFlyEndToLanding, OnStop;
    public Action<float>? OnFlyAheadUpdate;
    public event Action? OnHidTurboHeadstartButtons, OnStartFlyDown;
    public event Action? OnDeactivateTurboHeadstart { add { } remove { } }      // nothing raises it

    public void NotifyOnStart() => OnStart?.Invoke();
    public void NotifyOnStop()
    {
        OnStop?.Invoke();
        IsInLanding = false;
    }

    protected override bool IgnoresSwipes => setFlyDown;

    protected override void Awake()
    {
        base.Awake();
        coinsManager = World.Current.Find<InAirCoinsManager>(true);
    }

    public override IEnumerator Begin()
    {
        float startY = character.Transform.Position.Y, seconds = TakeOff(), descent = flyDowmTime / (seconds + flyDowmTime);
        float ratio = 0;
        while (ratio < 1)
        {
            ratio = (Time.Now - startTime) / flyAheadDuration;
            var below = MoveAhead(flypackSpeed);
            below.Y += startY + (flyHeight - startY) * headUpCurve.Evaluate(ratio);
            OnFlyAheadUpdate?.Invoke(ratio);
            characterCamera.InternalSubwayExitCameraProgress = ratio;
            Place(below);
            yield return null;
        }
        OnFlyAheadEnd?.Invoke();
        character.characterCollider.Enabled = true;
        startTime = Time.Now;
        IsInLanding = setFlyDown = false;
        ClearDescent(character.z + flypackSpeed * extendedFlyDuration * (1 - descent));

        ratio = 0;
        while (ratio < 1)
        {
            ratio = (Time.Now - startTime) / extendedFlyDuration;
            if (ratio > 1 - descent && !setFlyDown) StartDescent();
            var below = MoveAhead(flypackSpeed);
            below.Y += flyHeight * (ratio > 1 - descent ? flyDownCurve.Evaluate((ratio - 1 + descent) / descent) : 1);
            Place(below);
            if (!IsInLanding && ratio > 1 - SecondsToLandingPose / extendedFlyDuration)
            {
                IsInLanding = true;
                OnFlyEndToLanding?.Invoke();
                character.sameLaneTimeStamp = Time.Now;
            }
            yield return null;
        }
        Land(false);
    }

    /// <summary>Measures the flight and lays its track. Answers the seconds between climb and descent.</summary>
    float TakeOff()
    {
        var stats = GameStats.Instance;
        isActive = true;
        IsInLanding = setFlyDown = false;
        character.IsGrounded.Value = false;
        character.SwitchOffBody();
        if (powerType != PropType.headstart) stats.pickedUpPowerups++;
        Powerup = stats.RegisterPowerup(powerType);
        LeaveGround();
        OnStart?.Invoke();
        CoinLineManager.Instance.ClearTopLevelLines();
        characterController.DetectCollisions = false;
        character.jetpakFallCollider.Enabled = true;

        float seconds = Powerup.timeLeft;
        if (headStart)
        {
            seconds = PlayerInfo.Instance.GetPowerupDuration(powerType) - flyAheadDuration;
            headStartSpeed = PlayerInfo.Instance.GetPowerupSpeed(powerType);
        }
        var rendering = CharacterRendering.Instance;
        flyDowmTime = rendering.LengthOf(rendering.animations.FlyDown);
        flypackSpeed = headStart ? headStartSpeed : game.currentLevelSpeed * speedup;
        flyAheadDistance = flypackSpeed * flyAheadDuration;
        float landing = trackController.LayJetpackPieces(character.z, seconds * flypackSpeed + flyDowmTime + flyAheadDistance);
        flypackDistance = landing - stopBeforeLandingChunkDistance * game.NormalizedGameSpeed;
        extendedFlyDuration = flypackDistance / flypackSpeed - flyAheadDuration;
        float level = 1 - flyDowmTime / (seconds + flyDowmTime);
        coinsManager?.Spawn(character.z + flyAheadDistance + coinOffset, flypackSpeed * extendedFlyDuration * level - coinOffset, flyHeight);

        game.currentSpeed = flypackSpeed;
        OnFlyAheadStart?.Invoke();
        startTime = Time.Now;
        characterCamera.SetCameraTransition(CameraFollowMode.FlyUp, flyAheadDuration);
        AudioPlayer.instance?.PlaySound("sfx_game_prop_jetpack_takeoff", true);
        AudioPlayer.instance?.PlaySound(Burning, true);
        return seconds;
    }

    /// <summary>No garland may hang in the camera's way down. They go while they are still far off.</summary>
    static void ClearDescent(float from)
    {
        foreach (var piece in trackController.activeTrackPieces)
            if (piece.trackPieceType == TrackPieceType.Jetpack && piece.EndZ > from) piece.SetALLHideInflyObj(false);
    }

    void StartDescent()
    {
        setFlyDown = true;
        OnHidTurboHeadstartButtons?.Invoke();
        OnStartFlyDown?.Invoke();
    }

    /// <summary>The runner has flown into a place that ends every flight.</summary>
    public void EndFly() => Land(true);

    void Land(bool early)
    {
        AudioPlayer.instance?.StopSound(Burning);
        AudioPlayer.instance?.PlaySound("sfx_game_prop_jetpack_landing", true);
        characterCamera.SetCameraTransition(CameraFollowMode.FlyDown, flyAfterDuration);
        SlideinPowerupHelper.instance?.HidePowerups();
        isActive = setFlyDown = false;
        NotifyOnStop();
        var stats = GameStats.Instance;
        stats.PayTraitBonus(ref stats.coinsGetFlyActive);
        stats.PayTraitScore(ref stats.scoresGetFlyActive);
        characterController.DetectCollisions = character.characterCollider.Enabled = true;
        character.jetpakFallCollider.Enabled = false;
        if (headStart) game.internalStartTime -= game.speed.rampUpDuration * PlayerInfo.Instance.GetPowerupLandSpeed(PropType.headstart);
        (character.verticalSpeed, character.isJumping, character.isFalling) = (0, false, true);       // so that the touch-down is one
        if (early)
        {
            Powerup!.timeLeft = 0;
            trackController.ForceClearFlyTrackPiece();
            trackController.LayTrackPieces(character.z);
            trackController.LayEmptyPieces(character.z, SecondsToLandAnywhere * game.currentLevelSpeed);
        }
        BackToGround();
    }

    public override void Abandon()
    {
        base.Abandon();
        AudioPlayer.instance?.StopSound(Burning);
        IsInLanding = setFlyDown = false;
        character.jetpakFallCollider.Enabled = false;
    }
}
