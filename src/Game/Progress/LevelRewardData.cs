/*
 * Ties a level to its rewards; the road's levels come from these rows.
 */
namespace LarderLane;

public sealed class LevelRewardData
{
    public int levelIdx;
    public List<LevelReward> rewardList = [];
}
