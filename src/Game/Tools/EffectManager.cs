namespace LarderLane;

/// <summary>
/// Pickups and short effects are used again and again instead of being made anew. Idle ones wait in a queue under their name, which
/// is the path of their template.
/// </summary>
public sealed class EffectManager
{
    const int perCount = 999;

    /// <summary>Where things wait, and where they are when they come out: far from everything.</summary>
    static readonly Vector3 aside = new(10000, 0, 0);

    readonly Dictionary<string, Queue<SceneObject>> mEffectList = [];
    readonly Dictionary<string, SceneObject?> mCloneList = [];

    /// <summary>Pickups on the track, to be called back when a run ends.</summary>
    readonly HashSet<SceneObject> _pickupsOut = [];

    public SceneObject? Get(string key, bool IsPickup = false) => Get(key, GameNode.m_PoolParent, IsPickup);

    public SceneObject? Get(string key, Transform parent, bool IsPickup = false)
    {
        var found = FromQueue(key);
        if (found == null)
        {
            if (GetClone(key) is not { } template) return null;
            found = template.Clone();
            found.Name = key;
            found.Active = false;
            found.SetParent(parent.Object, false);
        }
        if (IsPickup) _pickupsOut.Add(found);
        found.Transform.Position = aside;
        found.Active = true;
        return found;
    }

    SceneObject? FromQueue(string key)
    {
        if (!mEffectList.TryGetValue(key, out var idle)) return null;
        while (idle.TryDequeue(out var found))
            if (!found.IsDestroyed) return found;
        return null;
    }

    public void Cache(SceneObject? thing, bool isUI = false) => Cache(thing, GameNode.m_PoolParent, isUI);

    /// <summary>Takes something back. Twice is harmless; parts of the interface keep their parent.</summary>
    public void Cache(SceneObject? thing, Transform parent, bool isUI = false)
    {
        if (thing == null || thing.IsDestroyed) return;
        if (!isUI) thing.SetParent(parent.Object);
        thing.Active = false;
        if (!mEffectList.TryGetValue(thing.Name, out var idle)) mEffectList[thing.Name] = idle = new();
        if (idle.Contains(thing)) return;
        _pickupsOut.Remove(thing);
        if (idle.Count < perCount) idle.Enqueue(thing);
        else thing.Destroy();
    }

    /// <summary>The template at a path. A missing one is looked for only once.</summary>
    public SceneObject? GetClone(string path)
    {
        if (!mCloneList.TryGetValue(path, out var template)) mCloneList[path] = template = ResourceManager.Load<SceneObject>(path);
        return template;
    }

    /// <summary>Takes every pickup back that is still out.</summary>
    public void CacheAll()
    {
        foreach (var pickup in _pickupsOut.ToArray()) Cache(pickup);
        _pickupsOut.Clear();
    }

    /// <summary>Destroys everything idle and forgets the templates.</summary>
    public void Release()
    {
        foreach (var idle in mEffectList.Values)
            while (idle.TryDequeue(out var thing)) thing.Destroy();
        mEffectList.Clear();
        mCloneList.Clear();
    }
}
