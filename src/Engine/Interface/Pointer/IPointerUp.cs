namespace LarderLane.Engine;

public interface IPointerUp { void OnPointerUp(PointerEvent e); }
