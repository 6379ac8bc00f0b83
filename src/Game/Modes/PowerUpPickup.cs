namespace LarderLane;

/// <summary>A power-up on the road.</summary>
public abstract class PowerUpPickup : IPickup
{
    public override void NotifyPickup(PickupParticles particles)
    {
        if (!canPickup) return;
        Begin();
        particles.PickedupPowerUp(false, true);
        base.NotifyPickup(particles);
    }

    /// <summary>What the runner gets.</summary>
    protected abstract void Begin();
}
