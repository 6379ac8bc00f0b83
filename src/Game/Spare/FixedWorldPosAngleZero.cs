namespace LarderLane;

/// <summary>Stays unturned in the world.</summary>
public sealed class FixedWorldPosAngleZero : Component
{
    protected override void Update() => Transform.Rotation = Quaternion.Identity;
}
