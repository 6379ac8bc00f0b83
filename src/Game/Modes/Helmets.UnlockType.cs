namespace LarderLane;

public partial class Helmets
{
    /// <summary>How a helmet is unlocked.</summary>
    public enum UnlockType
    {
        alwaysUnlocked, free, coins, hiddenUntillUnlocked, keys,
    }
}
