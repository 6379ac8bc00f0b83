namespace LarderLane;

/// <summary>The gift for those who return after a large update.</summary>
public sealed class OlderUpgradeVersionReward : Tip
{
    const int Coins = 6000, Gems = 50;

    /// <summary>A picture and a number for each gift.</summary>
    public Image[] rewrdIcon = [];
    public Text[] rewardNum = [];
    public List<GoodsData> goodsList = [];

    public override void Appear(TipContent content) => UpdateDate(true);
    public override void Vanish(SceneObject? button, Action? action) => UpdateDate(false);
    public override bool GoesWithTap => false;
    public override void OnBack() => ClaimUpVersionReward();

    public void UpdateDate(bool show)
    {
        Object.Show(show);
        goodsList = [new(GoodsType.Money, GoodsId.Coin, Coins), new(GoodsType.Money, GoodsId.Gem, Gems)];
        for (int i = 0; i < rewrdIcon.Length; i++)
        {
            bool used = i < goodsList.Count;
            rewrdIcon[i].Object.Parent!.Active = used;
            if (used) rewardNum[i].SetNumber(goodsList[i].goodsNum);
        }
    }

    public void ClaimUpVersionReward()
    {
        TipManager.CloseTip(TipMode.OlderNewVersionReward);
        TipManager.ShowTip(TipMode.ClaimReward, goodsList, GoodsRewardPos.CharacterScreen, false);
    }
}
