namespace LarderLane;

/// <summary>Classes of screen shapes, from the longest to the widest.</summary>
public enum ScreenRatio
{
    Config2_1, Config16_9, Config8_5, Config3_2, Config4_3,
}
