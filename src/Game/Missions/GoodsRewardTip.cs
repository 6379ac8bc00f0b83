namespace LarderLane;

/// <summary>
/// The popup through which almost every reward reaches the player. Rewards queue up; each is granted when it is claimed, once, and flies to
/// the counters that it feeds. What it flies to is in a file of its own, and so is what outlives the program.
/// </summary>
public sealed partial class GoodsRewardTip : Tip
{
    public SceneObject? freeDoubleRewardBtn, levelRewardMask;
    public Shelf goodsList = null!;
    public LanguageLocal title = null!;

    /// <summary>Stands on the title of what was in it.</summary>
    public SceneObject chest = null!;

    /// <summary>Where the goods of levels and of bought ingredients fly to.</summary>
    public Transform? levelRewarFlyTrans;

    /// <summary>It is the tip of the social login.</summary>
    public bool IsFacebookreward => mode == TipMode.ClaimReward_facebookreward;

    /// <summary>Whoever taps twice on one reward has not yet seen the next.</summary>
    const float SecondsToSee = 0.3f;

    List<RewardGoodsData> rewardDataList = [];
    RewardGoodsData? _seen;
    double _seenSince;

    public bool IsLevel => rewardDataList is [{ isLevel: true }, ..];
    public bool IsLackIngredient => rewardDataList is [{ isLackIngredient: true }, ..];

    /// <summary>It does, but not before it has noted what it owes.</summary>
    public override bool WaitsForRun => false;

    public override void Appear(TipContent content) => UpdateData(true, content.First as List<GoodsData>,
        content.Second as GoodsRewardPos? ?? GoodsRewardPos.None, content.Third as bool? ?? false, content.Action, content.IsLevel,
        content.IsLackIngredient);

    public override void Vanish(SceneObject? button, Action? action) => UpdateData(false, null, GoodsRewardPos.None, false, null, false, false);

    public void UpdateData(bool show, List<GoodsData>? goods, GoodsRewardPos rewardPos, bool freeDoubleReward, Action? claimAction, bool isleve,
        bool lackingredient)
    {
        freeDoubleRewardBtn?.SetActive(false);
        Object.Show(show && (goods != null || rewardDataList.Count > 0));
        if (show) UpdateState(goods, rewardPos, freeDoubleReward, claimAction, isleve, lackingredient);
    }

    void UpdateState(List<GoodsData>? goods, GoodsRewardPos rewardPos, bool freeDoubleReward, Action? claimAction, bool isleve, bool lackingredient)
    {
        if (goods != null)
        {
            var added = new RewardGoodsData
            {
                goodsDataList = goods, rewardClaimAction = claimAction, rewardPos = rewardPos, isLevel = isleve, isLackIngredient = lackingredient,
                freeDoubleReward = freeDoubleReward
            };
            if (added.IsGrantedAlready) added.landed = Purse.Await(goods);
            rewardDataList.Add(added);
            Keep(added);
        }
        if (AfterRun.IsFarOff)
        {
            Object.Active = false;
            AfterRun.Do(ShowNext);
            return;
        }
        if (rewardDataList is not [var first, ..])
        {
            Close();                            // with its last goods in it, which fade with it
            return;
        }
        if (first != _seen) (_seen, _seenSince) = (first, Time.RealNow);
        levelRewardMask?.SetActive(IsLevel);
        chest.Active = first.rewardPos == GoodsRewardPos.Chest;
        title.ReplaceText(title.languageKey = TitleOf(first.rewardPos), "");
        goodsList.Fill(first.goodsDataList.Count);
        freeDoubleRewardBtn?.SetActive(first.freeDoubleReward);
        if (first.goodsDataList.Count == 0) OnClaimReward();
    }

    /// <summary>What comes by itself says where it comes from.</summary>
    static string TitleOf(GoodsRewardPos source) => source switch
    {
        GoodsRewardPos.Chest => "Reward_Chest",
        GoodsRewardPos.GameOver => "Reward_Run",
        _ => "Reward_Title",
    };

    void Close() => TipManager.CloseTip(mode);

    public GoodsData? GetCurGoodsDataListData(int itemIdx) =>
        rewardDataList is [var first, ..] && itemIdx >= 0 && itemIdx < first.goodsDataList.Count ? first.goodsDataList[itemIdx] : null;

    // ---- claiming

    public override void OnBack() => OnClaimReward();

    public void OnClaimReward()
    {
        if (Time.RealNow - _seenSince < SecondsToSee && rewardDataList is [{ goodsDataList.Count: > 0 }, ..]) return;
        Close();
        if (rewardDataList is [var first, ..]) Claim(first, false);
    }

    void Claim(RewardGoodsData reward, bool doubled)
    {
        if (!rewardDataList.Remove(reward)) return;
        reward.rewardClaimAction?.Invoke();
        ClaimReward(reward, doubled);
        ShowNext();
    }

    /// <summary>What waits appears as the first did, or nothing is left to show.</summary>
    void ShowNext() => TipManager.ShowTip(mode);

    /// <summary>The reward leaves the queue only when the video has been watched.</summary>
    public void OnClaimFreeDoubleReward()
    {
        Close();
        if (rewardDataList is [var first, ..]) XGlobal.instance.ShowRewardAd(() => Claim(first, true), ShowNext);
    }
}
