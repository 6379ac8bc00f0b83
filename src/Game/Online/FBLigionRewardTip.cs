namespace LarderLane;

/// <summary>The gems for the first social login.</summary>
public sealed partial class FBLigionRewardTip : Component
{
    public void UpdateData(bool show, List<GoodsData>? goods, GoodsRewardPos rewardPos, bool freeDoubleReward, Action? claimAction)
    {
        if (show) claimAction?.Invoke();                // [Later] offers them
    }
}
