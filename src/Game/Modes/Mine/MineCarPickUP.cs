namespace LarderLane;

/// <summary>Where a ride in the mine cart begins, or ends. It reaches up to who flies over it: he lands in his cart, or without it.</summary>
public sealed class MineCarPickUP : IPickup
{
    public bool IsEnter, playSound = true;
    public Renderer? mineCarMesh;

    public override void OnActivate()
    {
        base.OnActivate();
        HideCart();
    }

    public override void OnDeactivate()
    {
        base.OnDeactivate();
        HideCart();
    }

    void HideCart()
    {
        if (mineCarMesh != null) mineCarMesh.Enabled = false;
    }

    public override void NotifyPickup(PickupParticles particles)
    {
        var ride = MineCar.Instance;
        if (ride.InMinCar == IsEnter) return;
        ride.InMinCar = IsEnter;
        if (!IsEnter) return;
        Game.Instance.attachment.Add(ride);
        particles.PickedupPowerUp(false, playSound);
        base.NotifyPickup(particles);
        if (CoinMagnet.Instance.IsActive) CoinMagnet.Instance.Hold();
    }
}
