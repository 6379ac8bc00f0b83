namespace LarderLane;

/// <summary>What a way point of the city map does.</summary>
public enum MapWayPointType
{
    Normal, Wait, IntoRoom, InRoom, OutRoom,
}
