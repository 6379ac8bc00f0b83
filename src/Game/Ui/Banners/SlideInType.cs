namespace LarderLane;

/// <summary>Kinds of banners that slide in.</summary>
public enum SlideInType
{
    TopRunTip, Task, TaskSet, Achievement, Unlock, ErrorMessage,
}
