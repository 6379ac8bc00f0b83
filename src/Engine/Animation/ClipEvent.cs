namespace LarderLane.Engine;

/// <summary>An operation that a clip calls by name when it passes a time.</summary>
public readonly record struct ClipEvent(float Time, string Operation, object? Argument);
