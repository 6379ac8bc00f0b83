namespace LarderLane;

public partial class Chest
{
    /// <summary>Sizes of chests.</summary>
    public enum Type
    {
        Normal, Super, Mini,
    }
}
