namespace LarderLane;

/// <summary>A node of a way on the map, and what happens there.</summary>
public readonly record struct MapWayPoint(Vector3 Position, MapWayPointType pointType = MapWayPointType.Normal,
    IntoRoomHideType hideType = IntoRoomHideType.Normal);
