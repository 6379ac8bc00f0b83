namespace LarderLane;

/// <summary>Marks a thing on the track that only concerns the guards.</summary>
public sealed class BossItem : Component;
