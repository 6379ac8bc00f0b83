namespace LarderLane;

/// <summary>Directions of a ranking; the number is sent.</summary>
public enum RankOrder
{
    Desc = 1, Asc,
}
