namespace LarderLane.Engine;

public interface IPointerClick { void OnPointerClick(PointerEvent e); }
