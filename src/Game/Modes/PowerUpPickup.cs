namespace LarderLane;

/// <summary>A power-up on the road.</summary>
public class PowerUpPickup(PowerUpKind kind) : IPickup
{
    public override void NotifyPickup(PickupParticles particles)
    {
        if (!canPickup) return;
        kind.Give(Game.Instance);
        particles.PickedupPowerUp(false, true);
        base.NotifyPickup(particles);
    }
}
