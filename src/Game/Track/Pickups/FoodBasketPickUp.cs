namespace LarderLane;

/// <summary>Something to collect for the campaign that runs now.</summary>
public sealed class FoodBasketPickUp : IPickup
{
    public int curActivityId;

    public override void OnActivate() => Activate();

    public override void NotifyPickup(PickupParticles particles)
    {
        if (IngameScreen.instance is not { } screen || screen.curCollectionId != curActivityId) return;
        Game.Instance.PickCollection(curActivityId);
        screen.OnPickCollection();
        AudioPlayer.Instance?.PlaySound("sfx_ui_gemfly_get", false);
        particles.PickedupPowerUp(true, true);
        base.NotifyPickup(particles);
    }
}
