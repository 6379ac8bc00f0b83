namespace LarderLane;

/// <summary>A shard box: what its screen promises, and its open steps.</summary>
public sealed class BagCountData
{
    public string coinRange = "0-100", allSymbolRange = "0-100", buleSymbolRange = "0-100", purpleSymbolRange = "0-100", goldSymbolRange = "0-100";
    public PriceType buyOnePriceType;
    public int buyOnePriceNum;
    public string name = "null";
    public BagData[] bagDatas = [];
}
