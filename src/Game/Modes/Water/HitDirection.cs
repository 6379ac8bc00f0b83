namespace LarderLane;

/// <summary>The side to which a puffer fish knocks the runner.</summary>
public enum HitDirection
{
    none, Left, Right,
}
