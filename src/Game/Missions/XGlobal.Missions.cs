namespace LarderLane;

// The day's tasks and the achievements.
public sealed partial class XGlobal
{
    public void Init_achievement_dictionary() { }       // [Later] the achievements by what they count
    public void InitTaskData() { }                      // [Later] chooses the day's tasks
}
