namespace LarderLane;

/// <summary>Bexel's own, so that he may begin in another way.</summary>
public sealed class PlayableRoofStartAssetsBexel : PlayableUpRoofStartAssets
{
    public override PlayableUpRoofStartEvent CreatePlayable() => new PlayableRoofStartEventBexel();
}
