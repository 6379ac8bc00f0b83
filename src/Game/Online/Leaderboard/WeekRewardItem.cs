/*
 * Shows the picture and amount of one of the goods that the surrounding LeaderboardItem holds.
 */
namespace LarderLane;

/// <summary>One of the goods in a band's header.</summary>
public sealed class WeekRewardItem : ScrollCellCallBack
{
    public Image iconImg = null!;
    public Text numTxt = null!;
    public int itemIdx;

    public override void ScrollCellIndex(int row)
    {
        itemIdx = row;
        if (GetInParents<LeaderboardItem>()?.GetGoodsData(row) is not { } goods) return;
        // Integer division halves the amount in the first week: 5 shows as 2.
        numTxt.SetNumber(XGlobal.IsFirstRankWeek ? goods.goodsNum / 2 : goods.goodsNum);
        iconImg.Sprite = XGlobal.GetGoodsSprite(goods.goodsType, goods.goodsId);
    }
}
