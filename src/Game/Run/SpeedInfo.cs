namespace LarderLane;

/// <summary>How the level speed grows during a run, in units a second.</summary>
[CopiedWithOwner]
public sealed class SpeedInfo
{
    public float min = 110, max = 220, rampUpDuration = 200;

    public void Reset(SpeedInfo like) => (min, max, rampUpDuration) = (like.min, like.max, like.rampUpDuration);
}
