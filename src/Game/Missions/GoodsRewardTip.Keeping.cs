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

    static bool isRestored, isRestoring;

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
        if (!isRestoring) StoreUngranted();             // what is stored already names all of them
    }

    void Grant(RewardGoodsData reward, bool doubled)
    {
        XGlobal.instance.ClaimGoodsReward(reward.goodsDataList, reward.rewardPos, doubled);
        ungranted.Remove(reward);
        StoreUngranted();
    }

    void StoreUngranted()
    {
        kept.Value = ungranted.ConvertAll(static reward => new KeptReward { source = reward.rewardPos, goods = reward.goodsDataList });
        PlayerInfo.Instance.SaveWithStore();
    }

    /// <summary>Offers again what the last session left unclaimed; once, whoever asks first.</summary>
    public static void ShowKept()
    {
        if (isRestored) return;
        isRestored = true;
        isRestoring = true;
        foreach (var reward in kept.Value) TipManager.ShowTip(TipMode.ClaimReward, reward.goods, reward.source, false);
        isRestoring = false;
    }
}
