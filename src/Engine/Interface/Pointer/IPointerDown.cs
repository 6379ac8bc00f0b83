namespace LarderLane.Engine;

/// <summary>
/// Like all pointer events this goes to the topmost object below the pointer, or to the nearest one above it in the tree that takes
/// this kind of event.
/// </summary>
public interface IPointerDown { void OnPointerDown(PointerEvent e); }
