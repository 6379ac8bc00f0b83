namespace LarderLane;

/// <summary>Goods that wait for their claim, and how they are to be treated.</summary>
public sealed class RewardGoodsData
{
    public List<GoodsData> goodsDataList = [];
    public Action? rewardClaimAction;
    public GoodsRewardPos rewardPos;

    /// <summary>Rewards of a level, and bought ingredients, have been granted by whoever shows them.</summary>
    public bool isLevel, isLackIngredient;

    /// <summary>A video doubles them.</summary>
    public bool freeDoubleReward;

    /// <summary>Lets the counters count what has been granted.</summary>
    public Action? landed;

    public bool IsGrantedAlready => isLevel || isLackIngredient;
}
