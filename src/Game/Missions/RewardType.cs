namespace LarderLane;

/// <summary>Free rewards of the older kind.</summary>
public enum RewardType
{
    notset, coins, keys, viewcoins, viewkeys, doublecoins, headstart2000, scorebooster, dovrakSymbol, klemoSymbol,
}
