namespace LarderLane;

public sealed class CoinMagnetPickup : IPickup
{
    public override void NotifyPickup(PickupParticles particles)
    {
        if (!canPickup) return;
        Game.Instance.attachment.Add(CoinMagnet.Instance);
        GameStats.Instance.coinMagnetsPickups++;
        particles.PickedupPowerUp(false, true);
        base.NotifyPickup(particles);
    }
}
