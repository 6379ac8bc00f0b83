/*
 * Keeps riding clips and builds their name list once, when first asked.
 */
namespace LarderLane;

/// <summary>Riding a water board.</summary>
public sealed class WaterBoardClips
{
    public List<Clip> run = [];
    public List<string>? run_name;

    public List<string> Run => run_name ??= ClipNames.Of(run);
}
