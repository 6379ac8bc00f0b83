/*
 * Keeps inactive clones on a stack, hands them out and takes them back. The constructor puts a
 * first clone of the template there and copies it; NextAvailableObject pops one and
 * ReturnObjectToPool pushes it again. Each object's PoolObject marker carries the pool's name and
 * whether it is resting, and both are checked on return.
 */
namespace LarderLane;

/// <summary>
/// Objects of one kind that rest until somebody needs them. The last one never leaves: it is the template from which more are cloned.
/// </summary>
public sealed class Pool
{
    readonly Stack<PoolObject> availableObjStack = new();
    readonly SceneObject rootObj;
    readonly PoolInflationType inflationType;

    float lastUsedTime = Time.Now;
    int objectsInUse;

    public Pool(string name, SceneObject template, SceneObject manager, int initialCount, PoolInflationType type)
    {
        (poolName, inflationType) = (name, type);
        rootObj = new SceneObject(name + "Pool");
        rootObj.SetParent(manager, false);
        var first = template.Clone();
        var marker = first.Get<PoolObject>() ?? first.Add<PoolObject>();
        marker.poolName = name;
        AddObjectToPool(marker);
        // At least one copy joins the first object, so a new pool holds two or more and can give
        // one away without growing.
        populatePool(Math.Max(1, initialCount));
    }

    public string poolName { get; }

    void AddObjectToPool(PoolObject marker)
    {
        var resting = marker.Object;
        resting.Active = false;
        resting.Name = poolName;
        availableObjStack.Push(marker);
        marker.isPooled = true;
        resting.SetParent(rootObj, false);
    }

    void populatePool(int count)
    {
        for (int i = 0; i < count; i++) AddObjectToPool(availableObjStack.Peek().Object.Clone().Get<PoolObject>()!);
    }

    public SceneObject? NextAvailableObject(bool autoActive)
    {
        lastUsedTime = Time.Now;
        if (availableObjStack.Count == 0) return null;                              // it was cleared
        // Grows while one object is still left, because populatePool clones the top of the stack.
        // For DOUBLE, 3 in use and 1 resting make 4 new ones, so 4 objects become 8.
        if (availableObjStack.Count == 1)
            populatePool(inflationType == PoolInflationType.INCREMENT ? 1 : Math.Max(0, objectsInUse) + availableObjStack.Count);
        var marker = availableObjStack.Pop();
        objectsInUse++;
        marker.isPooled = false;
        if (autoActive) marker.Object.Active = true;
        return marker.Object;
    }

    public void ReturnObjectToPool(PoolObject marker)
    {
        if (marker.poolName != poolName)
        {
            GlobalInit.LogError($"Trying to add object to incorrect pool {marker.poolName} {poolName}");
            return;
        }
        objectsInUse--;
        // An object that already rests must not be pushed twice, or two callers would later get
        // the same one.
        if (!marker.isPooled) AddObjectToPool(marker);
    }

    public void clear() => availableObjStack.Clear();
}
