namespace LarderLane;

/// <summary>One of the copies that a pool lends out.</summary>
public abstract class AbsRecycleItem
{
    public abstract bool IsUsing { get; }
    public abstract void Release();
    public abstract void Retain();
}
