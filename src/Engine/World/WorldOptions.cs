using System.Reflection;

namespace LarderLane.Engine;

public sealed record WorldOptions
{
    /// <summary>Where templates and scenes are written; none for tests of the engine alone.</summary>
    public Assembly? Content { get; init; }

    /// <summary>The folder that keeps the player's data.</summary>
    public string DataFolder { get; init; } = Path.Combine(Path.GetTempPath(), "larder-lane-" + Environment.ProcessId);

    /// <summary>Whether there is a window to draw in.</summary>
    public bool HasWindow { get; init; }

    /// <summary>
    /// Whether somebody plays, for whom every frame has to be there in time. Otherwise nothing depends on the clock on the wall: what loads
    /// is there at once, and the same steps are always the same game.
    /// </summary>
    public bool InRealTime { get; init; }
}
