/*
 * Drives the guards' clips, sound and distance behind the runner. Initialize must come before
 * enabling: it creates x and hands out the clips, and OnEnable hooks the runner's events only when
 * x exists. Jumps, rolls and lane changes then arrive as events that play a matching clip and
 * queue the run clip after it. distanceToCharacter and closeToCharacter hold how near the guards
 * are; Restart sets both, and ResetCatchUp lets the guards fall back and vanish.
 * HitByTrainSequence and FallIntoWater share End, which moves the guards and plays their last
 * clip.
 */
namespace LarderLane;

/// <summary>
/// The guards behind the runner. They copy what he does, the later the further behind they are. No city has any yet: who wants them calls
/// <see cref="Initialize"/>, enables the component, and moves them.
/// </summary>
public sealed class Boss : Component, ISole<Boss>
{
    const float RunFade = 0.2f, MoveFade = 0.1f;
    const int CaughtLayer = 4;

    public static Boss? Instance => ISole<Boss>.Instance;

    // ---- set by the scene

    public DefaultAnimations defaultAnimations = new();
    public List<CatchAnimationSet> caughtSets = [];
    public ClipPlayer guardAnimation = null!;
    public List<Transform> enemies = [];
    public float distanceToCharacterMin = 10, distanceToCharacterMax = 50;

    /// <summary>Seconds to fall back, to catch up, and to follow sideways.</summary>
    public float resetCatchUpDuration = 1.5f, catchUpDuration = 0.7f, xSmoothTime = 0.1f;
    public float guardProximityLoopVolume = 0.9f;

    // ---- how it stands

    public readonly List<Renderer> enemyRenderers = [];
    public AudioSource? audioSource;
    public bool isShowing, caught, closeToCharacter, isPaused = true;
    public float distanceToCharacter;
    public SmoothDampFloat? x;

    /// <summary>Who was caught, the seconds until they have him, and those before the result.</summary>
    public event Action<string, float, float>? OnCatchPlayer { add { } remove { } }         // nobody has been caught so far

    static Game game => Game.Instance;
    static Character character => Character.Instance;
    /// <summary>
    /// Seconds until the guards reach the place where the runner is now: 10 behind at a speed of 50
    /// makes 0.2.
    /// </summary>
    float Delay => distanceToCharacter / game.currentSpeed;

    public void Initialize()
    {
        enemyRenderers.Clear();
        Object.GetAllInChildren(enemyRenderers);
        audioSource = Get<AudioSource>();
        if (audioSource != null) audioSource.Volume = guardProximityLoopVolume;
        x = new(0, xSmoothTime);
        // Initialize is meant to run once: a second call would hook this again, while OnDestroy
        // unhooks it a single time.
        game.OnPauseChange += HandleOnPauseChange;
        var runner = CharacterRendering.Instance.characterAnimation;
        foreach (var set in caughtSets)
        {
            // The runner's half of a set goes to his own player, disabled, so that adding it does
            // not disturb what he plays. The name check skips a clip that several sets share.
            if (set.avatar is { } caughtClip && !runner.HasClip(caughtClip.Name))
            {
                var state = runner.AddClip(caughtClip);
                (state.Enabled, state.Layer) = (false, CaughtLayer);
            }
            Learn(set.guard);
        }
        foreach (var clip in defaultAnimations.All) Learn(clip);
    }

    void Learn(Clip? clip)
    {
        if (clip != null && !guardAnimation.HasClip(clip.Name)) guardAnimation.AddClip(clip);
    }

    protected override void OnDestroy()
    {
        if (Game.Instance is { } run) run.OnPauseChange -= HandleOnPauseChange;
    }

    protected override void OnEnable()
    {
        if (x == null) return;
        x.Value = x.Target = character.x;
        closeToCharacter = true;
        distanceToCharacter = distanceToCharacterMin;
        character.OnJump += OnJump;
        character.OnRollGuard += OnRollGuard;
        character.OnChangeTrack += OnChangeTrack;
    }

    protected override void OnDisable()
    {
        // The runner may be gone before the guards. Removing a handler that was never added, as
        // when OnEnable returned early, does nothing.
        if (Character.Instance is not { } runner) return;
        runner.OnJump -= OnJump;
        runner.OnRollGuard -= OnRollGuard;
        runner.OnChangeTrack -= OnChangeTrack;
    }

    // ---- what the runner does

    void OnJump()
    {
        // The jump counts for the mission while the guards are at the near distance; once they
        // fall back it no longer does.
        if (distanceToCharacter <= distanceToCharacterMin) TasksManager.Instance.PlayerDidThis(MissionType.GuardJump);
        StartRoutine(Jump(Delay));
    }

    IEnumerator Jump(float delay)
    {
        yield return Wait.Seconds(delay);
        guardAnimation.CrossFade(DefaultAnimations.AnyOf(defaultAnimations.jumpGuard));
        ThenRun(RunFade);
    }

    /// <summary>
    /// A roll is copied at once, without the delay of a jump. Rewinding the clip lets a second roll
    /// begin anew while the first still plays.
    /// </summary>
    void OnRollGuard()
    {
        string roll = DefaultAnimations.AnyOf(defaultAnimations.rollGuard);
        if (guardAnimation[roll] is { } state) (state.Time, state.Speed) = (0, 1);
        guardAnimation.CrossFade(roll, MoveFade);
        ThenRun(RunFade);
    }

    void OnChangeTrack(OnChangeTrackDirection direction)
    {
        if (caught) return;
        // In the air there is no dodge. During a jump the run clip is not queued either, because
        // Jump queues it itself.
        if (character.characterController.IsGrounded)
        {
            string dodge = DefaultAnimations.AnyOf(direction == OnChangeTrackDirection.Right ? defaultAnimations.dodgeRigthGuard : defaultAnimations.dodgeLeftGuard);
            if (guardAnimation[dodge] is { } state) state.Speed = game.NormalizedGameSpeed;
            guardAnimation.CrossFade(dodge, MoveFade);
        }
        if (!character.isJumping) ThenRun(MoveFade);
    }

    void ThenRun(float fade) => guardAnimation.CrossFadeQueued(DefaultAnimations.AnyOf(defaultAnimations.runGuard), fade);

    public void HandleOnPauseChange(bool pause)
    {
        if (pause)
        {
            // isPaused decides whether a resume starts the loop. It begins as true, so the first
            // resume does; afterwards it takes a pause that found the loop playing.
            if (audioSource is not { IsPlaying: true }) return;
            audioSource.Pause();
            isPaused = true;
            return;
        }
        if (isPaused) audioSource?.Play();
        isPaused = false;
    }

    // ---- near and far

    public void Restart(bool closeToCharacter)
    {
        // A retreat still under way would go on changing the distance, so the routines stop before
        // it is set.
        StopAllRoutines();
        this.closeToCharacter = closeToCharacter;
        distanceToCharacter = closeToCharacter ? distanceToCharacterMin : distanceToCharacterMax;
    }

    public void ShowEnemies(bool show)
    {
        isShowing = show;
        caught = false;
        foreach (var renderer in enemyRenderers) renderer.Object.SetActive(show);
    }

    /// <summary>
    /// Undoes what End does: it moves the guards through the world, and this puts them back at
    /// their parent's origin.
    /// </summary>
    public void ResetEnemieslocalPos()
    {
        foreach (var guard in enemies) (guard.LocalPosition, guard.LocalRotation) = (Vector3.Zero, Quaternion.Identity);
    }

    public void MuteProximityLoop() => audioSource?.Stop();

    public void PlayIntro() => game.topMenu.AddEnemyOnStopEvent(Run);

    public void Run()
    {
        closeToCharacter = false;
        game.topMenu.RemoveEnemyOnStopEvent(Run);
    }

    public void CatchPlayer(ClipPlayer player) { }
    public void CatchUp() { }
    public void CatchUp(float duration) { }
    public void ResetModelRootPosition() { }

    public void ResetCatchUp() => ResetCatchUp(resetCatchUpDuration);

    public void ResetCatchUp(float duration)
    {
        // FallBack clears closeToCharacter, so a further call during the retreat does nothing.
        if (closeToCharacter) StartRoutine(FallBack(duration));
    }

    IEnumerator FallBack(float duration)
    {
        float from = distanceToCharacter;
        closeToCharacter = false;
        // The distance changes in a routine of its own while the sound fades over twice the time:
        // with 1.5 seconds the guards are far after 1.5 and hidden after 3. The start is kept in
        // from because the tween overwrites the field.
        StartRoutine(myTween.To(duration, t => distanceToCharacter = Maths.SmoothStep(from, distanceToCharacterMax, t)));
        yield return myTween.To(duration * 2, t =>
        {
            if (audioSource != null) audioSource.Volume = Maths.SmoothStep(guardProximityLoopVolume, 0, t);
        });
        MuteProximityLoop();
        if (!game.isDead) ShowEnemies(false);
    }

    // ---- how it ends for them

    public void HitByTrainSequence()
    {
        const float secondsToRunner = 0.2f, secondsToFall = 0.4f;
        game.stats.guardHitScreen++;
        // The position is taken now, so the guards do not follow if the runner moves on. They
        // arrive after 0.2 seconds and play the clip 0.4 seconds later.
        StartRoutine(End(character.Transform.Position, secondsToRunner, secondsToFall, "Guard_death_moving"));
    }

    public void FallIntoWater()
    {
        const float secondsToWater = 0.5f, behind = 5;
        game.stats.guardFallWater++;
        StartRoutine(End(character.Transform.Position - Vector3.UnitZ * behind, secondsToWater, 0, "FallIntoWater"));
    }

    IEnumerator End(Vector3 where, float seconds, float pause, string clip)
    {
        MuteProximityLoop();
        yield return myTween.To(seconds, t =>
        {
            // Each step starts from where the guard is now, not from where he began, so he closes
            // in faster than t grows and has arrived when t is 1.
            foreach (var guard in enemies) guard.Position = Vector3.Lerp(guard.Position, where, t);
        });
        if (pause > 0) yield return Wait.Seconds(pause);
        guardAnimation.Play(clip);
    }
}
