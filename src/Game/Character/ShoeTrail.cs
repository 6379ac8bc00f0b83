namespace LarderLane;

/// <summary>Super shoes draw their way into the air.</summary>
public sealed class ShoeTrail : Component
{
    TrailRenderer _trail = null!;

    protected override void Awake() => _trail = Get<TrailRenderer>()!;
    protected override void Update() => _trail.Emitting = SuperShoes.Instance.IsActive && Character.Instance.isJumpingWithSuperShoes;
}
