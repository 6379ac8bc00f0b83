namespace LarderLane;

/// <summary>Prizes that wait for their celebration.</summary>
public sealed partial class PlayerInfo
{
    List<CelebrationReward> _pendingRewards = [];

    public CelebrationReward? lastAddedReward { get; private set; }

    public List<CelebrationReward> pendingRewards { get => _pendingRewards; set { _pendingRewards = value; MarkDirty(); } }

    /// <summary>Adds a prize once. A new high score takes the place of an older one and stays at the end.</summary>
    public void AddPendingReward(CelebrationReward reward)
    {
        lastAddedReward = reward;
        if (_pendingRewards.Exists(other => other.Uid == reward.Uid)) return;
        int highScore = _pendingRewards.FindIndex(static other => other.CelebrationRewardOrigin == CelebrationRewardOrigin.NewHighScore);
        if (highScore < 0) _pendingRewards.Add(reward);
        else if (reward.CelebrationRewardOrigin == CelebrationRewardOrigin.NewHighScore) _pendingRewards[highScore] = reward;
        else _pendingRewards.Insert(highScore, reward);
        MarkDirty();
    }

    public void RemovePendingReward(CelebrationReward reward)
    {
        int index = _pendingRewards.FindIndex(other => other.Uid == reward.Uid);
        if (index < 0 && RewardManager.IsRewardChest(reward))
            index = _pendingRewards.FindIndex(other => other.CelebrationRewardOrigin == reward.CelebrationRewardOrigin);
        if (index < 0) return;
        if (lastAddedReward?.Uid == _pendingRewards[index].Uid) lastAddedReward = null;
        _pendingRewards.RemoveAt(index);
        MarkDirty();
    }

    public static string GetStringFromRewards(List<CelebrationReward> rewards) => string.Join(';', rewards);

    /// <summary>A record that cannot be read is left out.</summary>
    public static List<CelebrationReward> GetRewardsFromString(string text)
    {
        var rewards = new List<CelebrationReward>();
        foreach (string piece in text.Split(';', StringSplitOptions.RemoveEmptyEntries))
        {
            var reward = new CelebrationReward();
            if (reward.PopulateFromString(piece)) rewards.Add(reward);
            else GlobalInit.LogError("A pending reward cannot be read: " + piece);
        }
        return rewards;
    }
}
