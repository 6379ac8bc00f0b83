namespace LarderLane;

/// <summary>All keepsakes of a city. None counts yet.</summary>
public sealed class AllKeepsakeCollected : ICondition
{
    public string city = "";
    public override bool IfMeet() => false;
}
