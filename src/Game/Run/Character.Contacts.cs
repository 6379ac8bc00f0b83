namespace LarderLane;

/// <summary>Sorts what the runner touches: zones, pickups, obstacles. The first rule that fits wins.</summary>
partial class Character
{
    /// <summary>The camera stays this far below the roof of an underground zone.</summary>
    const float BelowSubwayRoof = 3;

    readonly HashSet<Collider> subwayColliders = [], underpassColliders = [], onewayColliders = [], speedupColliders = [];

    public bool isInsideSubway, isInsideUnderpass, isInOneway, isInspeedup;
    public float subwayMaxY;

    /// <summary>The lane of the one-way corridor the runner is in.</summary>
    public int onewayId;

    public ObstacleType lastObstacleTriggerType;
    public int lastObstacleTriggerTrackIndex;

    public bool IsInsideSubway => isInsideSubway;
    public bool IsInsideUnderpass => isInsideUnderpass;
    public bool IsInspeedup => isInspeedup;

    public override void OnCharacterColliderEnter(Collider other)
    {
        if (!game.IsInGame.Value || EnterZone(other)) return;
        if (stopColliding || other.Object.Layer == Layers.KeepOnHelmet) return;
        if (other.IsTrigger && other.GetInChildren<IPickup>() is { } pickup)            // a tram carries coins on its roof
            NotifyPickup(pickup);
        else if (other.Get<Spline>() is { } spline && other.Get<CurvedCameraConfig>() is { } cameras)
            EnterCurvedRunway(other, spline, cameras);
        else if (other.Get<SpeedChangeConfig>() is { } zone)
            EnterSpeedZone(other, zone);
        else if (other.GetInChildren<ITouchByCharacter>() is { } touched)
            touched.BeTouched();
        else if (other.Get<Wall>() is { } wall)
        {
            walls[wall.swipeDir == SwipeDir.Left ? 0 : 1] = wall;
            wall.OnTrigger();
        }
        else if (other.Object.Layer == Layers.Default)
            EnterService(other);
        else if (other.IsTrigger)
            EnterSoftObstacle(other);
        else
            HitObstacle(other);
    }

    bool EnterZone(Collider other)
    {
        switch (other.Object.Tag)
        {
            case Tags.Underpass:
                underpassColliders.Add(other);
                isInsideUnderpass = true;
                return true;
            case Tags.Subway:
                subwayColliders.Add(other);
                isInsideSubway = true;
                subwayMaxY = other.Bounds.Max.Y - BelowSubwayRoof;
                return true;
            case Tags.OneWay when !game.IsInFlypackMode:
                onewayColliders.Add(other);
                isInOneway = true;
                onewayId = (int)MathF.Floor(other.Bounds.Center.X / Track.LaneWidth) + 1;
                game.curNoSwipeDir = SwipeDir.None;
                if (other.Name == "mineOneway") game.mineOneWay = true;
                return true;
            case Tags.Speedup:
                speedupColliders.Add(other);
                isInspeedup = true;
                game.StartSpeedUp();
                return true;
            default:
                return false;
        }
    }

    /// <summary>Marks on the way that do the runner no harm.</summary>
    void EnterService(Collider other)
    {
        if (!other.IsTrigger) return;
        if (characterController.IsGrounded) IsGrounded.Value = true;
        EndFlightAt(other);
        var passing = ObstacleTypeByTag(other.Object.Tag);
        if (passing == ObstacleType.None) return;
        lastObstacleTriggerType = passing;
        lastObstacleTriggerTrackIndex = trackIndex;
    }

    static void EndFlightAt(Collider other)
    {
        if (other.Name == "JetpakFall" && Flypack.Instance.isActive) Flypack.Instance.EndFly();
    }

    void EnterSoftObstacle(Collider other)
    {
        switch (other.Name)
        {
            case "bush":
                HandleStumble(StumbleType.Bush, StumbleHorizontalHit.Center, StumbleVerticalHit.Lower, other.Name);
                break;
            case "water":
                lastHitTag = other.Object.Tag;
                FallIntoWater();
                NotifyCriticalHit();
                break;
            default:
                HandleStumble(StumbleType.Normal, StumbleHorizontalHit.Center, StumbleVerticalHit.Middle, other.Name);
                break;
        }
    }

    public override void OnCharacterColliderExit(Collider other)
    {
        switch (other.Object.Tag)
        {
            case Tags.Underpass:
                if (underpassColliders.Remove(other)) isInsideUnderpass = underpassColliders.Count > 0;
                return;
            case Tags.Subway:
                if (!subwayColliders.Remove(other)) return;
                isInsideSubway = subwayColliders.Count > 0;
                if (!isInsideSubway) characterCamera.SetMaxCameraHeight(-1);                // the next ramp lifts the view again
                return;
            case Tags.Speedup:
                if (speedupColliders.Remove(other)) isInspeedup = speedupColliders.Count > 0;
                return;
            case Tags.OneWay:
                if (!onewayColliders.Remove(other)) return;
                isInOneway = onewayColliders.Count > 0;
                game.curNoSwipeDir = SwipeDir.None;
                game.mineOneWay = false;
                return;
        }
        if (other.Get<SpeedChangeConfig>() is { } zone && !CurvedRunway.Instance.isActive)
        {
            game.IsStartChangeSpeed = false;
            game.IsEndChangeSpeed = true;
            game.EndChangeLevelSpeed = game.currentSpeed;
            game.EndChangeTime = Time.Now;
            game.speedConfig = zone;
            NotifyOnSpeedupEndlessStartStop();
            return;
        }
        var passed = ObstacleTypeByTag(other.Object.Tag);
        if (passed == ObstacleType.None || passed != lastObstacleTriggerType || lastObstacleTriggerTrackIndex != trackIndex) return;
        OnPassedObstacle?.Invoke(passed);
        if (passed == ObstacleType.RollBarrier) OnRollGuard?.Invoke();
    }

    public void OnJetpakFallColliderEnter(Collider other)
    {
        if (!game.IsInGame.Value || stopColliding || other.Object.Layer != Layers.Default || !other.IsTrigger) return;
        EndFlightAt(other);
        if (other.Get<MineCarPickUP>() is { } cart) NotifyPickup(cart);
    }

    public void OnJetpakFallColliderExit(Collider other) { }

    public ObstacleType ObstacleTypeByTag(string tag) => tag switch
    {
        Tags.JumpTrain => ObstacleType.JumpTrain,
        Tags.RollBarrier => ObstacleType.RollBarrier,
        Tags.JumpBarrier => ObstacleType.JumpBarrier,
        Tags.JumpHighBarrier => ObstacleType.JumpHighBarrier,
        _ => ObstacleType.None,
    };

    public void NotifyPickup(IPickup? pickup) => pickup?.NotifyPickup(CharacterPickupParticleSystem!);

    void EnterCurvedRunway(Collider other, Spline spline, CurvedCameraConfig cameras)
    {
        var runway = CurvedRunway.Instance;
        if (other.Get<AudioSource>() is { } sound) runway.curvedAudioSource = sound;
        runway.isActive = true;
        runway.spline = spline;
        runway.curvedCameraConfig = cameras;
        game.ChangeState(runway);
    }

    void EnterSpeedZone(Collider other, SpeedChangeConfig zone)
    {
        if (LocalDB.soundOn) other.Get<AudioSource>()?.Play();
        if (CharacterRendering.Instance.souceNames is { } voice)
            AudioPlayer.Instance?.PlayCharModelSound(voice.SprintOf(zone.audioType), true);
        game.StartChangeLevelSpeed = game.currentLevelSpeed;
        SetSpeedChangeType(zone);
        game.IsStartChangeSpeed = true;
        game.IsEndChangeSpeed = false;
        game.StartChangeTime = Time.Now;
        game.speedConfig = zone;
        NotifyOnSpeedupEndlessStart(zone.targetSpeed > game.currentLevelSpeed);
    }

    /// <summary>Gives the camera the zone's own framing.</summary>
    public void SetSpeedChangeType(SpeedChangeConfig zone)
    {
        bool faster = zone.changeType == SpeedChangeType.AddSpeed ? zone.addSpeed > 0 : zone.targetSpeed > game.StartChangeLevelSpeed;
        if (faster) characterCamera.SetSpeedUpEndlessCamera(zone.currentCameraConfig);
        else characterCamera.SetSpeedDownEndlessCamera(zone.currentCameraConfig);
    }

    /// <summary>After a landing from a flight the runner may already be past the zone's exit.</summary>
    public void ForceLeaveSubway()
    {
        subwayColliders.Clear();
        isInsideSubway = false;
    }

    public void ResetOneway()
    {
        onewayColliders.Clear();
        isInOneway = false;
    }

    /// <summary>Nothing on the way touches him until his body is switched on again, so no zone would tell him that he has left it.</summary>
    public void SwitchOffBody()
    {
        characterCollider.Enabled = false;
        LeaveZones();
        if (!game.IsStartChangeSpeed && !game.IsEndChangeSpeed) return;
        game.IsStartChangeSpeed = game.IsEndChangeSpeed = false;
        NotifyOnSpeedupEndlessEnd(true);
    }

    void LeaveZones()
    {
        ForceLeaveSubway();
        ResetOneway();
        underpassColliders.Clear();
        speedupColliders.Clear();
        isInsideUnderpass = isInspeedup = false;
    }

    void ForgetZones()
    {
        LeaveZones();
        onewayId = -1;
        walls[0] = walls[1] = null;
    }
}
