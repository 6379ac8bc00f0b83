namespace LarderLane.Engine;

/// <summary>Reaches every object from the topmost one upwards.</summary>
public interface IPointerEnter { void OnPointerEnter(PointerEvent e); }
