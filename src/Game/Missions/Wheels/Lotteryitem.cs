namespace LarderLane;

/// <summary>One segment of a wheel that spins for a video: the picture of what it gives, and below it how much.</summary>
public sealed class Lotteryitem : Component
{
    /// <summary>How far the wheel has turned clockwise when it rests on this segment, in degrees.</summary>
    public float angle;
    public Image iconImg = null!;
    public Text text = null!;

    /// <summary>What it adds to the points, on the wheel for these.</summary>
    public int score;

    /// <summary>Shows an entry of the lottery.</summary>
    public void InitShow(int index)
    {
        var goods = XGlobal.ToGoods(GlobalData.Instance.lotteryData[index]);
        iconImg.Sprite = XGlobal.GetGoodsSprite(goods.goodsType, goods.goodsId);
        text.SetNumber(goods.goodsNum);
    }
}
