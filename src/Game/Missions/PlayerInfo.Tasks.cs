namespace LarderLane;

/// <summary>The older tasks and achievements. An index from 3 on means achievement index - 3.</summary>
public sealed partial class PlayerInfo
{
    const int TasksInSet = 3;

    int _currentTaskSet = -1, _taskCompletedSum;
    int[]? _currentTaskProgress;
    int[] _achievementProgress = new int[Achievements.NUMBER_OF_ACHIEVEMENTS];
    bool[] _achievementAwardPayedOut = new bool[Achievements.NUMBER_OF_ACHIEVEMENTS];
    int _dailyLandingInRow, _dailyLandingLastPayoutDayOfYear;
    bool _dailyLandingPayedOut;

    public int currentTaskSet => _currentTaskSet;

    public void InitCurrentTaskSet(int set, int taskCount, bool resetProgress)
    {
        if (set == _currentTaskSet) return;
        _currentTaskSet = set;
        if (resetProgress) _currentTaskProgress = new int[taskCount];
        MarkDirty();
        onScoreMultiplierChanged?.Invoke();
    }

    public int GetCurrentTaskProgress(int task)
    {
        var (counts, index) = CountsOf(task);
        return counts != null && index >= 0 && index < counts.Length ? counts[index] : 0;
    }

    public void SetCurrentTaskProgress(int task, int progress)
    {
        var (counts, index) = CountsOf(task);
        if (counts == null || index < 0 || index >= counts.Length) return;
        counts[index] = progress;
        MarkDirty();
    }

    /// <summary>Counts one more; true when that completes the task.</summary>
    public bool IncrementCurrentTaskProgress(int task, int target)
    {
        int progress = GetCurrentTaskProgress(task);
        if (progress >= target) return false;
        SetCurrentTaskProgress(task, progress + 1);
        return GetCurrentTaskProgress(task) == target;
    }

    (int[]? Counts, int Index) CountsOf(int task) => task >= TasksInSet ? (_achievementProgress, task - TasksInSet) : (_currentTaskProgress, task);

    public bool GetCurrentAchievementAward(int index) => index >= 0 && index < _achievementAwardPayedOut.Length && _achievementAwardPayedOut[index];

    public void SetCurrentAchivementReward(int index, bool value)
    {
        if (index < 0 || index >= _achievementAwardPayedOut.Length) return;
        _achievementAwardPayedOut[index] = value;
        MarkDirty();
    }

    public int taskCompletedSum
    {
        get => _taskCompletedSum == 0 ? _taskCompletedSum = _currentTaskSet + 1 : _taskCompletedSum;
        set => _taskCompletedSum = value;
    }

    // ---- the older sign-in streak

    /// <summary>The streak, and whether today's reward has been taken.</summary>
    public int GetDailyLandingDaysInRow(out bool isToday)
    {
        var today = AppStartToNowServiceTime;
        int last = _dailyLandingLastPayoutDayOfYear;
        isToday = last == today.DayOfYear;
        if (isToday) return _dailyLandingInRow;

        bool isBroken = last < today.DayOfYear
            ? _dailyLandingInRow >= 7
            : today.DayOfYear != 1 || today.AddDays(-1).DayOfYear != last;
        if (isBroken) _dailyLandingInRow = 0;
        _dailyLandingPayedOut = false;
        MarkDirty();
        return _dailyLandingInRow;
    }

    public void InitDailyLanding() => _dailyLandingPayedOut = false;

    public DailyLandingAward? GetDailyLandingType() =>
        _dailyLandingPayedOut ? null : DailyLandingAwards.GetDailyLandingAwardByID(_dailyLandingInRow + 1);

    public void CheckIfWeShouldRemoveProgressForDailyQuestInRow()
    {
        if (GetDailyLandingDaysInRow(out bool isToday) == 0 && !isToday) TasksManager.Instance.RemoveProgressForThis(MissionType.DailyQuestInRow);
    }
}
