namespace LarderLane;

/// <summary>Scenery that leaps ahead whenever the runner catches up with it.</summary>
public sealed class FollowZ : Component
{
    public Transform? target;
    public float zOffset;

    Vector3 _initialPosition;

    protected override void Awake()
    {
        Transform.Rotation = Quaternion.Identity;
        _initialPosition = Transform.Position;
        Enabled = false;
    }

    protected override void LateUpdate()
    {
        if (target == null || target.Position.Z < Transform.Position.Z) return;
        Transform.Position = Transform.Position with { Z = target.Position.Z + zOffset };
    }

    protected override void OnDisable() => Transform.Position = _initialPosition;
}
