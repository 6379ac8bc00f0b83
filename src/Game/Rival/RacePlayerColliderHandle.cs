namespace LarderLane;

/// <summary>Tells the rival what to do when he comes past. Nobody else notices it.</summary>
public sealed class RacePlayerColliderHandle : Component
{
    public SingleRaceHandleData.Type curType;
}
