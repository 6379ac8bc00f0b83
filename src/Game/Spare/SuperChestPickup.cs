namespace LarderLane;

/// <summary>A large chest that stays where it is when it has been emptied.</summary>
public sealed class SuperChestPickup : PickupSuperChest
{
    protected override void Taken(PickupParticles particles) => canPickup = false;
}
