namespace LarderLane;

/// <summary>A single coin.</summary>
public sealed class CoinPlaceholder : BaseO
{
    TrackObject? coin;

    public override void OnActivate() => coin = CoinPool.Instance.PlaceCoin("CoinPlaceholder", Object, Transform.Position);

    /// <summary>A coin that was taken may lie elsewhere by now.</summary>
    public override void OnDeactivate()
    {
        if (coin?.Object.Parent == Object) coin.Deactivate();
        coin = null;
    }
}
