namespace LarderLane;

/// <summary>Stays in the middle of the track and at the water's height, wherever the runner is to whom it belongs.</summary>
public sealed class OnTheWater : Component
{
    public float height;

    protected override int Order => -150;                           // before a rope is tied to it

    protected override void LateUpdate() => Transform.Position = new(0, height, Transform.Position.Z);
}
