namespace LarderLane;

/// <summary>What a skill step is paid with.</summary>
public enum TheWayOfUpLevel
{
    Coin, Gem, None,
}
