namespace LarderLane;

/// <summary>Queues prizes until a celebration pays them out.</summary>
public static class RewardManager
{
    public static bool canShowMultipleQueuedCelebrations;

    static List<CelebrationReward> Pending => PlayerInfo.Instance.pendingRewards;
    public static int rewardsToUnlockCount => Pending.Count;

    /// <summary>Rolls the prize of a chest.</summary>
    public static void AddRewardToUnlock(CelebrationRewardOrigin origin)
    {
        Chest.Type? chest = origin switch
        {
            CelebrationRewardOrigin.Chest => Chest.Type.Normal,
            CelebrationRewardOrigin.SuperChest => Chest.Type.Super,
            CelebrationRewardOrigin.ChestMini => Chest.Type.Mini,
            _ => null,
        };
        if (chest == null)
        {
            GlobalInit.LogError("RewardManger Use this method for unknown prize only: MB, SMB,WCMB,WCSMB and MMB.");
            return;
        }
        if (Chest.Roll(chest.Value) is not { } reward) return;
        reward.CelebrationRewardOrigin = origin;
        AddChestToUnlock(reward, true);
    }

    public static void AddRewardToUnlock(CelebrationReward reward, bool save = true)
    {
        if (reward.CelebrationRewardOrigin != CelebrationRewardOrigin.Notset && reward.rewardType != CelebrationRewardType._notset)
            AddChestToUnlock(reward, true);
        else GlobalInit.LogError("RewardManager You can't add a not set reward to unlock");
    }

    public static void AddChestToUnlock(CelebrationReward reward, bool saveToDisk)
    {
        bool isKnown = Pending.Exists(other => other.Uid == reward.Uid);
        if (reward.Uid < 1 || !isKnown) reward.Uid = Time.Date.Ticks + Rng.Range(0, int.MaxValue);
        if (isKnown) return;
        PlayerInfo.Instance.AddPendingReward(reward);
        if (!saveToDisk) return;
        PlayerInfo.Instance.NoteGain();
        PlayerInfo.Instance.KeepGains();
    }

    public static void RewardPayedOut(CelebrationReward reward) => PlayerInfo.Instance.RemovePendingReward(reward);

    public static bool IsRewardChest(CelebrationReward reward) =>
        reward.CelebrationRewardOrigin is CelebrationRewardOrigin.Chest or CelebrationRewardOrigin.SuperChest;

    public static void PayoutNonChestRewards()
    {
        foreach (var reward in GetWeeklyHuntRewardsToUnlock())
            if (!IsRewardChest(reward)) UIScreenController.Instance?.PayoutCelebrationReward(reward);
    }

    public static void PayoutAllRewards()
    {
        foreach (var reward in GetWeeklyHuntRewardsToUnlock()) UIScreenController.Instance?.PayoutCelebrationReward(reward);
    }

    /// <summary>Opens the chests that were found since the menu was here last: what is in them waits in the reward popup.</summary>
    public static void OpenChests()
    {
        var found = Pending.FindAll(IsRewardChest);
        if (found.Count == 0) return;
        var goods = found.Select(ToGoods).OfType<GoodsData>().ToList();
        foreach (var reward in found)                               // first, so that one write notes both
        {
            if (ToGoods(reward) == null) UIScreenController.Instance?.PayoutCelebrationReward(reward);
            else RewardPayedOut(reward);
        }
        if (goods.Count == 0) return;
        XAudioPlayer.Instance.playSound("sfx_ui_chest_open");
        GoodsRewardTip.ShowKept(goods);
    }

    /// <summary>None for what the reward popup can't hand out.</summary>
    static GoodsData? ToGoods(CelebrationReward reward) => reward.rewardType switch
    {
        CelebrationRewardType.coins => new(GoodsType.Money, GoodsId.Coin, reward.amount),
        CelebrationRewardType.keys => new(GoodsType.Money, GoodsId.Gem, reward.amount),
        CelebrationRewardType.symbol => new(GoodsType.Symbol, XGlobal.GetGoodsIdByName(
            PlayerInfo.Instance.GetSymbolByCTThemeIdx(reward.characterType, reward.characterThemeIndex).ToString()), reward.amount),
        CelebrationRewardType.powerup when reward.powerupType == PropType.scorebooster =>
            new(GoodsType.HeadMultiple, GoodsId.HeadMultiple, reward.amount),
        CelebrationRewardType.powerup when reward.powerupType is PropType.headstart500 or PropType.headstart2000 =>
            new(GoodsType.HeadSprint, GoodsId.HeadSprint, reward.amount),
        _ => null,
    };

    public static List<CelebrationReward> GetRewardsToUnlockForCelebration() =>
        !canShowMultipleQueuedCelebrations && PlayerInfo.Instance.lastAddedReward is { } last ? [last] : GetWeeklyHuntRewardsToUnlock();

    public static List<CelebrationReward> GetWeeklyHuntRewardsToUnlock() => [.. Pending];
}
