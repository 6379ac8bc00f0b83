namespace LarderLane;

/// <summary>Base of the cells in lists: it fills itself for a row before it is seen.</summary>
public abstract class ScrollCellCallBack : Component
{
    public virtual void ScrollCellIndex(int row) { }
    public virtual void ScrollCellReturn() { }
    public virtual void ScrollCellContent(object content) { }
}
