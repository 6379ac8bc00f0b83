namespace LarderLane;

/// <summary>An amount of one thing: the one currency of every reward.</summary>
public sealed class GoodsData
{
    public GoodsType goodsType = GoodsType.Money;
    public GoodsId goodsId = GoodsId.Coin;
    public int goodsNum = -1;

    public GoodsData() { }

    public GoodsData(GoodsType type, GoodsId id, int amount)
    {
        goodsType = type;
        goodsId = id;
        goodsNum = amount;
    }
}
