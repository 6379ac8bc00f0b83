namespace LarderLane.Engine;

/// <summary>Marks plain settings objects of which every clone of a scene object gets its own.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class CopiedWithOwnerAttribute : Attribute;
