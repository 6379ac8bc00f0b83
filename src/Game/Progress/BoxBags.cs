namespace LarderLane;

/// <summary>The shard boxes and the boxes of the timed slots.</summary>
public static class BoxBags
{
    static readonly Scoped<Dictionary<CardBagType, BagCountData>> table = new(() => []);
    public static Dictionary<CardBagType, BagCountData> boxBagDict => table.Value;

    /// <summary>Reads "Text/BoxBags", where boxes, their open steps and their entries are texts within texts.</summary>
    public static bool LoadFile()
    {
        if (Json.Parse(Resources.Load<string>("Text/BoxBags")) is not JsonObject { Count: > 0 } rows) return false;
        table.Value = [];
        try
        {
            foreach (var (name, row) in rows) boxBagDict.Add(Enum.Parse<CardBagType>(name), ReadBox((string)row!));
            return true;
        }
        catch (Exception error)
        {
            GlobalInit.LogError($"load upgrade ERROR:\n{error.Message}\n{error.StackTrace}");
            return false;
        }
    }

    static BagCountData ReadBox(string text)
    {
        var box = Json.Fill(new BagCountData(), text);
        if (JsonNode.Parse(text)!["boxCountData"] is JsonArray steps) box.bagDatas = [.. steps.Select(static step => ReadStep((string)step!))];
        return box;
    }

    static BagData ReadStep(string text)
    {
        var step = Json.Fill(new BagData(), text);
        if (JsonNode.Parse(text)!["boxBagData"] is JsonArray entries) step.bags = [.. entries.Select(static entry => Json.Fill(new BoxBag(), (string)entry!))];
        return step;
    }
}
