/*
 * Adds one clip list to those of RunClips and keeps its names from the first read on.
 */
namespace LarderLane;

/// <summary>Swinging on a sling.</summary>
public sealed class SlingRunClips : RunClips
{
    public List<Clip> slingmoxing = [];
    public List<string>? slingmoxing_name;

    public List<string> Slingmoxing => slingmoxing_name ??= ClipNames.Of(slingmoxing);

    public override IEnumerable<List<Clip>> Lists => [.. base.Lists, slingmoxing];
}
