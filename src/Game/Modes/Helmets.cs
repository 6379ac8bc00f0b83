namespace LarderLane;

/// <summary>The designs of the helmet, read from "Text/Helm".</summary>
public static class Helmets
{
    /// <summary>The names are stored in the profile.</summary>
    public enum HelmType { notset, normal, bouncer, snowhelm, miami, monster, rome }

    /// <summary>How a helmet is unlocked.</summary>
    public enum UnlockType { alwaysUnlocked, free, coins, hiddenUntillUnlocked, keys }

    public static Dictionary<HelmType, Helm> helmData => field ??= [];

    public static bool LoadFile() => TextRows.Load("Text/Helm", helmData, static row => Json.Fill(new Helm(), row));

    public sealed class Helm
    {
        public string name = "", helmModelName = "", description = "";
        public int price;
        public UnlockType unlockType;
    }
}
