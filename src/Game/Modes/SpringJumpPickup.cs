namespace LarderLane;

/// <summary>A spring on the road.</summary>
public sealed class SpringJumpPickup : IPickup
{
    const int FramesAhead = 8;

    /// <summary>A power-up waits where the jump ends.</summary>
    public bool willShowPickup;

    public override void NotifyPickup(PickupParticles particles)
    {
        var game = Game.Instance;
        if (!canPickup || game.IsInFlypackMode) return;
        game.PickupPogostick(willShowPickup);
        particles.PickedupPowerUp(false, true);
        base.NotifyPickup(particles);
        if (particle == null) return;
        particle.Object.SetActive(true);
        particle.Object.Position = game.character.Transform.Position + new Vector3(0, 0, game.currentSpeed * Time.Delta * FramesAhead);
        particle.Play();
    }
}
