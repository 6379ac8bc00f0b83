namespace LarderLane;

public partial class Character
{
    /// <summary>Whether a collider was touched at its front, middle or back.</summary>
    public enum ImpactZ
    {
        Before, Middle, After,
    }
}
