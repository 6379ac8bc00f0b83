namespace LarderLane;

public static class Helmets
{
    /// <summary>The helmets. The names are stored in the profile.</summary>
    public enum HelmType { notset, normal, bouncer, snowhelm, miami, monster, rome }

    /// <summary>How a helmet is unlocked.</summary>
    public enum UnlockType { alwaysUnlocked, free, coins, hiddenUntillUnlocked, keys }
}
