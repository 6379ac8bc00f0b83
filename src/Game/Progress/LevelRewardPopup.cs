namespace LarderLane;

/// <summary>What the next level brings that has a reward.</summary>
public sealed partial class LevelRewardPopup : UIBaseScreen
{
    const int HighestLevel = 150;

    public Shelf loopScrollRect = null!;
    public List<GoodsData> goodsRewardList = [];
    public int curFindRewardLevel = -1, nextLevelRewardLevel = -1;

    public override void Show()
    {
        base.Show();
        UpdateState();
    }

    public override void GainFocus()
    {
        base.GainFocus();
        UpdateState();
    }

    /// <summary>What waits to be claimed comes before what lies ahead.</summary>
    public void UpdateState()
    {
        var data = GlobalData.Instance;
        int level = XGlobal.instance.GetPlayerCurLevel(), claimed = LocalDB.GetLastLevelRewardClaimedLevel();
        goodsRewardList = data.GetLevelRangeRewardList(claimed, level, out curFindRewardLevel, false);
        if (goodsRewardList.Count == 0) goodsRewardList = data.GetLevelRangeRewardList(level, HighestLevel, out nextLevelRewardLevel, false);
        loopScrollRect.Fill(goodsRewardList.Count);
    }

    public GoodsData? GetGoodsData(int index) => goodsRewardList.ElementAtOrDefault(index);

    /// <summary>Rewards are claimed on the road of levels.</summary>
    public void OnClaimReward() => OnBack();
    public void OnClose() => OnBack();
}
