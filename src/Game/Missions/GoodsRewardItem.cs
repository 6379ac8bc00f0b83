namespace LarderLane;

/// <summary>One line of goods in the reward popup.</summary>
public sealed class GoodsRewardItem : ScrollCellCallBack
{
    public GoodsRewardTip? rewardTip;
    public GoodsCell cell = null!;
    public int itemIdx;

    public override void ScrollCellIndex(int index)
    {
        itemIdx = index;
        rewardTip ??= GetInParents<GoodsRewardTip>();       // cells are made from a template that knows no popup
        if (rewardTip?.GetCurGoodsDataListData(index) is { } goods) cell.Show(goods);
    }
}
