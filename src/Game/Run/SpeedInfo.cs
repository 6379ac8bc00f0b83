namespace LarderLane;

/// <summary>How the level speed grows during a run, in units a second.</summary>
[CopiedWithOwner]
public sealed class SpeedInfo
{
    public float min = 110, max = 220, rampUpDuration = 200;
}
