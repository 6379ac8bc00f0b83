namespace LarderLane;

/// <summary>Fields of the prize wheel.</summary>
public enum WheelRewardType
{
    Coin, Key, Scorebooster, Headstart, DovrakSymbol, KlemoSymbol,
}
