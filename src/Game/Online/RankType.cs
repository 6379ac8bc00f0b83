namespace LarderLane;

/// <summary>Spans of a ranking; the name is sent.</summary>
public enum RankType
{
    day, week, month, allrak,
}
