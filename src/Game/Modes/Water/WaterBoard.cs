namespace LarderLane;

/// <summary>A board that carries the runner over the water in one lane.</summary>
public sealed class WaterBoard : BaseO, ITouchByCharacter
{
    /// <summary>Told with the lane, 0 to 2.</summary>
    public static event Action<int>? GetOnWaterBoard;
    public static event Action<int>? GetOffWaterBoard;

    /// <summary>The trigger begins this much later than the board.</summary>
    public float distance;
    public Transform target = null!;

    /// <summary>Where the ride ends, or how long it is.</summary>
    public Transform? end;
    public float MoveZ;

    Vector3 originLPos;
    float endZ, offset;
    bool beTouchedFirstUpdate;
    int x;

    protected override void Awake()
    {
        originLPos = target.LocalPosition;
        var box = Get<BoxCollider>()!;
        distance = MathF.Max(0, distance);
        Object.LocalPosition = new(0, 0, distance - box.Size.Z / 2);
        box.Size = box.Size with { Z = box.Size.Z - distance };
        box.Center = box.Center with { Z = box.Size.Z / 2 };
        OnDeactivate();
    }

    public override void OnActivate()
    {
        beTouchedFirstUpdate = true;
        target.LocalPosition = originLPos;
        endZ = end?.Position.Z ?? target.Position.Z + MoveZ;
    }

    public override void OnDeactivate() => Enabled = false;

    public bool BeTouched()
    {
        if (!beTouchedFirstUpdate) return Enabled;
        beTouchedFirstUpdate = false;
        offset = target.Position.Z - Character.Instance.Transform.Position.Z;
        x = target.Position.X switch { < -10 => 0, > 10 => 2, _ => 1 };
        GetOnWaterBoard?.Invoke(x);
        return Enabled = true;
    }

    protected override void LateUpdate()
    {
        target.Position = target.Position with { Z = Character.Instance.Transform.Position.Z + offset };
        if (target.Position.Z < endZ) return;
        Enabled = false;
        GetOffWaterBoard?.Invoke(x);
    }
}
