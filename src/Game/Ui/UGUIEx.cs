namespace LarderLane;

/// <summary>Base of parts that add something to a widget.</summary>
public abstract class UGUIEx : Component;
