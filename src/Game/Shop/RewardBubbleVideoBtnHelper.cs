namespace LarderLane;

/// <summary>The prize of the bubble that drifts through the menu.</summary>
public sealed partial class RewardBubbleVideoBtnHelper : Component
{
    public void OnClick()
    {
        TipManager.CloseTip(TipMode.BubbleVideo_Tip, Object);
        XGlobal.instance.ShowRewardAd(static () =>                  // [Later] draws the prize
            TipManager.ShowTip(TipMode.ClaimReward, new List<GoodsData> { new(GoodsType.Money, GoodsId.Gem, XGlobal.FREE_BubbleGEMS_NUM) },
                GoodsRewardPos.BubbleVideo, false));
    }
}
