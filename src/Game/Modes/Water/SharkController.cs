namespace LarderLane;

/// <summary>
/// The shark of <see cref="SharkRun"/>: its leap with the thrown rope, how it swims ahead, its dive and the last leap. Moments are
/// frames of its clips.
/// </summary>
public sealed class SharkController : Component, ISole<SharkController>
{
    const string EntryLeap = "SharkAniPlay";
    const float Fade = 0.1f, SecondsHidden = 0.1f, LastFrameOfRope = 75, LastFrameOfThrow = 30;

    public static SharkController? Instance => ISole<SharkController>.Find();

    // ---- the models

    public ClipPlayer? ropeAni, sharkAni, sharkRunAni;
    public Clip? ropeClip;

    /// <summary>The leap, the pose after it, the last leap; then swimming, and the dive.</summary>
    public Clip[] sharkClips = [], sharkRunClips = [];

    /// <summary>The wake, and the splash of the dive.</summary>
    public ParticleSystem[] sharkRunParticle = [];
    public ParticleSystem? sharkWater, sharkExitStartParticle, sharkExitParticle;
    public BoxCollider? sharkCollider;

    /// <summary>Where the rope is tied to the shark that swims, and to the one that leaps.</summary>
    public Transform? LineTrans, LineEndTrans;
    public Vector3 exitLocalPos = new(0, 0, 60);

    // ---- sounds

    public AudioClip? sharkRunAudioClip, sharkStartIntoWaterSource, sharkStartLeaveWaterSource, sharkExitIntoWaterSource, sharkExitLeaveWaterSource;
    public float sharkStartIntoWaterSourceFrame, sharkStartLeaveWaterSourceFrame, sharkExitIntoWaterSourceFrame, sharkExitLeaveWaterSourceFrame;

    // ---- time

    /// <summary>How fast the first leap plays; the runner keeps time with it. It slows down between two frames.</summary>
    public float AniSpeed = 1, startSlowFrameRate = 10, resetToSpeed = 0.5f, endSlowFrameRate = 26;
    public float showRopeFrameRate = 5, sharkWaterParticleFrameRate = 32, hideRopeFrameRate = 37;
    public float sharkExitStartParticelFrame = 30, sharkExitParticelFrame = 30;

    /// <summary>From this frame on the runner's last clip plays at another speed.</summary>
    public float exitFrame = 75, exitSpeed = 0.75f;
    public bool resetAniSpeed, changeExitAniSpeed;

    static SharkRun tow => SharkRun.Instance;

    protected override void Awake()
    {
        HideModels();
        if (sharkCollider != null) sharkCollider.Enabled = false;
    }

    void HideModels()
    {
        Show(ropeAni, false);
        Show(sharkAni, false);
        Show(sharkRunAni, false);
    }

    static void Show(Component? part, bool on) => part?.Object.SetActive(on);

    static void ShowRope(bool on)
    {
        if (tow.sharkLineRenderer is { } line) line.Enabled = on;
    }

    static void Play(ParticleSystem? particles, bool on)
    {
        if (particles == null) return;
        if (on)
        {
            particles.Object.SetActive(true);
            particles.Play();
        }
        else particles.Stop();
    }

    void MakeWake(bool diving)
    {
        if (sharkRunParticle is not [var wake, var splash, ..]) return;
        Play(wake, !diving);
        Play(splash, diving);
    }

    /// <summary>Whether a moment lies in the step that was just made.</summary>
    static bool Passes(float frame, Clip clip, float before, float now) => frame / clip.FrameRate is var at && before < at && now >= at;

    static void Sound(AudioClip? clip)
    {
        if (clip != null) AudioPlayer.instance?.PlaySound(clip.Name, false);
    }

    static void SetPace(ClipPlayer? player, Clip? clip, float pace)
    {
        if (clip != null && player?[clip.Name] is { } state) state.Speed = pace;
    }

    // ---- the beginning

    public void PlaySharkAnimation()
    {
        ShowRope(false);
        Object.SetActive(true);
        Show(sharkRunAni, false);
        StartRoutine(EntryLeap, SharkAniPlay());
        if (sharkCollider != null) sharkCollider.Enabled = true;
    }

    IEnumerator SharkAniPlay()
    {
        resetAniSpeed = changeExitAniSpeed = false;
        AniSpeed = 1;
        if (sharkClips is not [var leap, var pose, ..] || sharkRunClips is not [var swim, ..] || sharkAni == null || sharkRunAni == null) yield break;
        sharkAni.Object.LocalPosition = Vector3.Zero;
        sharkAni.Play(leap.Name);
        for (float t = 0, before; t < leap.Length;)
        {
            before = t;
            t += Time.Delta * AniSpeed;
            if (t > SecondsHidden) Show(sharkAni, true);
            if (!resetAniSpeed && t > startSlowFrameRate / leap.FrameRate)
            {
                resetAniSpeed = true;
                AniSpeed = resetToSpeed;
            }
            if (t > endSlowFrameRate / leap.FrameRate) AniSpeed = 1;
            SetPace(sharkAni, leap, AniSpeed);
            SetPace(ropeAni, ropeClip, AniSpeed);
            if (Passes(showRopeFrameRate, leap, before, t)) ThrowRope();
            if (Passes(sharkWaterParticleFrameRate, leap, before, t)) Play(sharkWater, true);
            if (Passes(hideRopeFrameRate, leap, before, t))
            {
                tow.lineTransform = LineTrans;
                Show(ropeAni, false);
            }
            if (Passes(sharkStartLeaveWaterSourceFrame, leap, before, t)) Sound(sharkStartLeaveWaterSource);
            if (Passes(sharkStartIntoWaterSourceFrame, leap, before, t)) Sound(sharkStartIntoWaterSource);
            yield return null;
        }
        Play(sharkWater, false);
        sharkAni.CrossFade(pose.Name, Fade);
        Show(sharkAni, false);
        sharkRunAni.CrossFade(swim.Name, Fade);
        tow.canReplaceRope = true;
        for (float t = 0; t < SecondsHidden; t += Time.Delta) yield return null;
        ShowRope(true);
        Show(sharkRunAni, true);
        sharkRunAni.Play(swim.Name);
        MakeWake(false);
    }

    void ThrowRope()
    {
        tow.lineTransform = LineEndTrans;
        Show(ropeAni, true);
        if (ropeClip != null) ropeAni?.Play(ropeClip.Name);
    }

    // ---- the end

    public void EndShark()
    {
        if (sharkCollider != null) sharkCollider.Enabled = false;
        StartRoutine(WaitSharkHide());
    }

    IEnumerator WaitSharkHide()
    {
        changeExitAniSpeed = false;
        tow.NotifySharkStartExit();
        tow.isActive = tow.sharkExit = false;
        tow.exitToCity = true;
        if (sharkClips is not [_, _, var leap, ..] || sharkRunClips is not [var swim, var dive, ..]) yield break;
        if (sharkAni == null || sharkRunAni == null) yield break;
        MakeWake(true);
        sharkRunAni.CrossFade(dive.Name, Fade);
        for (float t = 0, before; t < dive.Length;)
        {
            before = t;
            t += Step(sharkRunAni, dive);
            if (Passes(LastFrameOfRope, dive, before, t)) ShowRope(false);
            yield return null;
        }
        sharkRunAni.Play(swim.Name);
        Show(sharkRunAni, false);
        sharkAni.Object.LocalPosition = exitLocalPos;
        Show(ropeAni, false);
        tow.sharkExit = tow.useYcurve = true;
        sharkAni.Play(leap.Name);
        for (float t = 0, before; t < leap.Length;)
        {
            before = t;
            t += Step(sharkAni, leap);
            if (before < SecondsHidden && t >= SecondsHidden)
            {
                Show(sharkAni, true);
                tow.lineTransform = LineEndTrans;
                ShowRope(true);
            }
            if (Passes(LastFrameOfThrow, leap, before, t)) ShowRope(false);
            if (Passes(sharkExitParticelFrame, leap, before, t)) Play(sharkExitParticle, true);
            if (Passes(sharkExitStartParticelFrame, leap, before, t)) Play(sharkExitStartParticle, true);
            if (Passes(sharkExitLeaveWaterSourceFrame, leap, before, t)) Sound(sharkExitLeaveWaterSource);
            if (Passes(sharkExitIntoWaterSourceFrame, leap, before, t)) Sound(sharkExitIntoWaterSource);
            yield return null;
        }
        Play(sharkExitStartParticle, false);
        Play(sharkExitParticle, false);
        Show(sharkAni, false);
        (Object.LocalPosition, Object.LocalScale) = (Vector3.Zero, Vector3.One);
        tow.End();
    }

    float Step(ClipPlayer player, Clip clip)
    {
        float pace = changeExitAniSpeed ? exitSpeed : 1;
        SetPace(player, clip, pace);
        return Time.Delta * pace;
    }

    // ---- the run is over

    public void ResetSharkState()
    {
        StopAllRoutines();
        resetAniSpeed = changeExitAniSpeed = false;
        if (sharkCollider != null) sharkCollider.Enabled = false;
        AniSpeed = 1;
        foreach (var particles in sharkRunParticle) particles.Stop();
        HideModels();
        (Object.LocalPosition, Object.LocalScale) = (Vector3.Zero, Vector3.One);
        if (sharkRunAudioClip != null) AudioPlayer.instance?.StopSound(sharkRunAudioClip.Name);
    }
}
