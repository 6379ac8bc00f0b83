namespace LarderLane;

/// <summary>Points and coins of the run so far, as they are when it is shown.</summary>
public sealed class RunSums : Component
{
    public Text score = null!, coins = null!;

    protected override void OnEnable()
    {
        if (GameStats.Instance is not { } stats) return;
        score.SetNumber(stats.score);
        coins.SetNumber(stats.coins);
    }
}
