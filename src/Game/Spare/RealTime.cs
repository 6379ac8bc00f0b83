namespace LarderLane;

/// <summary>The clocks that ignore the time scale.</summary>
public sealed class RealTime : Component
{
    public static float time => Time.UnscaledNow;
    public static float deltaTime => Time.UnscaledDelta;
}
