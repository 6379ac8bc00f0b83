namespace LarderLane;

public sealed class DoubleCoinPickup : IPickup
{
    public override void NotifyPickup(PickupParticles particles)
    {
        if (!canPickup) return;
        Game.Instance.attachment.Add(DoubleCoins.Instance);
        GameStats.Instance.doubleCoinsPickups++;
        particles.PickedupPowerUp(false, true);
        base.NotifyPickup(particles);
    }
}
