/*
 * Adds one start list to those of RunClips; its names are built on the first read and kept.
 */
namespace LarderLane;

/// <summary>Running below a flying saucer.</summary>
public sealed class UFORunClips : RunClips
{
    public List<Clip> ufoStart = [];
    public List<string>? ufoStart_name;

    public List<string> UfoStart => ufoStart_name ??= ClipNames.Of(ufoStart);

    public override IEnumerable<List<Clip>> Lists => [.. base.Lists, ufoStart];
}
