namespace LarderLane;

/// <summary>What a keepsake asks for.</summary>
public abstract class ICondition
{
    public abstract bool IfMeet();
}
