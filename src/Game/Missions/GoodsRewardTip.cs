namespace LarderLane;

/// <summary>The popup through which almost every reward reaches the player.</summary>
public sealed partial class GoodsRewardTip : Component
{
    /// <summary>Callers of level rewards and of bought ingredients have granted the goods already.</summary>
    public void UpdateData(bool show, List<GoodsData>? goods, GoodsRewardPos rewardPos, bool freeDoubleReward, Action? claimAction, bool isleve, bool lackingredient)
    {
        if (!show) return;
        claimAction?.Invoke();                          // [Later] shows the goods and waits for the claim
        if (goods != null && !isleve && !lackingredient) XGlobal.instance.ClaimGoodsReward(goods, rewardPos);
        UIScreenController.Instance?.RefreshTopUICoinGemNum();
    }

    public void OnBack() { }                            // [Later] claims
}
