using System.Numerics;

namespace LarderLane.Engine;

/// <summary>Pointer, layout and drawing order of all canvases.</summary>
public sealed class InterfaceSystem
{
    /// <summary>Called before each click's own action; the game plays its sound here.</summary>
    public Action<Button>? ButtonClicked { get; set; }

    /// <summary>The object that a tap at a point of the shared world would reach.</summary>
    public SceneObject? TopmostAt(Vector3 point) => null;

    /// <summary>Taps the middle of an object. False when something else is in the way, or nothing takes the tap.</summary>
    public bool Tap(SceneObject target) => false;

    internal static void MarkChanged() { }
    internal void HandleInput() { }
    internal void Layout() { }
}
