namespace LarderLane;

/// <summary>A large chest.</summary>
public class PickupSuperChest : IPickup
{
    public override void NotifyPickup(PickupParticles particles)
    {
        if (!canPickup) return;
        RewardManager.AddRewardToUnlock(CelebrationRewardOrigin.SuperChest);
        GameStats.Instance.superChestPickups++;
        particles.PickedupPowerUp(false, true);
        GetInChildren<SuperChestEffect>()?.StopEffect();
        Taken(particles);
    }

    protected virtual void Taken(PickupParticles particles) => base.NotifyPickup(particles);
}
