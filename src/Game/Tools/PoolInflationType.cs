namespace LarderLane;

/// <summary>How a pool grows: by one object, or to double its size.</summary>
public enum PoolInflationType
{
    INCREMENT, DOUBLE,
}
