namespace LarderLane;

// Whoever gives a reward has stored that it is given before the player claims it. Who closes the game in between finds it in the menu.
partial class GoodsRewardTip
{
    /// <summary>A reward without its action, which does not outlive the program.</summary>
    sealed class KeptReward
    {
        public GoodsRewardPos source;
        public List<GoodsData> goods = [];
    }

    static readonly Stored<List<KeptReward>> kept = new("UngrantedGoods");

    static bool isRestored;

    List<RewardGoodsData> ungranted = [];

    /// <summary>Writes down what will be shown in a moment, such as what a turning wheel will stop on.</summary>
    public void Promise(List<GoodsData> goods) => Keep(new() { goodsDataList = goods });

    void Keep(RewardGoodsData reward)
    {
        if (reward.IsGrantedAlready || reward.goodsDataList.Count == 0) return;
        ShowKept();                                     // or they would be overwritten
        if (ungranted.FindIndex(other => other.goodsDataList == reward.goodsDataList) is >= 0 and var promised)
        {
            ungranted[promised] = reward;
            return;
        }
        ungranted.Add(reward);
        StoreUngranted();
    }

    void Grant(RewardGoodsData reward, bool doubled)
    {
        XGlobal.instance.ClaimGoodsReward(reward.goodsDataList, reward.rewardPos, doubled);
        reward.landed = Purse.Await([.. reward.goodsDataList, .. doubled ? reward.goodsDataList : []]);
        ungranted.Remove(reward);
        StoreUngranted();
    }

    void StoreUngranted()
    {
        kept.Value = ungranted.ConvertAll(static reward => new KeptReward { source = reward.rewardPos, goods = reward.goodsDataList });
        PlayerInfo.Instance.SaveWithStore();
    }

    /// <summary>
    /// Offers what was in a chest and, with the first call, all that the last session left unclaimed: in one window, whoever asks first.
    /// </summary>
    public static void ShowKept(params IEnumerable<GoodsData> inChest)
    {
        List<KeptReward> rewards = [new() { source = GoodsRewardPos.Chest, goods = [.. inChest] }];
        if (!isRestored)
        {
            isRestored = true;
            rewards = [.. kept.Value, new() { source = GoodsRewardPos.GameOver, goods = [.. GameOverScreen.TakeUnclaimed()] }, .. rewards];
        }
        rewards.RemoveAll(static reward => reward.goods.Count == 0);
        if (rewards.Count > 0)
            TipManager.ShowTip(TipMode.ClaimReward, Gather([.. rewards.SelectMany(static reward => reward.goods)]), SourceOf(rewards), false);
    }

    /// <summary>A chest and coins that wait together are those of one run.</summary>
    static GoodsRewardPos SourceOf(List<KeptReward> rewards)
    {
        GoodsRewardPos[] sources = [.. rewards.Select(static reward => reward.source).Distinct()];
        return sources.Length == 1 ? sources[0]
            : sources.All(static source => source is GoodsRewardPos.Chest or GoodsRewardPos.GameOver) ? GoodsRewardPos.GameOver : GoodsRewardPos.None;
    }

    /// <summary>Equal goods become one amount, and money comes first. Each box is opened by itself.</summary>
    internal static List<GoodsData> Gather(List<GoodsData> goods) =>
    [
        .. goods.Where(static line => line.goodsType != GoodsType.CardBox).GroupBy(static line => (line.goodsType, line.goodsId))
            .OrderBy(static same => same.Key.goodsType != GoodsType.Money)
            .Select(static same => new GoodsData(same.Key.goodsType, same.Key.goodsId, same.Sum(static line => line.goodsNum))),
        .. goods.Where(static line => line.goodsType == GoodsType.CardBox),
    ];
}
