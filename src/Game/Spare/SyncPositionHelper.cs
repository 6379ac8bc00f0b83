namespace LarderLane;

/// <summary>Keeps one object abreast of another: only sideways does it follow.</summary>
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
        var place = toObject!.Position;
        toObject.Position = place with { X = fromObject!.Position.X };
    }
}
