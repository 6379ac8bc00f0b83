namespace LarderLane;

public sealed class GemPickup : IPickup
{
    public int gemGetNum = 1;

    public override void NotifyPickup(PickupParticles particles)
    {
        if (canPickup)
        {
            PlayerInfo.Instance.AddSaveGemToUnlock(1);
            NexoCloud.Instance.Statistics("GemGet_Ingame_reward", 1);
            GameStats.Instance.saveMeSymbolPickup++;
            particles.PickedupPowerUp(false, true);
            TipManager.ShowTip(TipMode.BounsCardBagTip, BonusKind.Gem, 1);
            PlayerInfo.Instance.stats[Stat.KeysCollected]++;
        }
        base.NotifyPickup(particles);
    }
}
