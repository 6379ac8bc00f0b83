/*
 * Hands its CUR to the game and then reports the transition, with an extra load for
 * WaterCity_Enter; nothing happens while canPickup is false.
 */
namespace LarderLane;

/// <summary>The gate to another city.</summary>
public sealed class TransltionPickup : IPickup
{
    public CityTransitionType CUR;

    public override void NotifyPickup(PickupParticles particles)
    {
        if (!canPickup) return;
        if (CUR == CityTransitionType.WaterCity_Enter) StartScenesCtl.Instance.LoadShark();
        Game.Instance.SetTransitionCityOrder(CUR);
        Game.Instance.PickupTransition();
        base.NotifyPickup(particles);
    }
}
