namespace LarderLane;

public sealed class DoubleCoinPickup : PowerUpPickup
{
    protected override void Begin()
    {
        Game.Instance.attachment.Add(DoubleCoins.Instance);
        GameStats.Instance.doubleCoinsPickups++;
    }
}
