namespace LarderLane;

/// <summary>A chest; what is in it is handed out after the run.</summary>
public sealed class ChestPickup : IPickup
{
    public override void NotifyPickup(PickupParticles particles)
    {
        if (!canPickup) return;
        RewardManager.AddRewardToUnlock(CelebrationRewardOrigin.Chest);
        GameStats.Instance.chestPickups++;
        particles.PickedupPowerUp(false, true);
        GameStats.Instance.AddScoreForPickup(PropType.chest);
        base.NotifyPickup(particles);
    }
}
