namespace LarderLane;

public partial class Character
{
    /// <summary>How high a stumble hit.</summary>
    public enum StumbleVerticalHit
    {
        Upper, Middle, Lower,
    }
}
