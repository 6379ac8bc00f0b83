namespace LarderLane;

/// <summary>Something to pick up.</summary>
public abstract partial class IPickup : BaseO
{
    public Collider? pickupCollider;
    public Renderer? meshRenderer;
    public bool canPickup;

    public override void OnActivate() => Show(true);
    public override void OnDeactivate() => Show(false);

    /// <summary>The runner has touched it.</summary>
    public virtual void NotifyPickup(PickupParticles particles) => Show(false);                 // [Later] back to its pool

    void Show(bool visible)
    {
        canPickup = visible;
        if (meshRenderer != null) meshRenderer.Enabled = visible;
        if (pickupCollider != null) pickupCollider.Enabled = visible;
    }
}
