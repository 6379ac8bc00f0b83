namespace LarderLane;

public partial class Character
{
    /// <summary>The side on which a collider was touched.</summary>
    public enum ImpactX
    {
        Left, Middle, Right,
    }
}
