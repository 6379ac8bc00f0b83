namespace LarderLane.Engine;

// An event goes to the topmost object below the pointer, or to the nearest one above it in the tree that takes this kind of event.

public interface IPointerDown { void OnPointerDown(PointerEvent e); }
public interface IPointerUp { void OnPointerUp(PointerEvent e); }
public interface IPointerClick { void OnPointerClick(PointerEvent e); }
public interface IPointerScroll { void OnPointerScroll(PointerEvent e, float notches); }

// These two reach every object from the topmost one upwards.
public interface IPointerEnter { void OnPointerEnter(PointerEvent e); }
public interface IPointerExit { void OnPointerExit(PointerEvent e); }

public interface IDrag { void OnDrag(PointerEvent e); }
public interface IDragBegin { void OnDragBegin(PointerEvent e); }
public interface IDragEnd { void OnDragEnd(PointerEvent e); }

/// <summary>Looks at a drag before it begins and may leave it to something further up, such as the list around it.</summary>
public interface IDragFilter { bool WantsDrag(PointerEvent e); }
