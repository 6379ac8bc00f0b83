namespace LarderLane;

public partial class Character
{
    /// <summary>What the runner stumbled over.</summary>
    public enum StumbleType
    {
        Normal, Bush, Side,
    }
}
