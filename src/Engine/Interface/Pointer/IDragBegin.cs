namespace LarderLane.Engine;

public interface IDragBegin { void OnDragBegin(PointerEvent e); }
