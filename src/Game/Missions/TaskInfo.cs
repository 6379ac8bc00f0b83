namespace LarderLane;

/// <summary>How a task of the older sets stands.</summary>
public readonly record struct TaskInfo(int progress, bool complete);
