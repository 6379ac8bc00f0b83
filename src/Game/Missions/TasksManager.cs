namespace LarderLane;

/// <summary>Everything countable that the player does is reported here.</summary>
public sealed partial class TasksManager
{
    static readonly Scoped<TasksManager> _instance = new(() => new TasksManager());
    public static TasksManager Instance => _instance.Value;

    // banners listen to these
    public Action<string>? onTaskComplete, onAchievementComplete;
    public Action? onTaskSetComplete;

    /// <summary>A run is under way.</summary>
    public bool inRun;

    public void PlayerDidThis(MissionType missionType, int magnitude = 1, int taskToIgnore = -1) { }    // [Later] counts for the missions
    public void RemoveProgressForThis(MissionType missionType) { }                                      // [Later] starts the count again

    /// <summary>Coins taken in one jump count from the ground on.</summary>
    public void OnChangeIsCharacterOnGround(Transform characterTransform)
    {
        if (characterTransform.LocalPosition.Y < 1) RemoveProgressForThis(MissionType.EarnCoinWithoutTouchingGround);
    }
}
