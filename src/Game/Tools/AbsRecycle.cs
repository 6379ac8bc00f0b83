namespace LarderLane;

/// <summary>Copies of an object, made when they are needed and used again when there are many.</summary>
public abstract class AbsRecycle<T> : Component where T : AbsRecycleItem
{
    const int CopiesPerFrame = 4;

    public SceneObject? origGo;
    public int max = 20;
    public List<T> recycleItems = [];

    protected override void Awake() => origGo ??= Object;

    /// <summary>Wraps a fresh copy.</summary>
    protected abstract T NewRecycleItem(SceneObject copy);

    /// <summary>Lends one out; none when all are in use.</summary>
    public virtual T? Retain()
    {
        T? item;
        if (recycleItems.Count < max && origGo != null) recycleItems.Add(item = NewRecycleItem(World.Current.Instantiate(origGo)));
        else item = recycleItems.Find(static i => !i.IsUsing);
        item?.Retain();
        return item;
    }

    public virtual void WarmUp() => StartRoutine(WarmUpC());

    protected virtual IEnumerator WarmUpC()
    {
        while (origGo != null && recycleItems.Count < max)
        {
            for (int i = 0; i < CopiesPerFrame && recycleItems.Count < max; i++) AddCopy().Active = false;
            yield return null;
        }
    }

    protected SceneObject AddCopy()
    {
        var copy = World.Current.Instantiate(origGo!, Object);
        recycleItems.Add(NewRecycleItem(copy));
        return copy;
    }
}
