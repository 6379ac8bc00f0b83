namespace LarderLane;

/// <summary>Turns as it moves along the track.</summary>
public sealed class Rolling : Component
{
    public float radius = 1;

    protected override void LateUpdate() => Transform.LocalAngles = new(Transform.Position.Z / radius * Maths.Degrees, 0, 0);
}
