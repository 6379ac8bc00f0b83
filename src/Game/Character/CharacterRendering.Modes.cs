/*
 * Changes the runner's clips, meshes and particles when a power-up or special run starts, moves on
 * or stops. Start handlers usually switch the model through changeCharModel and then fade in a
 * clip; several stop handlers hide their gear and let BackToBase choose the look that returns.
 * Timed stretches such as the shark start or the falling landing run as coroutines, which
 * StopAllRoutines cuts off before their last steps. The raft players, the saved particle pose and
 * the water board flags are shared, so the handler that sets them has to run before those that
 * read them.
 */
namespace LarderLane;

/// <summary>How power-ups and the special ways of running look.</summary>
partial class CharacterRendering
{
    // ---- the end of a mode: helmet, super shoes or plain running come back, and something leads over to them

    void BackToBase(Action? afterShoes, Action? afterRunning, bool mayBeInCart = false)
    {
        // The order of the tests is the priority: helmet, then super shoes, then cart, then plain
        // running. The callbacks belong to shoes and running only. With helmet and shoes both
        // active, OnEndRaft restores the helmet and OnJump is not called.
        if (helmet.IsActive) OnSwitchToHelmet(currentHelmet);
        else if (superShoes.IsActive)
        {
            OnSwitchToSuperShoes();
            afterShoes?.Invoke();
        }
        else if (mayBeInCart && mineCar.InMinCar) OnSwitchMineCarRun();
        else
        {
            OnSwitchToRunning();
            afterRunning?.Invoke();
        }
    }

    void OnSwitchMineCarRun() => changeCharModel!.OnSwitchMineCarRun();

    void OnEndRaft()
    {
        // The raft's references are dropped first, so that a jump started by BackToBase no longer
        // finds the old raft's player.
        ToggleRaft(null);
        BackToBase(OnJump, OnJump);
    }

    void OnMineBoundStop() => BackToBase(OnHangtime, OnHangtime, mayBeInCart: true);

    void SpringJumpOnStop()
    {
        ShowPogostick(false);
        BackToBase(OnHangtime, OnHangtime, mayBeInCart: true);
    }

    void OnSwitchSharkRunStop()
    {
        ShowTowGear(false, false);
        // The lead-over differs here: in super shoes he goes into the hangtime clip, in plain
        // running he makes a whole jump with voice and sound.
        BackToBase(OnHangtime, OnJump);
    }

    // ---- jetpack

    void OnSwitchToFlypack()
    {
        changeCharModel?.OnSwitchToFlypack();
        Say(souceNames.Fly);
        ShowJetpack(true);
        characterRenderingEffects.SetStartParticlesActive();
        Fade(animations.FlyUp);
        characterRenderingEffects.resetParticleFollowPositioin();
    }

    void ShowJetpack(bool on)
    {
        foreach (var part in characterModel.meshFlypack) part.Enabled = on;
        characterRenderingEffects.flypackParticles?.SetActive(on);
        if (characterModel.animFlypack is not { } flames) return;
        // The else also covers switching on without a default clip: the player is then stopped,
        // because there is no name to play.
        if (on && flames.DefaultClip is { } burn) flames.Play(burn.Name);
        else flames.Stop();
    }

    void SpringJumpOnFlyAheadStart()
    {
        // This pose is the base for FlypackOnFlyAheadUpdate, and FlypackOnStop takes the scale
        // back from it. It has to be saved before the first update changes the particles.
        if (characterRenderingEffects.flypackParticles is { } particles)
            (effectInitRot, effectInitScale) = (particles.Transform.Angles, particles.LocalScale);
    }

    /// <summary>The steeper the climb, the longer the flames.</summary>
    void FlypackOnFlyAheadUpdate(float ratio)
    {
        if (characterRenderingEffects.flypackParticles is not { } particles) return;
        // The curve's value is held between 0 and 1, and both offsets start from the saved pose,
        // so they don't add up from frame to frame. A value of 0.5 takes 0.5 off the X angle and
        // adds 1 to the Z scale; the most the scale can gain is 2.
        float v = Maths.Clamp01(jetpackParticleOffsetCurve.Evaluate(ratio));
        particles.Transform.Angles = effectInitRot - new Vector3(v, 0, 0);
        particles.LocalScale = effectInitScale + new Vector3(0, 0, 2 * v);
    }

    void FlypackOnFlyAheadEnd()
    {
        characterRenderingEffects.SetIngParticlesActive();
        Fade(animations.Run);
    }

    void OnStartFlyDown() => Fade(animations.FlyDown);
    void OnHidTurboHeadstartButtons() => characterRenderingEffects.SetEndParticlesActive();

    void FlypackOnFlyEndtoLanding()
    {
        changeCharModel?.FlypackOnFlyEndtoLanding();
        // Only the first landing clip is used. With a null or empty list the clip that is playing
        // goes on.
        if (animations.JetpackLanding is [var landing, ..]) Fade(landing, 0.2f);
    }

    void FlypackOnStop()
    {
        if (characterRenderingEffects.flypackParticles is { } particles) particles.LocalScale = effectInitScale;
        // the end of every run comes here too, flight or not
        if (characterModel.Object.IsActiveInHierarchy && characterModel.meshFlypack.Exists(static part => part.Enabled))
            characterModel.WaitBoomFlyPack();
        // This has to come after the test above, which reads the same Enabled flags that
        // ShowJetpack clears.
        ShowJetpack(false);
        BackToBase(OnHangtime, OnHangtime);
    }

    void HandleOnTurboHeadstart()
    {
        // The roll must be ended by hand before StopAllRoutines, which kills OnRollPlayAnim before
        // it reaches its own EndRollAnim; isRolling would otherwise stay true.
        if (isRolling) EndRollAnim();
        StopAllRoutines();
        // The tween takes the place of the climb's own updates: for one second its progress is fed
        // in as the ratio, with a camera shake at each step.
        StartRoutine(myTween.To(1, t =>
        {
            FlypackOnFlyAheadUpdate(t);
            characterCamera.CameraShakeController.Shake();
        }));
    }

    // ---- springs, trampolines, shoes, speed strips

    void SpringJumpOnStart()
    {
        AudioPlayer.Instance?.PlaySound("pogo_jump", true);
        ShowPogostick(true);
        OnSwitchToPogostickJump();
    }

    void ShowPogostick(bool on)
    {
        if (changeCharModel?.meshPogostick is { } stick) stick.Enabled = on;
    }

    void OnSwitchToPogostickJump()
    {
        changeCharModel?.OnSwitchToPogostickJump();
        Fade(animations.Run);
    }

    void SpringJumpOnHangtime() => Fade(animations.Hangtime, 0.2f);

    void OnMineBoundStart() => OnSwitchToMineBoundJump();

    void OnSwitchToMineBoundJump()
    {
        changeCharModel?.OnSwitchToMineBoundJump();
        Fade(animations.Run);
    }

    void SuperShoesOnStop()
    {
        OnSwitchToRunning();
        // OnRun does nothing while he jumps, falls or is off the ground, so taking off the shoes
        // in the air does not cut the jump clip short.
        OnRun();
    }

    void OnSpeedupStart()
    {
        characterRenderingEffects.SetSpeedupActive();
        FadeWithHelmet(animations.SuperRun, 0.1f);
    }

    void OnSpeedupStop()
    {
        characterRenderingEffects.SetSpeedupDeactive();
        FadeWithHelmet(animations.Run, 0.2f);
    }

    void FadeWithHelmet(string clip, float seconds)
    {
        Fade(clip, seconds);
        // The helmet has a player of its own and gets the same clip with the same fade, which
        // keeps it in step with the body.
        if (helmet.IsActive) FadeOn(helmetAnimation, clip, seconds);
    }

    // ---- raft and mine cart

    void OnSwitchToRaft(SceneObject? model)
    {
        const float fade = 0.2f;
        // ToggleRaft must come first, because it finds the raftAnimation used below. The runner
        // steps on and then runs, while the raft goes straight to the run clip.
        ToggleRaft(model);
        Fade(animations.GetOn, fade);
        string run = animations.Run;
        Queue(run, fade);
        FadeOn(raftAnimation, run, fade);
    }

    void ToggleRaft(SceneObject? model)
    {
        // A null model clears both fields, which is how OnEndRaft lets go of the raft. Otherwise
        // the new rendering is given the runner's player and the raft's own.
        raftAnimation = model?.GetInChildren<ClipPlayer>();
        raftRendering = model?.Get<RaftRendering>();
        raftRendering?.Initialize(characterAnimation, raftAnimation, addedAnimClipsNames);
    }

    void OnMineCarStart()
    {
        if (flypack.isActive) return;                               // he goes on flying, and lands in it
        changeCharModel?.OnSwitchMineCarRun();
        Fade(animations.Run);
    }

    void OnMineCarStop()
    {
        OnSwitchToRunning();
        characterModel.WaitLeaveMineCar();
        // In flight there is no jump out of the cart, just as OnMineCarStart does nothing while
        // the jetpack is active.
        if (!flypack.isActive) character.Jump();
    }

    // ---- walls

    void WallWalkingOnJumpAheadStart(SwipeDir dir)
    {
        // Any direction other than Right is treated as left, here and in OnLeaveWallRun.
        bool right = dir == SwipeDir.Right;
        string up = right ? animations.StartWallRunRight : animations.StartWallRunLeft,
            run = right ? animations.WallRunRight : animations.WallRunLeft;
        Fade(up, 0.1f);
        Queue(run, 0.1f);
        if (!helmet.IsActive) return;
        helmetAnimation?.CrossFade(up, 0.1f);
        helmetAnimation?.CrossFadeQueued(run, 0.1f);
    }

    void WallWalkingOnJumpAheadEnd(SwipeDir dir) { }

    void OnLeaveWallRun(SwipeDir dir)
    {
        string down = dir == SwipeDir.Right ? animations.EndWallRunRight : animations.EndWallRunLeft;
        Fade(down, 0.1f);
        Queue(animations.Hangtime, 0.2f);                           // from a high wall he falls longer than the clip
        if (helmet.IsActive) helmetAnimation?.CrossFade(down, 0.1f);
    }

    // ---- curved runway

    const string RollToRun = "StartCurvedRollToRun";
    const float CurvedFade = 0.2f;

    void CurvedRunwayStart() => Fade(animations.CurvedRun, CurvedFade);
    void CurvedRunwayJump()
    {
        Fade(animations.CurvedJump, CurvedFade);
        Queue(animations.Hangtime, CurvedFade);                     // the clip is shorter than the jump
    }

    void CurvedRunwayRoll() => Fade(animations.CurvedRoll, CurvedFade);
    void CurvedRunwaySprint() => Fade(animations.CurvedSprint, 0.1f);
    void CurvedRunwayHangTime() => Fade(animations.CurvedHangTime, CurvedFade);
    void CurvedRunwayFly() => Fade(animations.CurvedFly, CurvedFade);

    /// <summary>
    /// The routine is started under a name so that CurvedRunwayStop can find and stop it.
    /// </summary>
    void CurvedRunwayRollToRun() =>
        StartRoutine(RollToRun, PlayThen(animations.CurvedRollToRun, 0.02f, () => Fade(animations.CurvedRun, CurvedFade)));
    void CurvedRunwayFlyToHang() => StartRoutine(PlayThen(animations.CurvedFlyToHang, CurvedFade, CurvedRunwayHangTime));
    void CurvedRunwayLanding() => StartRoutine(PlayThen(animations.CurvedLand, CurvedFade, () => Fade(animations.Run, CurvedFade)));

    void CurvedRunwayStop()
    {
        GlobalInit.Log("CurvedRunwayStopAni!!!!");
        // If the roll's follow-up were still waiting, it would fade the curved run back in over
        // the plain run chosen below.
        StopRoutine(RollToRun);
        Fade(animations.Run, 0.5f);
    }

    IEnumerator PlayThen(string clip, float fade, Action next)
    {
        Fade(clip, fade);
        // The time is counted from the start of the fade, and the clip is not watched. When the
        // time is up, next runs whatever is playing by then, so whoever wants to prevent it must
        // stop the routine.
        float end = Time.Now + LengthOf(clip);
        while (Time.Now < end) yield return null;
        next();
    }

    // ---- behind the shark

    void OnSwitchToSharkRun()
    {
        changeCharModel?.OnSwitchSharkRun();
        Fade(animations.SharkStart);
        SharkController.Instance?.PlaySharkAnimation();
        StartRoutine(CheckSkStartTime());
    }

    /// <summary>The first clip keeps time with the shark's leap.</summary>
    IEnumerator CheckSkStartTime()
    {
        // Both marks are in seconds of the clip, not of the game. At a shark speed of 2 the board
        // comes after 0.3 seconds of play and the handle after 0.4.
        const float boardComes = 0.6f, handleComes = 0.8f;
        float allTime = LengthOf(animations.SharkStart);
        sharkRun.isInStart = true;
        for (float factor = 0; factor < allTime;)
        {
            // The speed is read again in each frame, so the runner follows the shark when it
            // changes pace. Without a shark the clip runs at speed 1.
            float speed = SharkController.Instance?.AniSpeed ?? 1;
            SetSpeed(animations.SharkStart, speed);
            factor += Time.Delta * speed;
            ShowTowGear(factor > boardComes, factor > handleComes);
            yield return null;
        }
        sharkRun.isInStart = false;
        Fade(animations.Run);
    }

    internal void ShowTowGear(bool board, bool handle)
    {
        if (changeCharModel?.meshWakeboard is { } deck) deck.Enabled = board;
        // CheckSkStartTime calls this in every frame, so Show is called only when the handle's
        // state really changes.
        if (characterModel.towHandle is { } bar && bar.Object.Active != handle) bar.Show(handle);
    }

    void LoseTowGear()
    {
        if (sharkRun.isActive) ShowTowGear(false, false);
    }

    void OnSwitchSharkExit() => Fade(animations.SharkEnd);
    void OnSwitchSharkStartExit() => StartRoutine(ChangeExitAniSpeed());

    IEnumerator ChangeExitAniSpeed()
    {
        const float letsGo = 3.5f, leavesBoard = 3.65f;
        string skExit = animations.SharkExit;
        Fade(skExit);
        // This is the clip's length at speed 1. The loop below counts game time against it, so it
        // lasts that long even after the clip has been sped up.
        sharkRun.sharkExitAlltime = LengthOf(animations.SharkExit);
        SetSpeed(skExit, 1);
        for (float factor = 0; factor < sharkRun.sharkExitAlltime;)
        {
            factor += Time.Delta;
            // The shark's exit frame is turned into seconds by the clip's frame rate: frame 45 at
            // 30 frames a second is passed after 1.5 seconds.
            if (SharkController.Instance is { } shark && characterAnimation[skExit] is { } state && factor > shark.exitFrame / state.FrameRate)
            {
                state.Speed = shark.exitSpeed;
                shark.changeExitAniSpeed = true;
                // The gear goes by the clip's own position, which runs ahead of factor after the
                // speed-up. If the speed becomes 2 at 1.5 seconds, position 3.5 is reached when
                // factor is about 2.5.
                if (state.Time > letsGo && characterModel.towHandle is { } handle) handle.isHeld = false;
                if (state.Time > leavesBoard && changeCharModel?.meshWakeboard is { } board) board.Enabled = false;
            }
            yield return null;
        }
    }

    /// <summary>Under water the runner spits bubbles.</summary>
    IEnumerator CheckShowTuPaoPao(string aniName)
    {
        const int firstFrame = 50;
        // HitFront passes in whatever clip the character has for a middle hit. Only this one has
        // bubbles; for another name, or a clip the player lacks, the routine ends at once.
        if (aniName != "WaterSkiing_death_egg" || characterAnimation[aniName] is not { } state) yield break;
        bool shown = false;
        for (float factor = 0; factor < state.Length;)
        {
            factor += Time.Delta;
            // The shown flag lets the particles start once only, though the condition stays true
            // for the rest of the clip.
            if (!shown && factor >= firstFrame / state.FrameRate)
            {
                shown = true;
                characterModel.tuPaoPaoParticel?.Play();
            }
            yield return null;
        }
        characterModel.tuPaoPaoParticel?.Stop();
    }

    // ---- the falling tunnel

    void OnSwitchFallingRun() => changeCharModel?.OnSwitchFallingRun();

    void OnFallingStart()
    {
        OnSwitchFallingRun();
        Fade(animations.Falling, 0.01f);
    }

    void OnFallingStumble()
    {
        OnSwitchFallingRun();
        Fade(animations.Stumble, 0.01f);
    }

    void OnFallingStateEnd()
    {
        OnSwitchToRunning();
        Fade(animations.Run, 0.01f);
    }

    void OnFallingEnd()
    {
        StartRoutine(ChangeToFallingRun());
        Fade(animations.FallingLanding, 0.01f);
        Queue(animations.Run, 0.1f);
    }

    /// <summary>Nobody can steer before the runner stands on his feet.</summary>
    IEnumerator ChangeToFallingRun()
    {
        float time = LengthOf(animations.FallingLanding);
        // The wait goes by the length of the landing clip, not by what is playing, so control
        // comes back on time even if another clip has taken over.
        for (float factor = 0; factor < time; factor += Time.Delta) yield return null;
        var falling = FallingRun.Instance;
        falling.canController = true;
        SetCharacterShadowSize(falling.fallingShadowSize.X, falling.fallingShadowSize.Y, falling.fallingShadowSize.Z);
    }

    void OnFallingTunnelStart() { }
    void OnFallingTunnelEnd() { }

    // ---- water boards

    void OnGetOnWaterBoard(int lane)
    {
        if (character.isStumbling) character.StopStumble();
        waterBoards[lane] = isOnWaterBoard = true;
        OnSwitchToWaterBoard();
    }

    void OnSwitchToWaterBoard()
    {
        // The flags are already set by the callers, so a carried runner is still counted as on the
        // board though his look does not change.
        if (IsCarried) return;
        changeCharModel?.OnSwitchToWaterBoard();
        if (character.isJumping || character.isFalling) return;                // he is still above it
        Settle(mineCar.InMinCar ? animations.MineFalling : animations.Run, 0.1f);
    }

    void OnHandleWaterBoard(int lane)
    {
        // Both flags equal means the new lane is like the old one and the look can stay. Going
        // from a lane with a board to one without makes them differ, and he returns to his base
        // look.
        if (waterBoards[lane] == isOnWaterBoard) return;
        isOnWaterBoard = waterBoards[lane];
        if (isOnWaterBoard) OnSwitchToWaterBoard();
        else if (!IsCarried)
        {
            // No lead-over is passed, because OnRun follows in every case, helmet and shoes
            // included.
            BackToBase(null, null);
            OnRun();
        }
    }

    void OnGetOffWaterBoard(int lane)
    {
        waterBoards[lane] = isOnWaterBoard = false;
        OnSwitchToRunning();
        OnRun();
    }

    // ---- what only other code asks for

    public void OnCharAttackUfo()
    {
        Say(souceNames.HitBoom);
        Fade(animations.UFOAttack, 0.1f);
        Queue(animations.Run, UsualFade);
    }

    public void OnHitBossOver()
    {
        Fade(animations.GetCardBagAni, 0.1f);
        Queue(RunAt(game.DefaultSpeedForAnimation), 0.1f);
    }
}
