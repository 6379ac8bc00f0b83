namespace LarderLane;

/// <summary>Whether there is a network.</summary>
public enum NetworkStatus
{
    Offline, Online,
}
