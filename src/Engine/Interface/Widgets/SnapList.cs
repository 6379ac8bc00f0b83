namespace LarderLane.Engine;

/// <summary>
/// A wheel of cells that comes to rest on one of them. It moves nothing itself: each cell is told its normalized position,
/// 0.5 in the middle, and places itself.
/// </summary>
public sealed class SnapList : Component
{
    public int Count { get; set; }

    /// <summary>Distance between two cells in normalized positions.</summary>
    public float Interval { get; set; } = 0.2f;

    /// <summary>How far a drag must go for one cell, in canvas units.</summary>
    public float DragLength { get; set; } = 150;
    public Axis Axis { get; set; } = Axis.Vertical;

    /// <summary>Where the list stands, in cells; between two numbers while it moves.</summary>
    public float Position { get; private set; }
    public int Index => (int)MathF.Round(Position);

    /// <summary>Called with the position after every move.</summary>
    public Action<float>? Moved { get; set; }

    /// <summary>Called when the list comes to rest on another cell.</summary>
    public Action<int>? Selected { get; set; }

    public void JumpTo(int index) => Position = index;
    public void GlideTo(int index, float seconds = 0.3f) => Position = index;
}
