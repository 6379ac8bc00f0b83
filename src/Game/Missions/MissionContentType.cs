namespace LarderLane;

/// <summary>The list for which a kind counts. The names are parts of stored keys.</summary>
public enum MissionContentType
{
    None, Task, Achieve,
}
