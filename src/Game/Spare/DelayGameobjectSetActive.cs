namespace LarderLane;

/// <summary>Switches a list of objects whenever it is activated, at once and again a while later.</summary>
public sealed class DelayGameobjectSetActive : Component
{
    public List<gameshowstatus> gameobjectlist = [];

    protected override void OnEnable()
    {
        foreach (var entry in gameobjectlist) entry._gameobject.Active = entry.default_isActive;
        foreach (var entry in gameobjectlist)
            DelayInvoke.delayDo(() => { if (!entry._gameobject.IsDestroyed) entry._gameobject.Active = entry.isActive; }, entry.delayTime);
    }
}
