namespace LarderLane;

/// <summary>A score multiplier. None counts yet.</summary>
public sealed class ScoreMultiplier : ICondition
{
    public int target;
    public override bool IfMeet() => false;
}
