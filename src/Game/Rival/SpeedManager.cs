namespace LarderLane;

/// <summary>How fast the rival runs in each part of the race.</summary>
public sealed class SpeedManager : Component, ISole<SpeedManager>
{
    public static SpeedManager Instance => RunCast.Of<SpeedManager>();

    public SpeedInfo normalSpeed = new(), raceSpeed = new(), sprintSpeed = new(), highSpeed = new(), lowSpeed = new();

    /// <summary>The speed after t seconds on the way up through a table, or down.</summary>
    public float SetSpeed(float t, SpeedInfo info, bool rising)
    {
        var (from, to) = rising ? (info.min, info.max) : (info.max, info.min);
        return t >= info.rampUpDuration ? to : from + (to - from) * t / info.rampUpDuration;
    }

    public float GetAcc(SpeedInfo info) => (info.max - info.min) / info.rampUpDuration;
}
