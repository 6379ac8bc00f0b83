/*
 * Drives a train towards the runner through MovingO and adds braking, sound and a blinking
 * headlight. OnActivate resets the state of the last use and finds the light. Update then starts
 * the sound, moves the body and decides whether the train has stopped, and LateUpdate brings the
 * follower and the light in line with that. A train that has stopped keeps its place until it is
 * laid again.
 */
namespace LarderLane;

/// <summary>A train that comes towards the runner, or brakes and waits for him.</summary>
public sealed partial class MovingTrain : MovingO
{
    /// <summary>Whether a train drives along the lanes or crosses them.</summary>
    public enum Type { Across, Along }

    const float BrakeWay = 500, LightReach = 100, LightOn = 0.5f;

    public Type type = Type.Along;
    public int halfLengthOfEachSection = 30;
    public bool willStop;
    public int distanceWhenStop;
    public float trainCount = 3;

    /// <summary>Something that keeps its place beside the body.</summary>
    public Transform? childFollow;
    public Vector3 offset;

    Renderer? HeadLightRender;
    AudioSource? trainPassSource;
    bool hasStopped, isPaused, startSound;
    [NotCopied] bool _hearsOfPauses;
    float curSpeed, headlighttime, headLightblendcolor;

    /// <summary>
    /// Taking off the stopping distance lets the body reach its anchor while the runner is still
    /// that far away.
    /// </summary>
    public override float Distance => curTrans.Position.Z - RunnerZ - distanceWhenStop;

    public override float Speed
    {
        get
        {
            // The last 500 of distance slow the train: at 250 left and a speed of 1 the share is
            // 0.5, so the body stands 125 from its anchor. Reading this property also stores the
            // result in curSpeed.
            if (willStop) curSpeed = speed * Maths.Clamp01(Distance / BrakeWay);
            return curSpeed = Math.Clamp(curSpeed, 0, speed);
        }
    }

    protected override void Awake()
    {
        base.Awake();
        if (type == Type.Along && Collider != null)
        {
            // the runner meets it at the anchor and has run past a moving train sooner than past a standing one
            Collider.Size = Collider.Size with { Z = Collider.Size.Z / (speed + 1) };
            // Three sections of 30 at a speed of 1 give (90 + 1) / 2 = 45.5. The size above is
            // divided in place, so this may run only once per train.
            Collider.Center = new(0, Collider.Center.Y, (trainCount * halfLengthOfEachSection + 1) / (speed + 1));
        }
        RangeTrainPassClip();
    }

    /// <summary>
    /// The base calls this within its Awake. A train that doesn't brake takes its Speed from this
    /// value, and at zero its body would stay at the anchor.
    /// </summary>
    public override void Init() => curSpeed = speed;

    /// <summary>The sound moves with the body, so it swells and passes by itself.</summary>
    public void RangeTrainPassClip() => trainPassSource ??= Get<AudioSource>() ?? child?.Object.Get<AudioSource>();

    public override void OnActivate()
    {
        base.OnActivate();
        // The handler stays attached when the piece is cleared, and the flag keeps a second laying
        // from attaching it twice.
        if (!_hearsOfPauses) Game.Instance.OnPauseChange += HandleOnPauseChange;
        _hearsOfPauses = true;
        startSound = true;
        hasStopped = false;
        curSpeed = speed;
        headlighttime = 0;
        HeadLightRender = null;
        if (child == null) return;
        // Only the first active set counts, and its first child is taken as the light. If that set
        // has no children, there is no light to blink.
        foreach (var set in child.Object.Children)
        {
            if (!set.Active) continue;
            if (set.Children is [var light, ..]) HeadLightRender = light.Get<Renderer>();
            break;
        }
    }

    public override void OnDeactivate()
    {
        base.OnDeactivate();
        trainPassSource?.Stop();
        isPaused = false;
        // The base has just parked the body, so the follower is sent along here.
        Follow();
        hasStopped = false;
        curSpeed = speed;
    }

    public void HandleOnPauseChange(bool paused)
    {
        if (trainPassSource == null) return;
        // Only a sound that was playing is marked as paused, so the end of a pause doesn't start
        // one that was silent.
        if (paused && trainPassSource.IsPlaying)
        {
            trainPassSource.Pause();
            isPaused = true;
        }
        else if (!paused && isPaused)
        {
            trainPassSource.Resume();
            isPaused = false;
        }
    }

    protected override void Update()
    {
        if (startSound) PlayPassing();
        if (hasStopped) return;
        if (!LocalDB.soundOn && trainPassSource is { IsPlaying: true }) trainPassSource.Stop();
        // The place before the move is kept to tell whether the body moved at all; a train halted
        // by autoPilot is muted this way too.
        float before = position.Z;
        base.Update();
        if (!autoPilot && willStop && curTrans.Position.Z - RunnerZ <= distanceWhenStop) hasStopped = true;
        if (trainPassSource != null) trainPassSource.Mute = hasStopped || position.Z == before;          // who stands doesn't rumble
    }

    void PlayPassing()
    {
        startSound = false;
        if (trainPassSource == null || !LocalDB.soundOn) return;
        trainPassSource.Pitch = Rng.Looks.Range(0.8f, 1.1f);
        trainPassSource.Volume = Rng.Looks.Range(0.1f, 0.6f);
        trainPassSource.TimeSamples = trainPassSource.TimeSamples > 0 ? Rng.Looks.Range(0, trainPassSource.TimeSamples) : 0;
        trainPassSource.Play();
    }

    protected override void LateUpdate()
    {
        // This runs after Update, so the follower takes the body's place of the same frame.
        Follow();
        if (HeadLightRender == null) return;
        if (hasStopped)
        {
            if (Time.Frame % 20 == 0) ShowLight(0);
            return;
        }
        float ahead = curTrans.Position.Z - RunnerZ;
        // A runner in another lane, past the anchor or more than 100 before it sees a steady
        // light. Only one in the train's own lane within that reach sees it blink.
        if (MathF.Abs(Character.Instance.x - Track.LaneWidth - curTrans.LocalPosition.X) > 5 || ahead is < 0 or > LightReach)
        {
            ShowLight(LightOn);
            return;
        }
        // The timer runs from 0 to half a second and starts over. During the first quarter second
        // the light fades towards 0, and during the second it rises towards 0.5.
        headLightblendcolor = Maths.Lerp(headLightblendcolor, headlighttime < 0.25f ? 0 : LightOn, Time.Delta * 10);
        headlighttime = headlighttime < 0.5f ? headlighttime + Time.Delta : 0;
        if (Time.Frame % 3 == 0) ShowLight(headLightblendcolor);
    }

    /// <summary>
    /// The callers have checked that there is a light.
    /// </summary>
    void ShowLight(float alpha) => HeadLightRender!.Tint = HeadLightRender.Tint.WithAlpha(alpha);

    void Follow()
    {
        if (childFollow != null) childFollow.LocalPosition = position + offset;
    }
}
