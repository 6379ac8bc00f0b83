namespace LarderLane;

/// <summary>The table of power-ups.</summary>
public static class Upgrades
{
    static readonly Scoped<Dictionary<PropType, Upgrade>> table = new(() => []);
    public static Dictionary<PropType, Upgrade> upgrades => table.Value;

    /// <summary>Reads "Text/Upgrades": an object whose values are texts that hold a row each.</summary>
    public static bool LoadFile()
    {
        if (Json.Parse(Resources.Load<string>("Text/Upgrades")) is not JsonObject { Count: > 0 } rows) return false;
        table.Value = [];
        try
        {
            foreach (var (name, row) in rows) upgrades.Add(Enum.Parse<PropType>(name), new Upgrade().Parse((string)row!));
            return true;
        }
        catch (Exception error)
        {
            GlobalInit.LogError($"load upgrade ERROR:\n{error.Message}\n{error.StackTrace}");
            return false;
        }
    }
}
