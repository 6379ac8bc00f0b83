namespace LarderLane;

/// <summary>Lays rows of coins across the lanes, high above a spring.</summary>
public sealed partial class JumpCoinsManager
{
    public static JumpCoinsManager Instance => field ??= new();

    public void placeRow(float z, float height)
    {
        for (int lane = 0; lane < 3; lane++) MoveCoin(TrackController.Instance.GetPosition(lane * Track.LaneWidth, z) + new Vector3(0, height, 0));
    }

    public void MoveCoin(Vector3 position)
    {
        var coin = CoinPool.Instance.GetCoin("JumpCoinsManage", position.Z);
        coin.Object.Position = position;
        coin.Activate();
    }

    public void ReleaseCoins() { }                                  // they go back by themselves
}
