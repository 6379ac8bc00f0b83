namespace LarderLane;

/// <summary>What an achievement of the older sets gives.</summary>
public sealed record AchievementInfo(string icon, RewardType rewardType, int rewardAmount);
