namespace LarderLane;

/// <summary>The part of a falling tunnel that a trigger marks.</summary>
public enum FallingManagerType   // [Later] the falls
{
    StartFalling, EndFalling, BeforeFalling,
}
