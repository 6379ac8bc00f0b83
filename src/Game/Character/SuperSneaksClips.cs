/*
 * Keeps running clips and builds their name list once, when first asked.
 */
namespace LarderLane;

/// <summary>Running in super shoes.</summary>
public sealed class SuperSneaksClips
{
    public List<Clip> run = [];
    public List<string>? run_name;

    public List<string> Run => run_name ??= ClipNames.Of(run);
}
