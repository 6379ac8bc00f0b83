namespace LarderLane;

/// <summary>Riding in the mine cart.</summary>
public sealed class MineCarRunClips : RunClips
{
    public List<Clip> speedUpEndLess = [], mineFallWater = [];
    public List<string>? speedUpEndLess_name, mineFallWater_name;

    public List<string> SpeedUpEndLess => speedUpEndLess_name ??= ClipNames.Of(speedUpEndLess);
    public List<string> MineFallWater => mineFallWater_name ??= ClipNames.Of(mineFallWater);

    public override IEnumerable<List<Clip>> Lists => [.. base.Lists, speedUpEndLess, mineFallWater];
}
