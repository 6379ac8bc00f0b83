namespace LarderLane;

/// <summary>Points and coins of the run so far. The last steps before a pause are counted while it already shows them.</summary>
public sealed class RunSums : Component
{
    public Text score = null!, coins = null!;

    protected override void OnEnable() => Show();
    protected override void Update() => Show();

    void Show()
    {
        if (GameStats.Instance is not { } stats) return;
        score.SetNumber(stats.score);
        coins.SetNumber(stats.coins);
    }
}
