namespace LarderLane;

/// <summary>A mark without a meaning of its own.</summary>
public sealed class FlagXObject : Component;
