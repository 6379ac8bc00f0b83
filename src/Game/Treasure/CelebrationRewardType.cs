namespace LarderLane;

/// <summary>What a pending reward is. The names are stored in the profile.</summary>
public enum CelebrationRewardType
{
    _notset, coins, powerup, symbol, trophy, medal, keys, specialHelm, character, highscore, topRun,
}
