namespace LarderLane;

/// <summary>
/// An obstacle that comes towards the runner. It stands on the track where it will meet him; its body, the first child, is as much
/// further away as the runner still has to run.
/// </summary>
public abstract partial class MovingO : BaseO
{
    const float autoPilotActivationDistance = 200;
    static readonly Vector3 parked = new(0, -200, 0);

    static List<MovingO> activeMovings => field ??= [];

    /// <summary>How fast the body comes, as a share of the runner's own approach.</summary>
    public float speed = 1;
    public bool autoPilot;
    public BoxCollider? Collider;
    public AnimationActivator? animationActivator;
    protected Transform? child;
    protected Transform curTrans = null!;
    protected Vector3 position;

    public virtual float Distance => 0;
    public virtual float Speed => speed;

    protected static float RunnerZ => Character.Instance.Transform.Position.Z;

    protected override void Awake()
    {
        curTrans = Transform;
        Collider = Get<BoxCollider>();
        if (Object.Children is [var first, ..]) child = first.Transform;
        else GlobalInit.Log("No train child");
        Init();
        Enabled = false;
    }

    public virtual void Init() { }

    public override void OnActivate()
    {
        Enabled = true;
        if (!activeMovings.Contains(this)) activeMovings.Add(this);
        autoPilot = false;
        PlaceBody(new(0, 0, Distance * speed));
    }

    public override void OnDeactivate()
    {
        activeMovings.Remove(this);
        Enabled = false;
        PlaceBody(parked);
    }

    protected void PlaceBody(Vector3 place)
    {
        position = place;
        if (child != null) child.LocalPosition = place;
    }

    protected override void Update()
    {
        if (!autoPilot) PlaceBody(new(0, 0, Distance * Speed));
        else animationActivator?.OnDeactivate();
    }

    /// <summary>Stops those close ahead of a runner who has crashed.</summary>
    public static void ActivateAutoPilot()
    {
        foreach (var moving in activeMovings)
            if (moving.Collider is { } collider && collider.Bounds.Min.Z - RunnerZ < autoPilotActivationDistance) moving.autoPilot = true;
    }
}
