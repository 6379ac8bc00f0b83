namespace LarderLane;

/// <summary>One prize of the prize wheel, and how likely it is.</summary>
public sealed class WheelReward
{
    public WheelRewardType type;
    public string icon = "";
    public int count;
    public double probability;

    /// <summary>What the player gets; a booster and a head start lie ready at the beginning of his runs.</summary>
    public GoodsData Goods => type switch
    {
        WheelRewardType.Coin => new(GoodsType.Money, GoodsId.Coin, count),
        WheelRewardType.Key => new(GoodsType.Money, GoodsId.Gem, count),
        WheelRewardType.Scorebooster => new(GoodsType.HeadMultiple, GoodsId.HeadMultiple, count),
        WheelRewardType.Headstart => new(GoodsType.HeadSprint, GoodsId.HeadSprint, count),
        _ => new(GoodsType.None, GoodsId.FirstNone, 0),
    };
}
