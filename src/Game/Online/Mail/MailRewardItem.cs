/*
 * Fills one cell of a letter's goods: the list hands over a row number, and the MailItem among the
 * parents gives the goods for it.
 */
namespace LarderLane;

/// <summary>One of the things that a letter brings.</summary>
public sealed class MailRewardItem : ScrollCellCallBack
{
    public MailItem? mailitem;
    public GoodsCell cell = null!;
    public int itemIdx;

    public Image iconImg => cell.Icon;
    public Text numTxt => cell.Amount;

    protected override void Start() => Enabled = false;

    public override void ScrollCellIndex(int row)
    {
        itemIdx = row;
        UpdateState();
    }

    public void UpdateState()
    {
        mailitem = GetInParents<MailItem>();
        // Without such a parent, or goods for this row, the cell stays as it was.
        if (mailitem?.GetGoodsData(itemIdx) is not { } goods) return;
        cell.Show(goods);
        numTxt.Object.Active = true;
        numTxt.SetNumber(goods.goodsNum);
    }
}
