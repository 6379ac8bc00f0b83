namespace LarderLane;

/// <summary>Pools of interface objects by name, so that opening many bags makes nothing new once the pools have grown.</summary>
public sealed class ObjectManager : Component
{
    static ObjectManager? mInstance;

    Dictionary<string, Pool> poolDict = [];

    public static ObjectManager Instance => mInstance ??= Kept.Make<ObjectManager>("ObjectManager");

    /// <summary>Makes a pool, in place of another one of that name. Without a template, the resource of that name is one.</summary>
    public void InitPool(string name, SceneObject? template, int size, PoolInflationType type)
    {
        template ??= Resources.Load<SceneObject>(name);
        if (template == null) GlobalInit.LogError("[ObjectManager] Invalide prefab name for pooling :" + name);
        else poolDict[name] = new(name, template, Object, size, type);
    }

    /// <summary>Takes an object; a pool that isn't there yet is made with <paramref name="autoCreate"/> objects, or not when that is 0.</summary>
    public SceneObject? GetObjectFromPool(string name, SceneObject? template, bool autoActive, int autoCreate)
    {
        if (autoCreate > 0 && !poolDict.ContainsKey(name)) InitPool(name, template, autoCreate, PoolInflationType.INCREMENT);
        return poolDict.GetValueOrDefault(name)?.NextAvailableObject(autoActive);
    }

    public void ReturnObjectToPool(SceneObject thing)
    {
        if (thing.Get<PoolObject>() is { } marker && poolDict.TryGetValue(marker.poolName, out var pool)) pool.ReturnObjectToPool(marker);
    }

    public void ReturnTransformToPool(Transform? transform)
    {
        if (transform != null) ReturnObjectToPool(transform.Object);
    }

    public void clear(string name)
    {
        if (poolDict.Remove(name, out var pool)) pool.clear();
    }

    public void clearAll() => poolDict = [];
}
