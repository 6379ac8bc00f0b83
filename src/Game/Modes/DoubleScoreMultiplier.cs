/*
 * Raises PlayerInfo.doubleScore in Begin, where the use is also counted, and lowers it in End.
 */
namespace LarderLane;

/// <summary>More points for every metre.</summary>
public sealed class DoubleScoreMultiplier : TimedAttachment<DoubleScoreMultiplier>
{
    protected override PowerUpKind Kind => PowerUpKind.DoubleScore;

    public override void Reset()
    {
        base.Reset();
        // Lowered here too, so a reset doesn't depend on End having run.
        PlayerInfo.Instance.doubleScore = false;
    }

    protected override void Begin()
    {
        Game.gamedoubleScoreTimes++;
        PlayerInfo.Instance.doubleScore = true;
    }

    protected override void End() => PlayerInfo.Instance.doubleScore = false;
}
