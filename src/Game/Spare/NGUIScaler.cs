namespace LarderLane;

/// <summary>Marks the root of a part that keeps its own scale.</summary>
public sealed class NGUIScaler : Component;
