/*
 * Nests the chest sizes in the partial class Chest, numbered from 0: Normal 0, Super 1, Mini 2.
 */
namespace LarderLane;

public static partial class Chest
{
    /// <summary>Sizes of chests.</summary>
    public enum Type
    {
        Normal, Super, Mini,
    }
}
