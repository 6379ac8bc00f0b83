namespace LarderLane;

public sealed class DoubleScoreMultiplierPickup : IPickup
{
    public override void NotifyPickup(PickupParticles particles)
    {
        if (!canPickup) return;
        Game.Instance.attachment.Add(DoubleScoreMultiplier.Instance);
        GameStats.Instance.doubleMultiplierPickups++;
        particles.PickedupPowerUp(false, true);
        base.NotifyPickup(particles);
    }
}
