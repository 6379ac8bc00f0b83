namespace LarderLane;

public partial class Character
{
    /// <summary>Where, across the runner, a stumble hit.</summary>
    public enum StumbleHorizontalHit
    {
        Left, LeftCorner, Center, RightCorner, Right,
    }
}
