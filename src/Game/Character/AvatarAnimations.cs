/*
 * Plays a figure's clips as one sequence, the iterator Play, which is stepped by hand. The Start
 * methods set flags, register their clips with Target and call Begin, which makes a new Play and
 * takes its first step at once; Update takes one step a frame while an idle or game-over loop is
 * wanted. Breath, choose and upgrade clips need that first step alone, and a separate routine
 * returns to the idles after the latter two. Show and PlayIdleSound add props and voice by the
 * clip's name.
 */
namespace LarderLane;

/// <summary>
/// How a skin passes its time on screens: waiting, being chosen, being upgraded, having lost. Its lists are also read by the runner's
/// figure and by the walkers of the menu. Each clip brings its voice and its props along.
/// </summary>
public sealed partial class AvatarAnimations : Component
{
    /// <summary>
    /// Pace is the speed at which Show runs clips. PaceOfOneShots sets no speed; it shortens the
    /// wait in WaitAgainAfter.
    /// </summary>
    const float Pace = 1.2f, PaceOfOneShots = 1.5f, TurnSpeed = 50;

    public ClipPlayer? Target;
    public MenuFigure? curCharModelNow;
    public CharacterType who = CharacterType.None;

    // ---- what this skin can do

    public Clip? Breath, ChooseCharAnimation, startClip, upgradeClip;
    /// <summary>
    /// Entries may be null; Register and Pick step over them.
    /// </summary>
    public List<Clip?> Idles = [], IdlesPopup = [], UnlockPopup = [];
    public List<Clip> randomClipStartGame = [];

    /// <summary>The first to greet the result of a run, the others while it is read.</summary>
    public Clip[] GameOverClip = [];
    public AudioClip? ChooseCharAudio;

    /// <summary>Voices. Each belongs to the clips in whose name its last four letters occur.</summary>
    public List<AudioClip?> AudioListener = [];

    // ---- what it is doing

    public bool PlayIdleAnimations, PlayGameOveLoopAnimations, Paused, usePopupIdles, useUnlockIdles, useGameOverAni, useBreath, useChoose,
        useUpgrade, IsShowTime;
    /// <summary>
    /// Read by the ears' routine Begain and not by the sequence in Play.
    /// </summary>
    public bool NeverStop = true;
    /// <summary>
    /// Seconds left of the current clip, counted down by CountDown, not a point in time.
    /// </summary>
    public float nextTime;
    /// <summary>
    /// The running Play; null once it has ended or StopIdleAnimations has dropped it.
    /// </summary>
    public IEnumerator? routine;
    public AvatarEyeAnimation? eyeAnimation;

    /// <summary>
    /// The popup list wins if both flags are set; the Start methods for idles keep them exclusive.
    /// </summary>
    List<Clip?> Waiting => usePopupIdles ? IdlesPopup : useUnlockIdles ? UnlockPopup : Idles;

    protected override void Awake()
    {
        eyeAnimation = Get<AvatarEyeAnimation>();
        if (Target == null)
        {
            GlobalInit.LogError("AvatarAnimations: No animation component for avatar animations");
            return;
        }
        foreach (var clip in randomClipStartGame) Target.AddClip(clip);
        // If the flag is already set when the figure awakes, the idles begin without a call from
        // outside.
        if (!PlayIdleAnimations) return;
        if (usePopupIdles) StartIdlePopupAnimations();
        else if (useUnlockIdles) StartUnlockAnimations();
        else StartIdleAnimations(false, false);
    }

    protected override void OnEnable()
    {
        StarEarAni();
        if (GlobalInit.Instance is not { startGame: true } || UIScreenController.Instance?.TopScreenName != nameof(UITypeName.CharacterScreen)
            || Breath == null || Target == null) return;
        Target.AddClip(Breath).Speed = Pace;
        Target.CrossFade(Breath.Name);
    }

    protected override void Update()
    {
        // With both loop flags off the sequence stays parked after its first step, which is how a
        // breath or one-shot clip plays on undisturbed.
        if (Paused || routine == null || !PlayIdleAnimations && !PlayGameOveLoopAnimations) return;
        routine.MoveNext();
        // Delta makes the turn 50 a second at any frame rate.
        if (useUnlockIdles) Target?.Transform.Rotate(new(0, TurnSpeed * Time.Delta, 0));
    }

    // ---- beginnings

    public void StartIdleAnimations(bool IsShowTimeNow, bool speedZero)
    {
        usePopupIdles = useUnlockIdles = false;
        IsShowTime = IsShowTimeNow;
        // startClip is merely registered here: Pick draws from Idles, so it is shown if that list
        // has it too. The same goes for Breath in the popup idles.
        Wait([startClip, .. Idles], speedZero);
    }

    public void StartIdlePopupAnimations()
    {
        (usePopupIdles, useUnlockIdles) = (true, false);
        Wait([Breath, .. IdlesPopup], false);
    }

    public void StartUnlockAnimations()
    {
        (usePopupIdles, useUnlockIdles) = (false, true);
        Wait(UnlockPopup, false);
    }

    /// <summary>
    /// Flags and clips must be in place before Begin, because its first step already tests
    /// PlayIdleAnimations and Show passes over a clip that Target doesn't know.
    /// </summary>
    void Wait(List<Clip?> clips, bool speedZero)
    {
        Paused = PlayGameOveLoopAnimations = false;
        PlayIdleAnimations = true;
        Register(clips);
        eyeAnimation?.StartAnimatingEyes();
        Begin(speedZero);
    }

    public void StartCharacterScreenBreathAnimation(bool speedZero)
    {
        PlayIdleAnimations = PlayGameOveLoopAnimations = false;
        Register([Breath]);
        useBreath = true;
        Begin(speedZero);
    }

    public void StartChooseCharAnimation()
    {
        PlayChooseSound();
        (useChoose, useUpgrade) = (true, false);
        PlayOnce(ChooseCharAnimation, nameof(CheckNextAnimation), CheckNextAnimation);
    }

    public void StartUpgradeCharAnimation()
    {
        PlayChooseSound();
        (useChoose, useUpgrade) = (false, true);
        PlayOnce(upgradeClip, nameof(CheckNextUpgradeAnimation), CheckNextUpgradeAnimation);
    }

    void PlayOnce(Clip? clip, string name, Func<IEnumerator> andThen)
    {
        PlayIdleAnimations = PlayGameOveLoopAnimations = false;
        Character.Instance?.StopStumble();
        Register([clip]);
        Begin(false);
        // Without a clip the idles have been halted all the same, and no routine is started to
        // bring them back. The check also covers the null-forgiving reads in the two CheckNext
        // methods.
        if (clip == null) return;
        StopRoutine(name);
        StartRoutine(name, andThen());
    }

    public void StartGameOverAnimations()
    {
        PlayIdleAnimations = Paused = false;
        Character.Instance?.StopStumble();
        Register(GameOverClip);
        eyeAnimation?.StartAnimatingEyes();
        PlayGameOveLoopAnimations = useGameOverAni = true;
        Begin(false);
    }

    void Register(IEnumerable<Clip?> clips)
    {
        foreach (var clip in clips)
            if (clip != null) Target?.AddClip(clip);
    }

    void Begin(bool speedZero)
    {
        routine = Play(speedZero);
        routine.MoveNext();
    }

    IEnumerator CheckNextAnimation() => WaitAgainAfter(ChooseCharAnimation!);
    IEnumerator CheckNextUpgradeAnimation() => WaitAgainAfter(upgradeClip!);

    IEnumerator WaitAgainAfter(Clip clip)
    {
        // Show runs the clip at 1.2 but the wait divides by 1.5: a clip of 3 seconds would last
        // 2.5, and the idles fade in after 2.
        yield return Engine.Wait.Seconds(clip.Length / PaceOfOneShots);
        StartIdleAnimations(false, false);
    }

    // ---- ends

    public void StopAllLoopAnimations()
    {
        PlayIdleAnimations = PlayGameOveLoopAnimations = usePopupIdles = useUnlockIdles = false;
        // Wait and StartGameOverAnimations lift this pause. The two routines are stopped as well,
        // since either would end in StartIdleAnimations and so lift it.
        Paused = true;
        StopRoutine(nameof(CheckNextAnimation));
        StopRoutine(nameof(CheckNextUpgradeAnimation));
    }

    public void StopIdleAnimations()
    {
        if (UIScreenController.Instance?.TopScreenName == nameof(UITypeName.FrontUI)) XAudioPlayer.Instance.StopMainScreenAnimationSound();
        PlayIdleAnimations = PlayGameOveLoopAnimations = false;
        if (!usePopupIdles && !useUnlockIdles && startClip != null) Target?.RemoveClip(startClip.Name);
        // Waiting still depends on the popup and unlock flags, so call this before they change;
        // StopAllLoopAnimations clears them, after which the list would be Idles. Wait registers
        // the removed clips anew.
        foreach (var clip in Waiting)
            if (clip != null) Target?.RemoveClip(clip.Name);
        eyeAnimation?.StopAnimatingEyes();
        routine = null;
    }

    public void ResetSpecailAnimationAndEffect(NewCharacterModel model, bool HaveAnimation)
    {
        model.HideProps();
        if (HaveAnimation) model.CharacterScreenBreathAnimation(false);
    }

    public void oldResetSpecailAnimationAndEffect(CharacterModel model, bool HaveAnimation)
    {
        model.HideProps();
        if (HaveAnimation) model.CharacterScreenBreathAnimation(false);
    }

    /// <summary>Leaves the figure in a clip's first pose.</summary>
    public static void ResetAni(ClipPlayer player, string clip)
    {
        if (player[clip] is not { } state) return;
        player.Play(clip);
        state.Time = 0;
        // Sample applies the pose at time 0 right away; disabling the clip before it would leave
        // the figure in its former pose.
        player.Sample();
        state.Enabled = false;
    }

    // ---- the sequence; one step a frame

    IEnumerator Play(bool speedZero)
    {
        // Zero freezes breath and idles, but not choose and upgrade clips. The idle countdown
        // still goes by Pace, so the next idle comes at its usual time.
        float speed = speedZero ? 0 : Pace;
        while (PlayGameOveLoopAnimations && GameOverClip.Length > 0)
        {
            PlayIdleSound(GameOverClip[0].Name);
            if (useGameOverAni)
            {
                useGameOverAni = false;
                Target?.Play(GameOverClip[0].Name);
                for (nextTime = GameOverClip[0].Length; CountDown();) yield return null;
            }
            // Index 0 is the greeting and is left out of the draw unless it is the sole clip.
            // Lengths aren't divided by Pace in this loop, as it sets no speed.
            var next = GameOverClip[GameOverClip.Length > 1 ? Rng.Looks.Range(1, GameOverClip.Length) : 0];
            Target?.CrossFade(next.Name);
            for (nextTime = next.Length; CountDown();) yield return null;
            // Gives up a frame even if the clip has no length; otherwise the loop could spin
            // within a single step.
            yield return null;
        }
        if (useBreath)
        {
            useBreath = false;
            if (Breath != null) Show(Breath, speed);
            yield return null;
        }
        if (useChoose)
        {
            useChoose = false;
            if (ChooseCharAnimation != null) Show(ChooseCharAnimation, Pace);
            yield return null;
        }
        if (useUpgrade)
        {
            useUpgrade = false;
            if (upgradeClip != null) Show(upgradeClip, Pace);
            yield return null;
        }
        if (eyeAnimation is { IsAnimating: false }) eyeAnimation.StartAnimatingEyes();
        while (PlayIdleAnimations && Pick() is { } clip)
        {
            Show(clip, speed);
            // At a pace of 1.2 a clip of 6 seconds is followed by the next after 5.
            for (nextTime = clip.Length / Pace; CountDown();) yield return null;
        }
        routine = null;
    }

    bool CountDown() => (nextTime -= Time.Delta) > 0;

    /// <summary>
    /// Draws among the entries that aren't null. For A, null, B the count is 2; a draw of 1 passes
    /// A, skips the gap without counting it and returns B. IsShowTime forces the first clip, once.
    /// A null result ends the idle loop in Play.
    /// </summary>
    Clip? Pick()
    {
        var clips = Waiting;
        int count = 0;
        foreach (var clip in clips)
            if (clip != null) count++;
        int pick = IsShowTime ? 0 : Rng.Looks.Range(0, count);
        IsShowTime = false;
        foreach (var clip in clips)
            if (clip != null && pick-- == 0) return clip;
        return null;
    }

    void Show(Clip clip, float speed)
    {
        if (Target?[clip.Name] is not { } state) return;
        state.Speed = speed;
        // A looping clip that is already running goes on from where it is, without a jump; a
        // stopped or one-time clip starts from the beginning.
        if (!state.Enabled || state.WrapMode == WrapMode.Once) state.Time = 0;
        PlayIdleSound(clip.Name);
        Target.CrossFade(clip.Name);
        curCharModelNow?.ShowProps(who, clip.Name, Pace);
    }

    // ---- voices

    public static bool IsVoiceOf(string clip, AudioClip voice)
    {
        const int letters = 4;
        // A voice ending in "idle1" is matched by "dle1", which also occurs in a clip named
        // "idle10". Max takes in names shorter than four letters.
        return clip.Contains(voice.Name[Math.Max(0, voice.Name.Length - letters)..], StringComparison.Ordinal);
    }

    void PlayIdleSound(string clip)
    {
        if (clip == "" || !Object.IsActiveInHierarchy) return;
        // The first match wins, so the order of the list matters; a null entry ends the search
        // with a log entry.
        foreach (var voice in AudioListener)
        {
            if (voice == null)
            {
                GlobalInit.LogError(clip + "   audio sound is null!");
                return;
            }
            if (!IsVoiceOf(clip, voice)) continue;
            // This one voice gets the same 1.2 that Show usually gives the clip.
            Say(voice.Name, voice.Name == "sfx_CharQ_NewYear_idle1" ? Pace : 1);
            return;
        }
    }

    void PlayChooseSound()
    {
        // Needed here although Say stops too, because a skin without ChooseCharAudio never gets to
        // Say.
        XAudioPlayer.Instance.StopCharacterScreenAnimationSound();
        if (ChooseCharAudio != null) Say(ChooseCharAudio.Name, 1);
        curCharModelNow?.ShowSpaceman("");
    }

    static void Say(string voice, float pitch)
    {
        var player = XAudioPlayer.Instance;
        player.StopCharacterScreenAnimationSound();
        player.playSound(voice, pitch);
        // Leaves the name for the next stop, which takes no argument, so that one character voice
        // gives way to another.
        player.SetCharacterScreenAnimationSound(voice);
    }
}
