namespace LarderLane;

/// <summary>The part of the falls that a trigger begins.</summary>
public enum FallingManagerType
{
    StartFalling, EndFalling, BeforeFalling,
}
