namespace LarderLane;

/// <summary>Kinds of dinner missions.</summary>
public enum DinnerMissionType
{
    Normal, Hard, Tutorial, LimitedTime,
}
