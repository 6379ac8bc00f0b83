namespace LarderLane;

/// <summary>Marks what goes when the road is cleared: obstacles, and coins that would hang in the air without them.</summary>
public sealed class FlagObject : Component;
