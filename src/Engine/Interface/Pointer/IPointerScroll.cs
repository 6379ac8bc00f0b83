namespace LarderLane.Engine;

public interface IPointerScroll { void OnPointerScroll(PointerEvent e, float notches); }
