/*
 * One line of goods in a level's reward, with its amount.
 */
namespace LarderLane;

public sealed class LevelReward
{
    public GoodsType rewardType;
    public GoodsId rewardId = GoodsId.LastNone;
    public int rewardNum;
}
