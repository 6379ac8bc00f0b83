namespace LarderLane.Engine;

/// <summary>Pointer, layout and drawing order of all canvases.</summary>
public sealed class InterfaceSystem
{
    internal void HandleInput() { }
    internal void Layout() { }
}
