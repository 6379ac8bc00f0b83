namespace LarderLane;

/// <summary>A raft to step on. It makes no sound of its own: the ride has one.</summary>
public sealed class RaftPickup : IPickup
{
    public override void NotifyPickup(PickupParticles particles)
    {
        if (!canPickup) return;
        Game.Instance.attachment.Add(Raft.Instance);
        Show(false);
    }
}
