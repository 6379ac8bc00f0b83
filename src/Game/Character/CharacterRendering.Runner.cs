/*
 * Answers the runner's own events, from lane changes and jumps to stumbles, death and revival,
 * with voices, sounds, clips and effects. A handler usually fades in the clip for the move and
 * queues the one that follows, and some pass the same names on to a helmet or raft. Rolls and
 * held-up bags run as coroutines that watch their clip and clean up when it ends or is faded out.
 * While isRolling or isOnGetCardBaging is set, other handlers hold back, so those flags must be
 * cleared on every way out.
 */
namespace LarderLane;

/// <summary>How the runner's own moves look: lanes, jumps, rolls, stumbles and the ends of a run.</summary>
partial class CharacterRendering
{
    const float UsualFade = 0.3f;

    /// <summary>The fade into the run behind a dodge; a helmet needs longer.</summary>
    const float DodgeToRun = 0.02f, DodgeToRunInHelmet = 0.4f;

    float AfterDodge => game.attachment.IsActive(helmet) ? DodgeToRunInHelmet : DodgeToRun;

    // ---- lanes

    void OnChangeTrack(OnChangeTrackDirection direction)
    {
        const float secondsOffTheRails = 1.5f;
        // Off the rails the cart makes no running noise; the delayed call turns it on again after
        // 1.5 seconds.
        if (mineCar.InMinCar)
        {
            Say(souceNames.MineChangeTrack);
            mineCar.PlayMineRunSound = false;
            StartRoutine(DelayInvoke.start(() => mineCar.PlayMineRunSound = true, secondsOffTheRails));
        }
        else Say(souceNames.ChangeTrack);
        AudioPlayer.Instance?.PlaySound("Zintra_Hr_run_dodge", direction == OnChangeTrackDirection.Right ? 1.05f : 0.95f, character.Transform.Position);
        // In the air or on a spring jump no dodge clip is played. In the middle of a normal jump
        // the block below is skipped too, and the jump clip goes on undisturbed.
        if (characterController.IsGrounded && !springJump.isActive)
        {
            string dodge = direction == OnChangeTrackDirection.Right ? animations.DodgeRight : animations.DodgeLeft;
            SetSpeed(dodge, game.DefaultSpeedForAnimation);
            Fade(dodge, DodgeToRun);
            Mirror(dodge, DodgeToRun, true);
        }
        if (!character.isJumping || characterController.IsGrounded)     // in the frame of his landing he is both
        {
            string run = animations.Run;
            Queue(run, AfterDodge);
            MirrorQueued(run, DodgeToRun, true);
        }
        UIEffectsManage.Instance?.Play_Char_Dodge();
    }

    void OnBackRun()
    {
        if (character.isRolling || character.isJumping || character.isOnGetCardBaging || isOnWaterBoard || !character.IsGrounded.Value) return;
        string back = animations.BackRun;
        // The clip and the run queued behind it both take the normalized game speed, so the pace
        // does not jump between them.
        SetSpeed(back, game.NormalizedGameSpeed);
        Fade(back, 0.02f);
        Queue(RunAt(game.NormalizedGameSpeed), 0.02f);
    }

    // ---- up and down

    void OnJump()
    {
        const float fade = 0.15f, ViewOnHighJump = 7;
        Say(souceNames.Jump);
        if (mineCar.InMinCar) mineCar.PlayMineRunSound = false;
        else AudioPlayer.Instance?.PlaySound("jump_hop", true);
        jumpAnimation = animations.Jump;
        // The name is kept in a field because OnHangtime may need the same clip again later in
        // this jump.
        hangtimeAnimation = animations.Hangtime;
        Fade(jumpAnimation, fade);
        Queue(hangtimeAnimation, fade);                             // from a high place he is longer in the air than the clip
        if (superShoes.IsActive)
        {
            characterRenderingEffects.PlaySuperShoesJumpEffect();
            characterCamera.CameraBreath?.Push(ViewOnHighJump);
        }
        else UIEffectsManage.Instance?.Play_Char_Jump();
        Mirror(jumpAnimation, fade, true);
    }

    void OnHangtime()
    {
        if (character.isRolling || character.isOnGetCardBaging) return;
        // With a helmet on, the clip chosen by OnJump is kept. Without one, or if none has been
        // stored yet, a name is read afresh.
        if (!helmet.IsActive || hangtimeAnimation == "") hangtimeAnimation = animations.Hangtime;
        Fade(hangtimeAnimation);
        Mirror(hangtimeAnimation, UsualFade);
    }

    void OnLanding(Transform characterTransform)
    {
        if (FallingRun.Instance.isInStumble) return;
        string run = RunAt(game.DefaultSpeedForAnimation);
        // This stands before the next return on purpose: OnJump silenced the cart, and the noise
        // has to come back even if he lands in a roll.
        if (mineCar.InMinCar) mineCar.PlayMineRunSound = true;
        if (character.isRolling || character.isOnGetCardBaging) return;
        // Without helmet or raft the short way is enough: land, then run, with nothing passed to
        // Mirror.
        if (!helmet.IsActive && !raft.IsActive)
        {
            characterRenderingEffects.PlaySuperShoesJumpLandEffect();
            Fade(animations.Land, 0.05f);
            Queue(run, 0.1f);
            return;
        }
        const float toLand = 0.1f, toRun = 0.2f;
        bool slides = character.IsAboveGround && !mineCar.InMinCar;
        if (slides) run = animations.Grind;
        // The landing for a slide is found by name, so a grind clip needs a partner with this
        // ending: "grind" would need "grind_land".
        string land = slides ? run + "_land" : animations.Land;
        Fade(land, toLand);
        Queue(run, toRun);
        Mirror(land, toLand);
        MirrorQueued(run, toRun);
    }

    void OnRun()
    {
        // The states that own the body's clip are turned away here, so callers can ask for the run
        // at any time without checking first.
        if (character.isFalling || character.isJumping || character.isOnGetCardBaging || !game.IsInRunningMode) return;
        string run = animations.Run;
        if (!characterController.IsGrounded) return;
        SetSpeed(run, game.DefaultSpeedForAnimation);
        Settle(run);
        Mirror(run, UsualFade);
    }

    void OnRoll()
    {
        if (!mineCar.InMinCar) Say(souceNames.Roll);
        AudioPlayer.Instance?.PlaySound("roll_tuck", true);
        // An older roll must be stopped first. Its routine would otherwise reach EndRollAnim in
        // the middle of the new roll and make the runner tall too early.
        onRollPlayAnimCoroutine?.Stop();
        onRollPlayAnimCoroutine = StartRoutine(OnRollPlayAnim());
    }

    /// <summary>The runner is small for as long as the clip plays: a jump that fades it out makes him tall again.</summary>
    IEnumerator OnRollPlayAnim()
    {
        const float toRoll = 0.1f, toRunWithCompanion = 0.2f;
        isRolling = true;
        string roll = animations.Roll, run = RunAt(game.DefaultSpeedForAnimation);
        UIEffectsManage.Instance?.Play_Char_Slide();
        Fade(roll, toRoll);
        bool accompanied = raft.IsActive || helmet.IsActive;
        Queue(run, accompanied ? toRunWithCompanion : toRoll);
        if (accompanied)
        {
            // The raft goes before the helmet when both are active; only one of them gets the
            // roll.
            var companion = raft.IsActive ? raftAnimation : helmetAnimation;
            FadeOn(companion, roll, toRoll);
            QueueOn(companion, run, toRunWithCompanion);
        }
        // Three things end the wait: the clip's time is up, someone else called EndRollAnim, or
        // the clip is no longer enabled. A clip the player lacks ends it at once.
        float end = Time.Now + LengthOf(roll);
        while (Time.Now < end && isRolling && characterAnimation[roll] is { Enabled: true }) yield return null;
        EndRollAnim();
        GoOnWith(run);
    }

    public void EndRollAnim()
    {
        // When this is called from outside the routine, the cleared flag also ends the routine's
        // wait at its next check.
        isRolling = false;
        character.EndRoll();
        onRollPlayAnimCoroutine = null;
    }

    // ---- stumbles and hits

    void OnStumble(Character.StumbleType stumbleType, Character.StumbleHorizontalHit horizontalHit, Character.StumbleVerticalHit verticalHit,
        string colliderName)
    {
        Say(souceNames.Stumble);
        AudioPlayer.Instance?.PlaySound("stumble_bump", true);
        // The first match wins, so the order matters. A second stumble while running comes before
        // all else, and a bush hit on the left is still a light stumble because its type is tested
        // before the side. HitFront is left with central hits that are not low.
        if (character.isStumbling && game.IsInRunningMode) Play(animations.HitLower);
        else if (stumbleType == Character.StumbleType.Bush || colliderName is "lightSignal" or "powerbox") StumbleLightly();
        else if (stumbleType == Character.StumbleType.Side) GrazeSide(horizontalHit);
        else if (horizontalHit != Character.StumbleHorizontalHit.Center) HitSide(horizontalHit);
        else if (verticalHit == Character.StumbleVerticalHit.Lower) StumbleLightly();
        else HitFront(verticalHit);
    }

    void StumbleLightly()
    {
        Fade(animations.StumbleMix, 0.05f);
        // A dead runner gets no run clip queued, or he would get up and run on after the stumble.
        // HitSide keeps the same rule.
        if (!game.isDead) Queue(animations.Run, 0.5f);
    }

    void GrazeSide(Character.StumbleHorizontalHit hit)
    {
        const float fade = 0.2f;
        // A helmet and the flying or bouncing modes keep their own clip and show no graze. The run
        // is queued below all the same, unless he is jumping.
        if (!game.attachment.IsActive(helmet) && !game.IsInFlypackMode && !game.IsInSpringJumpMode && !game.IsInBoundJumpMode)
        {
            if (hit is Character.StumbleHorizontalHit.Left or Character.StumbleHorizontalHit.LeftCorner) Fade(animations.StumbleLeftSide, fade);
            if (hit is Character.StumbleHorizontalHit.Right or Character.StumbleHorizontalHit.RightCorner) Fade(animations.StumbleRightSide, fade);
        }
        if (!character.isJumping) Queue(animations.Run, AfterDodge);
    }

    void HitSide(Character.StumbleHorizontalHit hit)
    {
        bool inHelmet = game.attachment.IsActive(helmet);
        switch (hit)
        {
            case Character.StumbleHorizontalHit.Left:
                // In a helmet a full side hit borrows the corner clip, so both kinds of hit look
                // alike on that side.
                Play(inHelmet ? animations.StumbleLeftCorner : animations.StumbleLeftSide);
                break;
            case Character.StumbleHorizontalHit.LeftCorner:
                Play(animations.StumbleLeftCorner);
                break;
            case Character.StumbleHorizontalHit.RightCorner:
                Play(animations.StumbleRightCorner);
                break;
            case Character.StumbleHorizontalHit.Right:
                Play(inHelmet ? animations.StumbleRightCorner : animations.StumbleRightSide);
                break;
        }
        if (!game.isDead) Queue(animations.Run, 0);
    }

    /// <summary>Nothing comes after it: the run is over.</summary>
    void HitFront(Character.StumbleVerticalHit hit)
    {
        Fade(hit == Character.StumbleVerticalHit.Upper ? animations.HitUpper : animations.HitMid, 0.07f);
        LoseTowGear();
        // LoseTowGear hides the gear but leaves sharkRun as it is, so the mode can still be asked
        // for here.
        if (hit == Character.StumbleVerticalHit.Middle && sharkRun.isActive) StartRoutine(CheckShowTuPaoPao(animations.HitMid));
    }

    /// <summary>The runner flies at the camera.</summary>
    void OnHitByTrain()
    {
        const float seconds = 0.5f;
        Say(souceNames.HitOver);
        characterAnimation.Stop();
        Play(animations.HitMoving);
        LoseTowGear();
        // The start is fixed at the moment of the hit, while the target is worked out from the
        // camera at each step. He therefore ends 10 below the camera and 20 further along Z even
        // if it moves.
        var from = character.Transform.Position;
        CtlCharacterShadow(false);
        StartRoutine(myTween.To(seconds,
            t => character.Transform.Position = Vector3.Lerp(from, characterCamera.Transform.Position + new Vector3(0, -10, 20), t)));
    }

    void OnFallIntoWater()
    {
        const int cityOnTheWater = 3;
        Say(mineCar.InMinCar ? souceNames.MineFall : souceNames.Fall);
        Play(mineCar.InMinCar ? animations.MineFalling : animations.FallWater);
        // The splash belongs to one city only and comes at three quarters of the fall: after 1.5
        // seconds for a clip of 2.
        if (TrackController.Instance.currentTrack?.city.order == cityOnTheWater)
            StartRoutine(DelayInvoke.start(static () => UIEffectsManage.Instance?.Play_CharFallInWater(), 0.75f * LengthOf(animations.FallWater)));
    }

    void OnHitByFire() => Fade(animations.DeathFire, 0.01f);

    void OnRevive()
    {
        const string holdMagnet = "hold_magnet";
        // This comes first, because a tween or wait left over from the death would go on moving or
        // animating the revived runner.
        StopAllRoutines();
        ForgetWaterBoards();
        if (caught != null) caught.Enabled = false;
        ShowJetpack(false);
        ShowPogostick(false);
        OnJump();
        // HitFront and OnHitByTrain took board and handle away. The shark run is still on, so both
        // come back at once, without the start clip.
        if (sharkRun.isActive) ShowTowGear(true, true);
        CtlCharacterShadow(true);
        // The arm is held out only with an active magnet, outside the cart, and if the player has
        // such a clip.
        if (!CoinMagnet.Instance.IsActive || mineCar.InMinCar || characterAnimation[holdMagnet] is not { } arm) return;
        arm.Enabled = true;
        characterAnimation.Play(holdMagnet);
    }

    // ---- the run

    void OnChangeIsGrounded(bool grounded)
    {
        if (characterModel.shadow is { } shadow) shadow.Enabled = grounded;
    }

    void OnGameStart()
    {
        Fade(RunAt(game.DefaultSpeedForAnimation), 0.1f);
        Die.Instance.RelayTimes = 1;
    }

    void OnIntroRun()
    {
        changeCharModel?.LearnRides();
        ForgetWaterBoards();
        characterModel.Object.LocalPosition = Vector3.Zero;
        // Without a start scene controller the value is null, which matches neither number, so
        // there is no snow.
        ActivateSnow(StartScenesCtl.Instance?.m_startScene is 0 or 7);
        OnSwitchToRunning();
    }

    void OnStageMenuSequence()
    {
        if (caught != null) caught.Enabled = false;
        characterAnimation.Transform.LocalRotation = Quaternion.Identity;
    }

    void IsInGame_OnChange(bool inGame)
    {
        if (inGame) return;
        // Both stops are called whether or not their mode was on, so each must be able to run
        // without a start before it.
        FlypackOnStop();
        SpringJumpOnStop();
    }

    void OnTutorialMoveBackToCheckPoint(float duration) => Fade(animations.Run, duration);
    void OnTutorialStartFromCheckPoint() => Play(animations.Run);

    // ---- zones of higher speed

    void OnSpeedupEndlessStart()
    {
        if (!curvedRunway.isActive) Say(souceNames.SprintNormal);
        // In the cart the particles and the start sound are left out, but the fast clip below is
        // used in both cases.
        if (!mineCar.InMinCar)
        {
            characterRenderingEffects.SetSpeedupEndlessActive();
            AudioPlayer.Instance?.PlaySound("sprint_start", true);
        }
        OnMineCarSpeedupEndlessStart();
    }

    void OnMineCarSpeedupEndlessStart() => Settle(animations.SpeedUpEndless, 0.2f);

    void OnSpeedupEndlessEnd()
    {
        characterRenderingEffects.SetSpeedupEndlessDeactive();
        Settle(animations.Run, 0.5f);
    }

    void OnSpeedupEndlessStartStop() => characterRenderingEffects.StartSpeedUpEndlessStop();

    // ---- bags and baskets are held up for a moment

    public void OnGetCardBagAnim() => StartRoutine(HoldUp(animations.GetCardBagAni));
    public void OnGetFoodBasketAnim() => StartRoutine(HoldUp(animations.GetFoodBasketAni));

    IEnumerator HoldUp(string clip)
    {
        const float highest = 80, fade = 0.1f;
        string run = RunAt(game.DefaultSpeedForAnimation);
        // He can't hold anything up this high, in a roll, while carried or on a water board. The
        // routine then waits one frame and goes through the same ending as a finished clip.
        if (character.Transform.Position.Y >= highest || character.isRolling || IsCarried || isOnWaterBoard) yield return null;
        else
        {
            // While this is set, OnRun, OnLanding, OnHangtime and OnBackRun leave the clip alone.
            character.isOnGetCardBaging = true;
            Fade(clip, fade);
            Queue(run, fade);
            // The wait ends early if the flag is cleared from outside or another clip has faded
            // this one out, so the flag does not outlast what is seen.
            float end = Time.Now + LengthOf(clip);
            while (Time.Now < end && character.isOnGetCardBaging && characterAnimation[clip] is { Enabled: true }) yield return null;
        }
        character.isOnGetCardBaging = false;
        GoOnWith(run);
    }
}
