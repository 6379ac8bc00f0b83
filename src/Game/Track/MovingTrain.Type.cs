namespace LarderLane;

public partial class MovingTrain
{
    /// <summary>Whether a train drives along the lanes or crosses them.</summary>
    public enum Type
    {
        Across, Along,
    }
}
