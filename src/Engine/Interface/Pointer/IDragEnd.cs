namespace LarderLane.Engine;

public interface IDragEnd { void OnDragEnd(PointerEvent e); }
