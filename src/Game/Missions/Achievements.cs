namespace LarderLane;

/// <summary>How many achievements there are room for in the profile.</summary>
public static class Achievements
{
    public const int NUMBER_OF_ACHIEVEMENTS = 20;
}
