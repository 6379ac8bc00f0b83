namespace LarderLane;

/// <summary>What a list shows.</summary>
public abstract class ListAdapter
{
    public virtual int GetCount() => 0;
}
