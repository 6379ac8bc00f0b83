namespace LarderLane.Engine;

public interface IDrag { void OnDrag(PointerEvent e); }
