namespace LarderLane.Engine;

/// <summary>Looks at a drag before it begins and may leave it to something further up, such as the list around it.</summary>
public interface IDragFilter { bool WantsDrag(PointerEvent e); }
