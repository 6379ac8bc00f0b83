namespace LarderLane;

/// <summary>Gems for a video, more with each one of a day. Who doesn't want the video gets one gem.</summary>
public sealed class BubbleVideoTip : Tip
{
    const int MostGems = 10;

    public Text? amount;

    public override void Appear(TipContent content)
    {
        int gems = Math.Clamp(XGlobal.BubbleVideo_baseKeyNum_Config + 2 * LocalDB.GetBubbleVideoContinueTimesOneDay(), 0, MostGems);
        amount?.SetNumber(gems, "x");
        XGlobal.FREE_BubbleGEMS_NUM = gems;
        base.Appear(content);
    }

    public override void Vanish(SceneObject? button, Action? action)
    {
        base.Vanish(button, action);
        if (button != null) return;
        List<GoodsData> comfort = [new(GoodsType.Money, GoodsId.Gem, 1)];
        XGlobal.instance.ClaimGoodsReward(comfort, GoodsRewardPos.BubbleVideo);
        var counter = UIScreenController.Instance?.GetTopUIGemTxt()?.Transform.Position ?? Vector3.Zero;
        CoinsAnimation.Play(fly_type.Gem, Transform.Position, counter, backUpdateNum: Purse.Await(comfort));
    }
}
