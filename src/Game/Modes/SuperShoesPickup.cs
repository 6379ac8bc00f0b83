namespace LarderLane;

public sealed class SuperShoesPickup : IPickup
{
    public override void NotifyPickup(PickupParticles particles)
    {
        if (!canPickup) return;
        Game.Instance.attachment.Add(SuperShoes.Instance);
        GameStats.Instance.superShoesPickups++;
        particles.PickedupPowerUp(false, true);
        base.NotifyPickup(particles);
    }
}
