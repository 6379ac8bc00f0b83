namespace LarderLane.Engine;

/// <summary>Touches and keys as they stand in this frame. The window, a tour or a test feeds them.</summary>
public sealed class Input
{
    internal void Step() { }
}
