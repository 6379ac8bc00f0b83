namespace LarderLane;

/// <summary>A pickup that can be called back to the pool.</summary>
public interface IPooledPickup
{
    void PickupCache();
}
