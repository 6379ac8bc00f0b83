namespace LarderLane;

/// <summary>More points for every metre.</summary>
public sealed class DoubleScoreMultiplier : TimedAttachment<DoubleScoreMultiplier>
{
    public override bool ShouldPauseInFlypack => false;
    protected override PropType Type => PropType.doubleMultiplier;

    public override void Reset()
    {
        base.Reset();
        PlayerInfo.Instance.doubleScore = false;
    }

    protected override void Begin()
    {
        Game.gamedoubleScoreTimes++;
        PlayerInfo.Instance.doubleScore = true;
    }

    protected override void End() => PlayerInfo.Instance.doubleScore = false;
}
