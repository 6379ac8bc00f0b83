namespace LarderLane;

/// <summary>An obstacle that moves.</summary>
public abstract partial class MovingO : BaseO
{
    /// <summary>Stops those close ahead of a runner who has crashed.</summary>
    public static void ActivateAutoPilot() { }                      // [Later]
}
