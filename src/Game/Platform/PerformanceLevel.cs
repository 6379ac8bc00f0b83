namespace LarderLane;

/// <summary>How much the device can draw.</summary>
public enum PerformanceLevel
{
    Low, Medium, High,
}
