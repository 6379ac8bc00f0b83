namespace LarderLane;

/// <summary>The part of a falling tunnel that a trigger marks.</summary>
public enum FallingManagerType
{
    StartFalling, EndFalling, BeforeFalling,
}
