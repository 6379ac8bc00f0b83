namespace LarderLane;

/// <summary>The shard boxes and the boxes of the timed slots.</summary>
public static class BoxBags
{
    public static Dictionary<CardBagType, BagCountData> boxBagDict => field ??= [];

    /// <summary>Boxes, their open steps and their entries are texts within texts.</summary>
    public static bool LoadFile() => TextRows.Load("Text/BoxBags", boxBagDict, ReadBox);

    static BagCountData ReadBox(string text)
    {
        var box = Json.Fill(new BagCountData(), text);
        if (JsonNode.Parse(text)!["boxCountData"] is JsonArray steps) box.bagDatas = [.. steps.Select(static step => ReadStep((string)step!))];
        return box;
    }

    static BagData ReadStep(string text)
    {
        var step = Json.Fill(new BagData(), text);
        if (JsonNode.Parse(text)!["boxBagData"] is JsonArray entries)
            step.bags = [.. entries.Select(static entry => Json.Fill(new BoxBag(), (string)entry!))];
        return step;
    }
}
