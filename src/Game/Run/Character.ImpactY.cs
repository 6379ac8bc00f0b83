namespace LarderLane;

public partial class Character
{
    /// <summary>The height at which a collider was touched.</summary>
    public enum ImpactY
    {
        Upper, Middle, Lower,
    }
}
