namespace LarderLane;

/// <summary>The names of the clips of each of the runner's movements.</summary>
public sealed partial class Animations
{
    public List<string> STUMBLE_Death = [];
}
