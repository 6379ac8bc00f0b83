namespace LarderLane;

/// <summary>What one day of the sign-in calendar gives.</summary>
public sealed class DailySignReward
{
    public List<DailyLandingAward> dailyLandingAwards = [];
}
