namespace LarderLane.Engine;

/// <summary>Marks a field that belongs to the life of one component and is empty in its clones.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class NotCopiedAttribute : Attribute;
