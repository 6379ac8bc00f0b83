namespace LarderLane;

/// <summary>Everything countable that the player does is reported here.</summary>
public sealed partial class TasksManager
{
    /// <summary>More than anybody has done: taking it away leaves zero.</summary>
    const int AllProgress = -999999;

    public static TasksManager Instance => field ??= new();

    // banners listen to these
    public Action<string>? onTaskComplete, onAchievementComplete;
    public Action? onTaskSetComplete;

    /// <summary>A run is under way.</summary>
    public bool inRun;

    // The older sets of three tasks have no tables any more: today's tasks and the achievements took their place, and their counting.
    public int currentTaskSet => PlayerInfo.Instance.currentTaskSet;
    public TaskInfo GetTaskInfo(int position) => default;
    public TaskInfo[] GetTaskInfo() => [];
    public AchievementInfo? GetAchievementInfo(int position) => null;

    public void PlayerDidThis(MissionType missionType, int magnitude = 1, int taskToIgnore = -1)
    {
        if (missionType != MissionType.None) XGlobal.instance.UpdateMissionProgress(missionType, magnitude);
    }

    /// <summary>Starts the count of missions again that are not complete yet.</summary>
    public void RemoveProgressForThis(MissionType missionType) => PlayerDidThis(missionType, AllProgress);

    /// <summary>Coins taken in one jump count from the ground on.</summary>
    public void OnChangeIsCharacterOnGround(Transform characterTransform)
    {
        if (characterTransform.LocalPosition.Y < 1) RemoveProgressForThis(MissionType.EarnCoinWithoutTouchingGround);
    }
}
