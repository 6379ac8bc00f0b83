namespace LarderLane;

/// <summary>Marks a trigger that only concerns the guards.</summary>
public sealed class BossTriggerType : Component;
