/*
 * Takes a walker through the steps of a PointList. Play starts the list, SetPointStart lays the
 * target on the current step's place and begins the step, and FixedUpdate then asks that step what
 * to do and applies the velocity it has set. GoToNextPoint, BreakLoop and Wait change the step;
 * when none follows, OnStop clears up and disables the component. The list of shown models and the
 * pause flag are static, so all walkers share them.
 */
namespace LarderLane;

/// <summary>
/// Somebody who walks about in the menu, from step to step of a list. He may carry a figure that stands in the scene already, such as
/// the runner, or get one from a step.
/// </summary>
public sealed partial class PointsManager : Component
{
    const float FallSpeed = 10, TurnSpeed = 10, SecondsToVanish = 0.1f;

    static List<string> shown { get => field ??= []; set; }

    /// <summary>Who is on the stage already, so that nobody appears twice.</summary>
    public static List<string> hasShowedModels { get => shown; private set => shown = value; }
    static bool _isApplicationPaused;

    public PointList? list;
    public SceneObject? model;
    public Transform? target, thing;
    public Transform trans = null!;
    public PointAnimationCtrl? targetAnim;
    public AudioSource? audioSource;
    public MotionController? characterController;

    /// <summary>How near a place counts as reached.</summary>
    public float pointToPointThreshold = 2;
    public Point? currentPoint;
    public Vector3 velocity;
    public Action? onStop;
    public bool wait;
    Transform? refrence;

    public PointAnimationCtrl? TargetAnim => targetAnim;

    /// <summary>The head bone of a figure whose clips carry it about.</summary>
    public Transform? Refrence => refrence;

    protected override void Awake()
    {
        trans ??= Transform;
        if (target == null)
        {
            // Stands in the world by itself, not below the walker, so it keeps its place while he
            // walks and Dismiss does not destroy it.
            var place = new SceneObject("Points Target");
            World.Current.Add(place);
            target = place.Transform;
        }
        hasShowedModels = [];
    }

    protected override void Start() => FindAnimation();

    void FindAnimation()
    {
        // Runs from Start and again from Play, so either may come first. The game's own player is
        // taken only if a figure is set and nothing plays it yet.
        targetAnim ??= Get<PointAnimationCtrl>();
        if (targetAnim is { anim: null } && thing != null) targetAnim.anim = Game.Instance?.characterAnimation;
        _isApplicationPaused = false;
    }

    protected override void OnApplicationPause(bool paused) => _isApplicationPaused = paused;

    // ---- walking

    public void Play()
    {
        _isApplicationPaused = false;
        hasShowedModels.Clear();
        // Only a walker with a model to copy drops his old figure; one that stood in the scene
        // from the start is kept.
        if (model != null && thing != null)
        {
            thing.Object.Destroy(SecondsToVanish);
            thing = null;
        }
        if (characterController != null) characterController.Enabled = true;
        Enabled = true;
        if (list == null) return;
        FindAnimation();
        // Without a player there is nothing to add clips to. The steps are then initialised once a
        // figure has been brought.
        if (targetAnim?.anim != null) InitPoints();
        list.Play();
        SetPointStart();
    }

    void InitPoints()
    {
        foreach (var point in list!.wayPoints) point.OnInit(this);
    }

    void SetPointStart()
    {
        currentPoint = list?.CurrentPoint;
        if (currentPoint is not { } point) return;
        target!.Position = point.Transform.Position with { Y = 0 };
        // Measured before SetTransformTo may move him, or the way would be zero. From the origin
        // to a place at (3, 5, 4) the target is (3, 0, 4) and faces (0.6, 0, 0.8).
        var way = Flat(target.Position - trans.Position);
        // A zero way cannot be normalised, so a walker already on the spot takes the step's own
        // direction.
        target.Rotation = Maths.LookRotation(way == Vector3.Zero ? point.Transform.Forward : Vector3.Normalize(way), Vector3.UnitY);
        if (!point.move) SetTransformTo(point.Transform);
        point.OnStart(this);
    }

    protected override void FixedUpdate()
    {
        if (_isApplicationPaused || currentPoint is not { } point) return;
        if (point.OnUpdate(this))
        {
            // The controller gets a steady pull downwards; without one the height stays as it is.
            if (characterController is { Enabled: true }) characterController.Move(velocity with { Y = -FallSpeed * Time.FixedDelta });
            else trans.Position += Flat(velocity);
        }
        // Steps must set their velocity anew each time, so nobody drifts on after a step that sets
        // none.
        velocity = Vector3.Zero;
    }

    public void GoToNextPoint()
    {
        currentPoint?.OnEnd(this);
        if (list?.Next() is null or -1) OnStop();
        else SetPointStart();
    }

    /// <summary>Ends what he does, endless loops too, and sends him off the stage.</summary>
    public void BreakLoop()
    {
        currentPoint?.OnEnd(this);
        // The search for the closing chain runs from the current step onwards; if it finds none,
        // he stops where he is.
        if (list?.OnBreak() is null or -1) OnStop();
        else SetPointStart();
    }

    /// <summary>
    /// True only notes the wait; the Wait step holds him by never asking for the next one. False
    /// ends the way if no step is current, goes on if he waits, and otherwise skips ahead to the
    /// step behind the next wait.
    /// </summary>
    public bool Wait
    {
        get => wait;
        set
        {
            if (value)
            {
                wait = true;
                return;
            }
            if (list == null || list.currentPointId == -1)
            {
                wait = false;
                OnStop();
            }
            else if (wait)
            {
                // Cleared first, because the next step may be a wait itself and set it again.
                wait = false;
                GoToNextPoint();
            }
            else
            {
                // At step 1 with a wait at 3, steps 1 and 2 are done at once and step 4 begins.
                // With no wait ahead, or nothing behind it, the index stays and the current step
                // starts again.
                list.WaitNext(this);
                SetPointStart();
            }
        }
    }

    void OnStop()
    {
        if (Game.Instance is { } game && game.topMenu.player == this) game.InStartGameTime = false;      // others may leave earlier
        // Has to come before Dismiss, which takes away the player that the steps remove their
        // clips from.
        if (list != null)
            foreach (var point in list.wayPoints) point.OnWholeEnd(this);
        onStop?.Invoke();
        Dismiss();
        // A figure still set after Dismiss was not brought by a step, and its controller stays on.
        if (thing == null && characterController != null) characterController.Enabled = false;
        currentPoint = null;
        Enabled = false;
    }

    /// <summary>Takes away a figure that a step has brought.</summary>
    public void Dismiss()
    {
        if (Object.Children.Count == 0) return;
        foreach (var child in Object.Children) child.Destroy(SecondsToVanish);
        thing = refrence = null;
        if (targetAnim != null) targetAnim.anim = null;
    }

    /// <summary>Goes on to the next step once the place is reached or passed.</summary>
    public void Check()
    {
        var way = Flat(target!.Position - trans.Position);
        // The second test catches a stride that jumps over the circle: 3 beyond the target the way
        // points back, and the product is -3.
        if (way.Length() < pointToPointThreshold || Vector3.Dot(way, target.Forward) < 0) GoToNextPoint();
    }

    // ---- what steps use

    public void Move(float delta) => velocity = target!.Forward * delta;
    public void RotatoToTarget() => TurnTo(target!);
    public void RotatoToPoint() => TurnTo(currentPoint!.Transform);
    /// <summary>
    /// Counts height as well, as the target lies at 0: 4 away over the ground and 3 up gives 5,
    /// where WayToTarget gives 4.
    /// </summary>
    public float GetDistanceToTarget() => Vector3.Distance(target!.Position, trans.Position);

    /// <summary>The distance over the ground.</summary>
    public float WayToTarget => Flat(target!.Position - trans.Position).Length();
    public void SetTransformToTarget() => SetTranformPQ(trans, target!);
    public void SetTransformTo(Transform place) => SetTranformPQ(trans, place);

    public static void SetTranformPQ(Transform what, Transform place)
    {
        what.Position = place.Position;
        what.Rotation = place.Rotation;
    }

    /// <summary>
    /// Turns by a share of what is left, 0.2 for a physics step of 0.02; the cap keeps a long step
    /// from turning too far.
    /// </summary>
    void TurnTo(Transform like) => trans.Rotation = Quaternion.Lerp(trans.Rotation, like.Rotation, MathF.Min(1, Time.FixedDelta * TurnSpeed));

    /// <summary>Follows a figure whose clip moves its head bone through the scene.</summary>
    public void SetPositionAccordingRefrence(Vector3 from)
    {
        if (refrence == null) return;
        trans.Position = refrence.LocalPosition + from;
        refrence.Rotation = trans.Rotation;
    }

    public void InitializeCharacterModel(Point point, string name, int skin)
    {
        // One figure at a time: while he has one, a further call does nothing.
        if (thing != null || CharacterModelSampleFactory.Instance is not { } factory) return;
        var sample = factory.BuildCharacterModelSample(name, skin);
        thing = sample.Transform;
        Carry(Vector3.Zero, Vector3.Zero);
        if (targetAnim != null) targetAnim.anim = sample.Customs.Find(custom => custom.name == name)?.curAnimation;
        refrence = sample.BoneHead;
        hasShowedModels.Add(name);
        // Comes after the new player is set, since OnInit adds the steps' clips to it.
        if (list != null) InitPoints();
    }

    public void InitializedModel(Vector3 place, Vector3 angles)
    {
        if (model == null) return;
        thing = World.Current.Instantiate(model, Object).Transform;
        Carry(place, angles);
        if (list != null) InitPoints();
    }

    void Carry(Vector3 place, Vector3 angles)
    {
        // Being a child of the walker is what lets Dismiss find the figure later.
        thing!.Object.SetParent(Object, false);
        thing.Object.LocalPosition = place;
        thing.Object.LocalAngles = angles;
    }

    public void PlaySound(AudioClipInfo? sound, bool loop)
    {
        // With no clip or source, whatever is playing goes on.
        if (sound?.Clip == null || audioSource == null) return;
        audioSource.Clip = sound.Clip;
        audioSource.Loop = loop;
        audioSource.Volume = Rng.Looks.Range(sound.minVolume, sound.maxVolume);
        audioSource.Pitch = Rng.Looks.Range(sound.minPitch, sound.maxPitch);
        audioSource.RollOff = sound.Rollof;
        audioSource.Play();
    }

    public void StopSound() => audioSource?.Stop();

    static Vector3 Flat(Vector3 v) => v with { Y = 0 };
}
