namespace LarderLane;

/// <summary>A clip that was held while it played, or waited to be played.</summary>
public readonly struct AnimationPlayingData
{
    public ClipState state { get; init; }
    public float time { get; init; }
    public bool isQueued { get; init; }
}
