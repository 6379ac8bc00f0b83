/*
 * Show hangs the banner below normalparent and writes the multiplier and the current score.
 * SetDelatPoint takes the score as the starting number and works out the step, which Update then
 * adds frame by frame.
 */
namespace LarderLane;

/// <summary>A banner whose score climbs towards half the best one, but not ahead of the run's own.</summary>
public sealed class HeadFly_SocreBgTip : Component
{
    const float ShareOfGap = 0.016f;

    public float delatPoint;
    public int curShowScore;
    public Text scoreTxt = null!, MultipeTxt = null!;
    public SceneObject normalparent = null!;

    static int Score => GameStats.Instance.score;
    static int Aim => PlayerInfo.Instance.highestScore / 2;

    public void Show()
    {
        Object.SetParent(normalparent);
        Object.Active = true;
        MultipeTxt.SetNumber(PlayerInfo.Instance.scoreMultiplier, "x");
        scoreTxt.SetNumber(Score);
    }

    public void Hide() => Object.Active = false;
    public void OnClose() => TipManager.CloseTip(TipMode.HeadFly_SocreBg);

    public void SetDelatPoint()
    {
        curShowScore = Score;
        // With a best score of 10000 the aim is 5000; starting from 1000, the step is 1.6% of
        // 4000, or 64 a frame.
        delatPoint = (Aim - curShowScore) * ShareOfGap;
    }

    protected override void Update()
    {
        // The number stands still while the game is paused.
        if (Time.Scale == 0) return;
        // Climbs only while the number shown is above neither the aim nor the run's score; the
        // cast drops the step's fraction.
        if (Aim >= curShowScore && Score >= curShowScore) curShowScore += (int)delatPoint;
        scoreTxt.SetNumber(curShowScore);
    }
}
