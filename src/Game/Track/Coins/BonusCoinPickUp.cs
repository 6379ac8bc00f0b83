/*
 * Credits a fixed sum of coins in one go, shows the tip and tells missions and statistics, then
 * leaves the rest to the base pickup.
 */
namespace LarderLane;

/// <summary>A bundle of coins.</summary>
public sealed class BonusCoinPickUp : IPickup
{
    public int bonusCoinNum = 20;

    public override void NotifyPickup(PickupParticles particles)
    {
        GameStats.Instance.coins += bonusCoinNum;
        TipManager.ShowTip(TipMode.BounsCardBagTip, BonusKind.Coins, bonusCoinNum);
        // Of the default 20 this passes on 19, or 18 while coins count twice.
        CoinBag.ReportCoins(bonusCoinNum);
        NexoCloud.Instance.Statistics("CoinGet_Ingame_raward", bonusCoinNum);
        particles.PickedupPowerUp(false, true);
        base.NotifyPickup(particles);
    }
}
