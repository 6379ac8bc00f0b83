namespace LarderLane;

/// <summary>Where a reward comes from.</summary>
public enum GoodsRewardPos
{
    None, GameOver, GameOverVideo, DailyReward, DailyRewardVideo, ShopVideo, WeekRankRewardMail, LevelReward, Lottery,
    VideoCardBag, OneCardBag, TenCardBag, Billing, FriendGift, CDK, BubbleVideo, Task, Achieve, RewardMail, FbLoginReward,
    CharacterScreen, Chest,
}
