/*
 * Keeps the upgrades by prop type, filled from one text resource with a new Upgrade parsing each
 * row.
 */
namespace LarderLane;

/// <summary>The table of power-ups.</summary>
public static class Upgrades
{
    static readonly Scoped<Dictionary<PropType, Upgrade>> table = new(() => []);
    public static Dictionary<PropType, Upgrade> upgrades => table.Value;

    public static bool LoadFile() => TextRows.Load("Text/Upgrades", table, static row => new Upgrade().Parse(row));
}
