namespace LarderLane;

/// <summary>The table of power-ups.</summary>
public static class Upgrades
{
    public static Dictionary<PropType, Upgrade> upgrades => field ??= [];

    public static bool LoadFile() => TextRows.Load("Text/Upgrades", upgrades, static row => new Upgrade().Parse(row));
}
