namespace LarderLane;

public sealed class FlypackPickup : IPickup
{
    public override void NotifyPickup(PickupParticles particles)
    {
        if (!canPickup) return;
        Game.Instance.PickupFlypack();
        particles.PickedupPowerUp(false, true);
        base.NotifyPickup(particles);
    }
}
