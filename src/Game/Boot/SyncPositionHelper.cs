/*
 * Copies X and Z from fromObject to toObject in each LateUpdate and leaves toObject its own
 * height; Start disables the component if either is missing, so LateUpdate can take both as set.
 */
namespace LarderLane;

/// <summary>Moves one object along with another over the ground.</summary>
public sealed class SyncPositionHelper : Component
{
    public SceneObject? fromObject, toObject;

    protected override void Start()
    {
        if (fromObject != null && toObject != null) return;
        GlobalInit.LogError("SyncPositionHelper: Both from and to must be set. Disabling self");
        Enabled = false;
    }

    protected override void LateUpdate()
    {
        var from = fromObject!.Position;
        toObject!.Position = new(from.X, toObject.Position.Y, from.Z);
    }
}
