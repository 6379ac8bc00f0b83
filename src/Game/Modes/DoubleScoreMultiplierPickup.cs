namespace LarderLane;

public sealed class DoubleScoreMultiplierPickup : PowerUpPickup
{
    protected override void Begin()
    {
        Game.Instance.attachment.Add(DoubleScoreMultiplier.Instance);
        GameStats.Instance.doubleMultiplierPickups++;
    }
}
