namespace LarderLane;

// The day's tasks and the achievements.
public sealed partial class XGlobal
{
    /// <summary>Completed missions whose rewards wait, as places in their lists.</summary>
    public readonly List<int> curRewardNoGettedTaskList = [], curRewardNoGettedAchieveList = [];

    public void Init_achievement_dictionary() { }       // [Later] the achievements by what they count
    public void InitTaskData() { }                      // [Later] chooses the day's tasks
}
