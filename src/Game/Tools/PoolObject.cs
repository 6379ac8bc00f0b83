namespace LarderLane;

/// <summary>Tells to which of the named pools an object goes back.</summary>
public sealed class PoolObject : Component
{
    public string poolName = "";
    public bool isPooled;
}
