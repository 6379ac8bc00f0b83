namespace LarderLane;

// Whoever gives a reward has stored that it is given before the player claims it. Who closes the game in between finds it in the menu.
partial class GoodsRewardTip
{
    const string KeptKey = "UngrantedGoods";

    /// <summary>A reward without its action, which does not outlive the program.</summary>
    sealed class KeptReward
    {
        public GoodsRewardPos source;
        public List<GoodsData> goods = [];
    }

    static bool isRestored, isRestoring;

    List<RewardGoodsData> ungranted = [];

    /// <summary>Writes down what will be shown in a moment, such as what a turning wheel will stop on.</summary>
    public void Promise(List<GoodsData> goods) => Keep(new() { goodsDataList = goods });

    void Keep(RewardGoodsData reward)
    {
        if (reward.IsGrantedAlready || reward.goodsDataList.Count == 0) return;
        ShowKept();                                     // or they would be overwritten
        if (ungranted.FindIndex(kept => kept.goodsDataList == reward.goodsDataList) is >= 0 and var promised)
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
        if (ungranted.Count == 0) PlayerPrefsSelfSelf.DeleteKey(KeptKey);
        else PlayerPrefsSelfSelf.SetString(KeptKey,
            Json.Write(ungranted.ConvertAll(static reward => new KeptReward { source = reward.rewardPos, goods = reward.goodsDataList })));
        PlayerInfo.Instance.SaveWithStore();
    }

    /// <summary>Offers again what the last session left unclaimed; once, whoever asks first.</summary>
    public static void ShowKept()
    {
        if (isRestored) return;
        isRestored = true;
        string kept = PlayerPrefsSelfSelf.GetString(KeptKey);
        if (kept == "") return;
        isRestoring = true;
        try
        {
            foreach (var reward in Json.Read<List<KeptReward>>(kept)) TipManager.ShowTip(TipMode.ClaimReward, reward.goods, reward.source, false);
        }
        catch (System.Text.Json.JsonException fault)
        {
            GlobalInit.LogError("The goods that were not claimed can't be read: " + fault.Message);
            PlayerPrefsSelfSelf.DeleteKey(KeptKey);
        }
        isRestoring = false;
    }
}
