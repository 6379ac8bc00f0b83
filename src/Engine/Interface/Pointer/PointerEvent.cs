using System.Numerics;

namespace LarderLane.Engine;

/// <summary>What a finger or the mouse does to the interface. The same object serves one touch for its whole life.</summary>
public sealed class PointerEvent
{
    /// <summary>The touch; the mouse is 0.</summary>
    public int Id { get; internal set; }

    /// <summary>In the world that all canvases share: 360 wide, 640 high, (0, 0) in the middle.</summary>
    public Vector3 Position { get; internal set; }
    public Vector3 Delta { get; internal set; }
    public Vector3 PressPosition { get; internal set; }

    /// <summary>In pixels of the picture from its lower left corner, as cameras want it.</summary>
    public Vector2 ScreenPosition { get; internal set; }

    /// <summary>The topmost object below the pointer now.</summary>
    public SceneObject? Over { get; internal set; }

    /// <summary>What was on top where it was pressed.</summary>
    public SceneObject? Pressed { get; internal set; }

    /// <summary>What gets the drag.</summary>
    public SceneObject? Dragged { get; internal set; }

    // who is waiting for the end of what it began
    internal SceneObject? DownReceiver, ClickReceiver;
    internal bool DragDecided;

    // the press before this one
    internal SceneObject? LastClicked;
    internal Vector3 LastPress;
    internal double LastPressTime;
    internal readonly List<SceneObject> Entered = [];
}
