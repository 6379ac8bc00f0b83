namespace LarderLane;

/// <summary>The achievements of the older task sets.</summary>
public static class Achievements
{
    public const int NUMBER_OF_ACHIEVEMENTS = 20;
}
