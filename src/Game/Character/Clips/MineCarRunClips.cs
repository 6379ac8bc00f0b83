namespace LarderLane;

/// <summary>Riding in the mine cart.</summary>
public sealed class MineCarRunClips() : RunClips([.. Steps, .. Stumbles, .. Hits, Motion.SpeedUpEndless, Motion.MineFalling])
{
    public List<Clip> speedUpEndLess => this[Motion.SpeedUpEndless];
    public List<Clip> mineFallWater => this[Motion.MineFalling];
}
