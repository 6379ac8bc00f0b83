/*
 * Holds four clip lists for this kind of run on top of those of RunClips. Each name list is built
 * by ClipNames.Of on its first read and then kept, so clips must be in place before that.
 */
namespace LarderLane;

/// <summary>Towed by a shark.</summary>
public sealed class SharkRunClips : RunClips
{
    public List<Clip> sharkStart = [], sharkExit = [], sharkEnd = [], stumbleMix = [];
    public List<string>? sharkStart_name, sharkExit_name, sharkEnd_name, stumbleMix_name;

    public List<string> SharkStart => sharkStart_name ??= ClipNames.Of(sharkStart);
    public List<string> SharkExit => sharkExit_name ??= ClipNames.Of(sharkExit);
    public List<string> SharkEnd => sharkEnd_name ??= ClipNames.Of(sharkEnd);
    public List<string> StumbleMix => stumbleMix_name ??= ClipNames.Of(stumbleMix);

    public override IEnumerable<List<Clip>> Lists => [.. base.Lists, sharkStart, sharkExit, sharkEnd, stumbleMix];
}
