namespace LarderLane;

public sealed class FlypackPickup : PowerUpPickup
{
    protected override void Begin() => Game.Instance.PickupFlypack();
}
