namespace LarderLane;

/// <summary>The tabs of the weekly leaderboard.</summary>
public enum LeaderboardType
{
    NormalGlobal, SecondGlobal, FBFriend, None,
}
