namespace LarderLane;

/// <summary>Running below a flying saucer.</summary>
public sealed class UFORunClips
{
    public List<Clip> run = [], ufoStart = [];
    public List<string>? run_name, ufoStart_name;

    public List<string> Run => run_name ??= ClipNames.Of(run);
    public List<string> UfoStart => ufoStart_name ??= ClipNames.Of(ufoStart);
}
