namespace LarderLane;

/// <summary>The side from which the map hides a room's wall.</summary>
public enum IntoRoomHideType
{
    Normal, LargeZ, LessZ, LargeX, LessX,
}
