namespace LarderLane;

/// <summary>Marks obstacles for the pieces of track.</summary>
public sealed class FlagObject : Component;
