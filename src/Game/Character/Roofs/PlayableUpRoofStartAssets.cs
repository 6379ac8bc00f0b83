namespace LarderLane;

/// <summary>What a cut-scene on the roofs holds besides pictures: who is told of its begin and end.</summary>
public class PlayableUpRoofStartAssets
{
    public virtual PlayableUpRoofStartEvent CreatePlayable() => new();
}
