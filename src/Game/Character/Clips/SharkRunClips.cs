namespace LarderLane;

/// <summary>Towed by a shark.</summary>
public sealed class SharkRunClips() : RunClips(
    [.. Steps, .. Hits, Motion.StumbleMix, Motion.StumbleLeftCorner, Motion.StumbleRightCorner, Motion.StumbleDeath, Motion.SharkStart, Motion.SharkExit, Motion.SharkEnd])
{
    public List<Clip> sharkStart => this[Motion.SharkStart];
    public List<Clip> sharkExit => this[Motion.SharkExit];
    public List<Clip> sharkEnd => this[Motion.SharkEnd];
    public List<Clip> stumbleMix => this[Motion.StumbleMix];
}
