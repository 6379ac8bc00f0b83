namespace LarderLane;

/// <summary>A trampoline.</summary>
public sealed class BoundJumpPickup : IPickup
{
    public float jumpHeight = 90, jumpDistance, totalDistance, curJumpSpeed;
    public bool IsOutCtl;
    public MultipleSwipeDir EndPos = MultipleSwipeDir.None;
    public ParticleSystem? particleSystem;

    public override void NotifyPickup(PickupParticles particles)
    {
        var game = Game.Instance;
        if (!canPickup || game.IsInFlypackMode) return;
        game.PickupBound(jumpHeight, jumpDistance, totalDistance, Transform.Position.Y, IsOutCtl, curJumpSpeed, EndPos);
        particles.PickedupPowerUp(false, true);
        MineCar.Instance.InMinCar = false;
        base.NotifyPickup(particles);
        particleSystem?.Play();
    }
}
