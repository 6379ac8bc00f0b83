namespace LarderLane;

/// <summary>The rival who runs beside the player.</summary>
public sealed partial class RacePlayer : Component, ISole<RacePlayer>
{
    public static RacePlayer? Instance => ISole<RacePlayer>.Instance;

    public void StopRun(bool show) => Object.Active = show;             // [Later] he runs
}
