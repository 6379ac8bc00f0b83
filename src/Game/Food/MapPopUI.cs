namespace LarderLane;

/// <summary>The map of the cities with its buttons.</summary>
public sealed partial class MapPopUI
{
    /// <summary>The player looks at the first room that he has built.</summary>
    public static bool first;
}
