namespace LarderLane;

/// <summary>The map of the cities with its buttons.</summary>
public sealed partial class MapPopUI
{
    static readonly Scoped<bool> _first = new();

    /// <summary>The player looks at the first room that he has built.</summary>
    public static bool first { get => _first.Value; set => _first.Value = value; }
}
