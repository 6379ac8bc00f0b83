namespace LarderLane;

public partial class Character
{
    /// <summary>An obstacle that was cleared.</summary>
    public enum ObstacleType
    {
        JumpHighBarrier, JumpTrain, RollBarrier, JumpBarrier, None,
    }
}
