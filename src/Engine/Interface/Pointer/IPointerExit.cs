namespace LarderLane.Engine;

/// <summary>Reaches every object that the pointer is no longer on.</summary>
public interface IPointerExit { void OnPointerExit(PointerEvent e); }
