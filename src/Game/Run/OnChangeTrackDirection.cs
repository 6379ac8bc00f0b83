namespace LarderLane;

/// <summary>The side to which a lane change goes.</summary>
public enum OnChangeTrackDirection
{
    Left, Right,
}
