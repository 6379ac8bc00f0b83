namespace LarderLane;

/// <summary>A run of a length. None counts yet.</summary>
public sealed class RunLength : ICondition
{
    public int target;
    public override bool IfMeet() => false;
}
