/*
 * Turns a touched trampoline into a jump: NotifyPickup launches the runner through Jump, takes him
 * out of the cart, then plays particles, sound and the plate's clip. Subclasses can replace the
 * launch or silence the sound.
 */
namespace LarderLane;

/// <summary>A trampoline.</summary>
public class BoundJumpPickup : IPickup
{
    public float jumpHeight = 70, jumpDistance = 400, totalDistance = 400, curJumpSpeed = 110;
    public bool IsOutCtl;
    public MultipleSwipeDir EndPos = MultipleSwipeDir.None;
    public ParticleSystem? particleSystem;

    /// <summary>Whoever runs faster than the pad throws keeps his speed.</summary>
    public bool keepsSpeed;

    public override void NotifyPickup(PickupParticles particles)
    {
        // Returning before the base call means a refused pad does nothing at all.
        if (!canPickup || Game.Instance.IsInFlypackMode) return;
        Jump(Game.Instance);
        MineCar.Instance.InMinCar = false;
        particles.PickedupPowerUp(false, HasSound);
        base.NotifyPickup(particles);
        if (HasSound) AudioPlayer.Instance?.PlaySound("bound_pad", true);
        particleSystem?.Play();
        if (Get<ClipPlayer>() is { DefaultClip: { } thrown } plate) plate.Play(thrown.Name);
    }

    protected virtual bool HasSound => true;

    /// <summary>
    /// With curJumpSpeed 110 and a runner at 130, keepsSpeed passes 130; without it he is slowed to
    /// 110.
    /// </summary>
    protected virtual void Jump(Game game) =>
        game.PickupBound(jumpHeight, jumpDistance, totalDistance, Transform.Position.Y, IsOutCtl,
            keepsSpeed ? MathF.Max(curJumpSpeed, game.currentSpeed) : curJumpSpeed, EndPos);
}
