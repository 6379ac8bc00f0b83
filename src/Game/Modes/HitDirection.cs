namespace LarderLane;

/// <summary>The side to which a puffer fish knocks the runner.</summary>
public enum HitDirection   // [Later] the puffer fish
{
    none, Left, Right,
}
