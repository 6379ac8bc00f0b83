namespace LarderLane;

/// <summary>What a trial is paid with.</summary>
public enum wayforunlock
{
    coin, gem,
}
