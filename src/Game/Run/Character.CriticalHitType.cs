namespace LarderLane;

public partial class Character
{
    /// <summary>What ended the run.</summary>
    public enum CriticalHitType
    {
        Train, Barrier, MovingTrain, FallIntoWater, HitGreatWall, None,
    }
}
