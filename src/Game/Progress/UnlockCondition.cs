namespace LarderLane;

/// <summary>One way to unlock a character or skin; what its number means depends on the way.</summary>
public sealed class UnlockCondition
{
    public int num;
    public float Money;
    public string description = "";
    public TheWayOfUnlockCharacter way;
}
