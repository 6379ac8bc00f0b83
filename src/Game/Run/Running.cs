namespace LarderLane;

/// <summary>
/// Running on the track. Every step lays track, finds the speed, reads the gestures, moves the runner and leads the camera;
/// what he runs on and how far is counted in <c>Running.Ground.cs</c>.
/// </summary>
public sealed partial class Running : RunMode<Running>
{
    // heights from which a landing counts as one from the jetpack, from the sling, and as one that needs no roll
    const float LowestFlight = 70, HighestFlight = 125, LowestSling = 200, HighestSling = 230, HighestRoll = 160;
    const float StepDown = 2, HighestJump = 20;

    /// <summary>So near he has reached the line where a run begins.</summary>
    const float AtStart = 0.5f;

    public float cameraFOV = 40;
    public bool intro;

    /// <summary>Seconds in which the camera follows down, from the jetpack or sling and from a spring jump.</summary>
    public float transitionTimeFlypack = 1, transitionTimeMax = 1.2f;

    /// <summary>How much faster it catches up after the touch-down.</summary>
    public float speedupTransitionTime = 6, speedupTransitionTimeLow = 10;
    public bool transitionFromHeight, transitionFromSlingHeight, transitionFromPogostick;

    /// <summary>A lane change takes this much of the way ahead, at any speed.</summary>
    public float characterChangeTrackLength = 30;

    Game game => Game.Instance;
    Character character => Character.Instance;
    CharacterRendering characterRendering => CharacterRendering.Instance;
    Transform characterTransform => character.Transform;
    MotionController characterController => Game.Charactercontroller;
    CharacterCamera characterCamera => CharacterCamera.Instance;

    /// <summary>A cut-scene on the roofs leads the runner.</summary>
    public bool Pause { get; set; }

    /// <summary>Until he touches ground the view stays at his height.</summary>
    static bool CutSceneEnded => TimeLineController.instance is { isTimeLineEnd: true };

    bool pause, lastOnGrounded;
    bool _withRoll, _fastTransition;
    float _blendLength, _blendTime;

    protected override void Start()
    {
        character.OnStumble += (_, _, _, _) => characterCamera.CameraShakeController.Shake();
        character.OnLanding += UpdateGroundTag;
        game.OnIntroRun += OnIntroRun;
    }

    // ---- the step

    public override IEnumerator Begin()
    {
        Enter();
        while (true)
        {
            if (!pause)
            {
                // the frame in which it lets him go is still the scene's, or he would move twice in it
                for (bool led = Pause; led;)
                {
                    led = Pause;
                    FollowCutScene();
                    yield return null;
                }
                Step();
            }
            yield return null;
        }
    }

    void Enter()
    {
        inStair = transitionFromHeight = transitionFromSlingHeight = _withRoll = _fastTransition = false;
        _blendLength = _blendTime = 0;
        float y = characterTransform.Position.Y;
        if (y is > LowestFlight and < HighestFlight)
        {
            _blendLength = transitionTimeFlypack;
            transitionFromHeight = true;
        }
        if (y is > LowestSling and < HighestSling)
        {
            _blendLength = transitionTimeFlypack;
            transitionFromSlingHeight = true;
        }
        if (transitionFromPogostick)
        {
            _blendLength = transitionTimeMax;
            transitionFromHeight = true;
            _withRoll = y < HighestRoll;
        }
        // a leap whose end nobody leads any further would keep the view high and wide
        if (!transitionFromHeight && !transitionFromSlingHeight && characterCamera.CurrentFollowMode == CameraFollowMode.SpringDown)
            characterCamera.SetCameraTransition(CameraFollowMode.SpeedDown, 1);
        character.characterModel.ShowBlobShadow();                  // rides hide it
        character.characterCollider.Enabled = true;
        characterCamera.Enabled = true;
        character.lastGroundedY = _lastHeight = y;                  // rides lift the view with him
        _heightBefore = null;
        lastOnGrounded = characterController.IsGrounded;
        if (!intro) character.StepDown(StepDown);                   // he sets out in the menu's street, where there is nothing to stand on
        tunnelStartPos = Vector3.Zero;
    }

    void Step()
    {
        if (!intro && !game.goingBackToCheckpoint)
        {
            game.LayTrackChunks();
            ChooseSpeed();
            game.HandleControls();
            character.ApplyGravity();
            character.MoveForward();
        }
        bool grounded = characterController.IsGrounded;
        if (character.IsGrounded.Value && transitionFromHeight)
            _blendLength -= Time.Delta * (_withRoll ? speedupTransitionTimeLow : speedupTransitionTime);
        if (character.IsGrounded.Value && transitionFromSlingHeight) _blendLength -= Time.Delta * speedupTransitionTimeLow;

        float height = CameraHeight(grounded);
        lastOnGrounded = grounded;
        float way = (character.z - tunnelStartPos.Z) / tunnelTotalDistance;
        characterCamera.CurrentTunnelProgress = characterCamera.SubwayEnterCameraProgress = characterCamera.SubwayExitCameraProgress = way;
        if (character.isInsideSubway) characterCamera.MaxCameraHeight = character.subwayMaxY;
        LeadCamera(grounded, height);

        if (intro)
        {
            if (characterTransform.Position.Z <= -AtStart) return;
            IntroEnd();                                             // his first own step is the next, or he would stand for a frame
            ChooseSpeed();
            return;
        }
        character.CheckInAirJump();
        game.UpdateMeters();
        UpdateInAirRunPosition();
        UpdateRunStateMeters();
    }

    void FollowCutScene()
    {
        if (TimeLineCharacter.instance?.Of(PlayerInfo.Instance.currentCharacter) is { } actor)
        {
            var at = actor.Position;
            character.z = at.Z;
            characterTransform.Position = at;
            characterCamera.UpdatePosition(at, Quaternion.Identity, Time.Delta, false);
        }
        game.LayTrackChunks();
        game.UpdateMeters();
    }

    void ChooseSpeed()
    {
        if (game.IsStartChangeSpeed && game.speedConfig is { } zone)
        {
            float start = game.StartChangeLevelSpeed;
            float change = zone.changeType == SpeedChangeType.AddSpeed ? zone.addSpeed : zone.targetSpeed - start;
            game.currentSpeed = start + zone.speedToTargetCurved.Evaluate((Time.Now - game.StartChangeTime) / zone.changeDuration) * change;
            characterCamera.SetCameraTransition(change > 0 ? CameraFollowMode.SpeedUpEndless : CameraFollowMode.SpeedDownEndless, 1);
        }
        else if (game.IsEndChangeSpeed && game.speedConfig is { } left)
        {
            float since = Time.Now - game.EndChangeTime;
            game.currentSpeed = game.currentLevelSpeed
                + left.speedToNormalCurved.Evaluate(since / left.endDuration) * (game.EndChangeLevelSpeed - game.currentLevelSpeed);
            if (since >= left.endDuration)
            {
                character.NotifyOnSpeedupEndlessEnd(true);
                game.IsEndChangeSpeed = false;
            }
            characterCamera.SetCameraTransition(CameraFollowMode.SpeedChangeEnd, 1);
        }
        else game.currentSpeed = game.mineOneWay ? game.MineEnterSpeed : game.currentLevelSpeed;
    }

    // ---- the camera

    /// <summary>The view's height before the runner touched an obstacle on his way over it; it stays there until he is on a road again.</summary>
    float? _heightBefore;
    float _lastHeight, _followed;

    /// <summary>Nobody falls faster in a frame.</summary>
    const float MostStep = 5;

    float CameraHeight(bool grounded)
    {
        if (grounded && !lastOnGrounded) _heightBefore = IsOnObstacle() ? _heightBefore ?? _lastHeight : null;
        else if (!grounded && characterTransform.Position.Y > _lastHeight + HighestJump && Below() is { } road
            && road.Point.Y > _lastHeight + HighestJump)
        {
            _heightBefore = null;                                   // or the roof below him would fill the picture until he lands on it
            character.lastGroundedY = road.Point.Y;
        }
        float height = FollowedHeight(grounded);
        _lastHeight = _heightBefore is { } before ? MathF.Min(before, height) : height;
        // who leaps from an obstacle gets higher than the view reaches: it follows him up to that obstacle's height
        return MathF.Max(_lastHeight, MathF.Min(height, 2 * (characterTransform.Position.Y - HighestJump)));
    }

    bool IsOnObstacle() => Below()?.Collider.Tag is Tags.HitSmallCar or Tags.HitMovingSmallCar or Tags.HitBarrier;
    RayHit? Below() => Character.Below(characterTransform.Position + Vector3.UnitY);

    /// <summary>Jumps don't lift the view; new ground and falls do move it.</summary>
    float FollowedHeight(bool grounded)
    {
        float y = characterTransform.Position.Y, last = character.lastGroundedY;
        if (game.goingBackToCheckpoint) return last;
        if (inStair && !grounded) return MathF.Min(y, GetStairYAtZ(character.z));
        if (character.InSuperShoesJump && !transitionFromHeight) return (y + last) / 2;
        if (grounded) return !lastOnGrounded || CutSceneEnded ? y : last;
        return y < last || CutSceneEnded ? y : last;
    }

    void LeadCamera(bool grounded, float height)
    {
        bool blendHeight = false;
        if (CutSceneEnded)
        {
            if (grounded) TimeLineController.instance!.isTimeLineEnd = false;
        }
        else if (transitionFromHeight || transitionFromSlingHeight) height = FollowDown(grounded, height);
        else if (_fastTransition)
        {
            _blendTime += 2 * Time.Delta;
            ShowBlend();
            if (_blendTime >= _blendLength) _fastTransition = false;
        }
        else blendHeight = true;
        // on the way out of a leap the view follows him at once, but not onto a roof
        if (!blendHeight && MathF.Abs(height - _followed) > MostStep) characterCamera.BeginRide(height);
        _followed = height;
        characterCamera.UpdatePosition(characterTransform.Position with { Y = height }, Quaternion.Identity, Time.Delta, blendHeight);
    }

    float FollowDown(bool grounded, float height)
    {
        _blendTime += Time.Delta;
        ShowBlend();
        if (_withRoll || !transitionFromHeight)
        {
            _withRoll = false;
            characterCamera.SetCameraTransition(CameraFollowMode.SpringDown, 1);
        }
        else transitionFromPogostick = false;
        if (!character.IsGrounded.Value && !(character.inAirJump && grounded)) return height;
        transitionFromHeight = transitionFromSlingHeight = transitionFromPogostick = _withRoll = false;
        _fastTransition = true;
        character.ForceLeaveSubway();
        return characterTransform.Position.Y;
    }

    void ShowBlend() => characterCamera.CurrentSpringProgress = _blendLength > 0 ? Maths.Clamp01(_blendTime / _blendLength) : 1;

    // ---- gestures and hits

    public override void HandleSwipe(SwipeDir swipeDir, bool withoutCtl)
    {
        if (Game.Handoutctl && !withoutCtl)
        {
            Game.tutorialSwipeDir = swipeDir;
            return;
        }
        if (intro || game.mineOneWay || MineCar.Instance.InMinCar && game.IsStartChangeSpeed) return;
        switch (swipeDir)
        {
            case SwipeDir.Up when !inStair:
                character.Jump();
                break;
            case SwipeDir.Down:
                character.Roll();
                break;
            case SwipeDir.Left or SwipeDir.Right:
                if (character.CanWallWithSwipeDir(swipeDir) is { } wall) game.OnStartWall(swipeDir, wall);
                else character.ChangeTrack(swipeDir == SwipeDir.Left ? -1 : 1, characterChangeTrackLength / game.currentSpeed, false, false);
                break;
        }
    }

    public override void HandleDoubleTap() { }

    public override void Abandon() => TimeLineController.instance?.Abandon();

    public override void HandleCriticalHit(bool isShake)
    {
        if (isShake) characterCamera.CameraShakeController.Shake();
        game.WillDie();
        characterRendering.StopSpeedUpEffectWhenDie();
    }

    // ---- the intro

    void OnIntroRun()
    {
        intro = true;
        transitionFromPogostick = false;                            // the last run may have ended in a fall
        _heightBefore = null;
        _lastHeight = 0;
        game.topMenu.AddPlayerOnStopEvent(IntroEnd);
    }

    void IntroEnd()
    {
        intro = game.InStartGameTime = false;
        characterTransform.Rotation = Quaternion.Identity;
        if (character.isStumbling) character.StopStumble();
        game.GameStart();
        game.topMenu.RemovePlayerOnStopEvent(IntroEnd);
    }
}
