namespace LarderLane;

/// <summary>One line of goods in the preview of a level's reward.</summary>
public sealed class LevelRewardItem : ScrollCellCallBack
{
    public GoodsCell cell = null!;

    public override void ScrollCellIndex(int index)
    {
        if (GetInParents<LevelRewardPopup>()?.GetGoodsData(index) is { } goods) cell.Show(goods);
    }
}
