namespace LarderLane;

public sealed class CoinMagnetPickup : PowerUpPickup
{
    protected override void Begin()
    {
        Game.Instance.attachment.Add(CoinMagnet.Instance);
        GameStats.Instance.coinMagnetsPickups++;
    }
}
