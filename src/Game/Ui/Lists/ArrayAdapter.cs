namespace LarderLane;

/// <summary>A plain list as the content of a list on the screen.</summary>
public class ArrayAdapter<T>(List<T> dataList) : ListAdapter
{
    protected readonly List<T> _dataList = dataList;

    public override int GetCount() => _dataList.Count;
    public virtual void AddItem(T item) => _dataList.Add(item);
    public virtual void AddMany(IEnumerable<T> items) => _dataList.AddRange(items);
    public virtual void Clear() => _dataList.Clear();
    public virtual T GetItem(int index) => _dataList[index];
    public virtual void Insert(int index, T item) => _dataList.Insert(index, item);
    public virtual void RemoveItem(T item) => _dataList.Remove(item);

    public virtual void RemoveItemAt(int index)
    {
        if (_dataList.Count > 0) _dataList.RemoveAt(index);
    }
}
