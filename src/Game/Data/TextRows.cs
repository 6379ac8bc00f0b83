namespace LarderLane;

/// <summary>Tables whose rows are texts of their own, one for each kind.</summary>
static class TextRows
{
    /// <summary>Fills a table anew. An unreadable row is logged and ends the reading; what came before it stays.</summary>
    public static bool Load<TKind, TRow>(string path, Dictionary<TKind, TRow> table, Func<string, TRow> read) where TKind : struct, Enum
    {
        if (Json.Parse(Resources.Load<string>(path)) is not JsonObject { Count: > 0 } rows) return false;
        table.Clear();
        try
        {
            foreach (var (name, row) in rows) table.Add(Enum.Parse<TKind>(name), read((string)row!));
            return true;
        }
        catch (Exception error)
        {
            GlobalInit.LogError($"load upgrade ERROR:\n{error.Message}\n{error.StackTrace}");
            return false;
        }
    }
}
