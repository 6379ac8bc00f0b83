namespace LarderLane;

/// <summary>The cities, in the order of their numbers. The names are parts of stored keys.</summary>
public enum CityTransitionType
{
    MainCity_Enter, Boss_Enter, WestCity_Enter, WaterCity_Enter, FallingCity_Enter, ForestCity_Enter, WallCity_Enter,
    BangkOk_Enter, None_Enter,
}
