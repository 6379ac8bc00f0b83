/*
 * Tracks hints, dates, tasks, achievements, runs, purchases and the sign-in streak as profile
 * fields. Most setters mark the profile dirty so that a later save picks the change up;
 * TopRunDataHasChanged also saves at once. Tasks and achievements share one set of index-based
 * methods, which CountsOf directs to the right array. RunCompleted is called after a run and
 * raises the shouldShow flags, which tell that a hint is due, while the hasShown flags keep it
 * from being chosen again.
 */
namespace LarderLane;

/// <summary>Hints already shown, dates, tasks and the bookkeeping of runs.</summary>
public sealed partial class PlayerInfo
{
    const int RunsBetweenGuidelines = 5, TasksInSet = 3;

    bool _hasShownHelmetPopup, _shouldShowHelmetPopup, _hasShownTask1Popup, _shouldShowTask1Popup, _shouldShowTask2Popup;
    bool _hasShownPlayerMenuPopup, _shouldShowPlayerMenuPopup, _hasShownKeysPopup, _menuSliderShow, _remoteNotificationsEnabled, _tutorialCompleted;
    DateTime _firstInstallDate, _lastShowWatchVideoPopupDate, _showNeedIngredientTime, _lastOpenCardDate, _lastFirstOpenBoxDate, _lastEnterSpaceDate;
    /// <summary>
    /// A task set of -1 means none has begun, so that starting set 0 counts as a change in
    /// InitCurrentTaskSet.
    /// </summary>
    int _currentTaskSet = -1, _taskCompletedSum, _numberOfRuns, _numberOfRunsSinceLastGuideline, _unreportedGames, _battlePassMeter;
    /// <summary>
    /// Null until a set is started with resetProgress; the methods below then read 0 and ignore
    /// writes.
    /// </summary>
    int[]? _currentTaskProgress;
    int[] _achievementProgress = new int[AchievementSlots];
    bool[] _achievementAwardPayedOut = new bool[AchievementSlots];
    int _dailyLandingInRow, _dailyLandingLastPayoutDayOfYear;
    bool _dailyLandingPayedOut;
    DateTime _unreportedGamesTimestamp;
    Dictionary<string, string> _inappHistory = [];
    TopRunListAdapter _pendingTopRun = new([]);

    public int amountOfChestesOpened, amountOfSuperChestesOpened, amountOfMiniChestesOpened;
    public bool hasReceivedFirstMBKey, hasReceivedFirstSMBKey;

    // ---- hints

    public bool hasShownHelmetPopup { get => _hasShownHelmetPopup; set => Change(ref _hasShownHelmetPopup, value); }
    public bool shouldShowHelmetPopup { get => _shouldShowHelmetPopup; set => Change(ref _shouldShowHelmetPopup, value); }
    public bool hasShownTask1Popup { get => _hasShownTask1Popup; set => Change(ref _hasShownTask1Popup, value); }
    public bool shouldShowTask1Popup { get => _shouldShowTask1Popup; set => Change(ref _shouldShowTask1Popup, value); }
    public bool shouldShowTask2Popup { get => _shouldShowTask2Popup; set => Change(ref _shouldShowTask2Popup, value); }
    public bool hasShownPlayerMenuPopup { get => _hasShownPlayerMenuPopup; set => Change(ref _hasShownPlayerMenuPopup, value); }
    public bool shouldShowPlayerMenuPopup { get => _shouldShowPlayerMenuPopup; set => Change(ref _shouldShowPlayerMenuPopup, value); }
    public bool hasShownKeysPopup { get => _hasShownKeysPopup; set => Change(ref _hasShownKeysPopup, value); }
    public bool menuSliderShow { get => _menuSliderShow; set => Change(ref _menuSliderShow, value); }
    public bool remoteNotificationsEnabled { get => _remoteNotificationsEnabled; set => Change(ref _remoteNotificationsEnabled, value); }
    /// <summary>
    /// This pair is held in memory and does not mark the profile dirty.
    /// </summary>
    public bool shouldShowDailyLandingPopup { get; set; }
    public bool hasShowDailyLandingPopup { get; set; }

    // ---- dates

    public DateTime firstInstallDate { get => _firstInstallDate; set => SetDate(ref _firstInstallDate, value); }
    public DateTime lastShowWatchVideoPopupDate { get => _lastShowWatchVideoPopupDate; set => SetDate(ref _lastShowWatchVideoPopupDate, value); }
    public DateTime ShowNeedIngredientTime { get => _showNeedIngredientTime; set => SetDate(ref _showNeedIngredientTime, value); }
    public DateTime LastEnterSpaceDate { get => _lastEnterSpaceDate; set => SetDate(ref _lastEnterSpaceDate, value); }

    /// <summary>When the box that is being unlocked will be ready (UTC).</summary>
    public DateTime LastOpenCardDate { get => _lastOpenCardDate; set => SetDate(ref _lastOpenCardDate, value); }

    /// <summary>From when the free first box can be had (UTC).</summary>
    public DateTime LastFirstOpenBoxDate { get => _lastFirstOpenBoxDate; set => SetDate(ref _lastFirstOpenBoxDate, value); }

    void SetDate(ref DateTime held, DateTime value)
    {
        held = value;
        MarkDirty();
    }

    /// <summary>
    /// Counts from now, whereas ResetLastOpenCardDate_C shifts the time already held: with a box
    /// due at 14:00, -2 hours there makes it 12:00.
    /// </summary>
    public void ResetLastOpenCardDate(float hours) => LastOpenCardDate = Time.UtcDate.AddHours(hours);
    public void ResetLastOpenCardDate_C(float hours) => LastOpenCardDate = LastOpenCardDate.AddHours(hours);
    public void ResetFirstOpenBoxDate(float hours) => LastFirstOpenBoxDate = Time.UtcDate.AddHours(hours);
    public bool IsinCDSpace() => false;

    /// <summary>Today, by the device's own clock.</summary>
    public DateTime AppStartToNowServiceTime => Time.Date;

    // ---- tasks and achievements; an index from 3 on means achievement index - 3

    public int currentTaskSet => _currentTaskSet;

    public void InitCurrentTaskSet(int set, int taskCount, bool resetProgress)
    {
        // The same set again does nothing, even with resetProgress true, so a repeated call cannot
        // wipe progress.
        if (set == _currentTaskSet) return;
        _currentTaskSet = set;
        if (resetProgress) _currentTaskProgress = new int[taskCount];
        MarkDirty();
        // rawMultiplier is derived from the task set, so listeners must hear of the change.
        onScoreMultiplierChanged?.Invoke();
    }

    public int GetCurrentTaskProgress(int task)
    {
        // Task 1 reads the current set's second counter; task 4 reads achievement 1. An index
        // without a counter gives 0.
        var (counts, index) = CountsOf(task);
        return counts != null && index >= 0 && index < counts.Length ? counts[index] : 0;
    }

    public void SetCurrentTaskProgress(int task, int progress)
    {
        var (counts, index) = CountsOf(task);
        // An index without a counter is ignored and leaves the profile unmarked.
        if (counts == null || index < 0 || index >= counts.Length) return;
        counts[index] = progress;
        MarkDirty();
    }

    /// <summary>Counts one more; true when that completes the task.</summary>
    public bool IncrementCurrentTaskProgress(int task, int target)
    {
        int progress = GetCurrentTaskProgress(task);
        // A finished task is refused here, so completion is reported once: with a target of 3,
        // going from 2 to 3 returns true and the next call false.
        if (progress >= target) return false;
        SetCurrentTaskProgress(task, progress + 1);
        // Read back rather than computed, so that an index without a counter does not report
        // completion.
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
        // 0 stands for not yet counted, and the first read derives the sum from the task set: set
        // 4 gives 5. With no set the result is 0, and the next read tries again.
        get => _taskCompletedSum == 0 ? _taskCompletedSum = _currentTaskSet + 1 : _taskCompletedSum;
        set => _taskCompletedSum = value;
    }

    // ---- runs

    public int numberOfRuns { get => _numberOfRuns; set => Change(ref _numberOfRuns, value); }
    public int BattlePassMeter { get => _battlePassMeter; set { _battlePassMeter = value; MarkDirty(); } }

    /// <summary>Counts a run that has ended, and decides which hints are due.</summary>
    public void RunCompleted()
    {
        _numberOfRuns++;
        _numberOfRunsSinceLastGuideline++;
        MarkDirty();
        // Repeats after each run until today's reward is found taken; then
        // hasShowDailyLandingPopup stops the check.
        if (!hasShowDailyLandingPopup)
        {
            GetDailyLandingDaysInRow(out bool isToday);
            shouldShowDailyLandingPopup = !isToday;
            hasShowDailyLandingPopup = isToday;
        }
        // The hints below are considered at every fifth run.
        if (_numberOfRunsSinceLastGuideline < RunsBetweenGuidelines) return;
        _numberOfRunsSinceLastGuideline = 0;
        if (!hasShownTask1Popup)
        {
            shouldShowTask1Popup = rawMultiplier <= 4;
            // One hint at a time: while the task hint is due, the menu hint waits. Above a raw
            // multiplier of 4 the task hint is marked as shown without appearing, which lets the
            // menu hint have its turn.
            if (shouldShowTask1Popup) return;
            hasShownTask1Popup = true;
        }
        if (!hasShownPlayerMenuPopup)
        {
            // With two or more the hint is no longer needed and is marked as shown, so it is not
            // considered again.
            shouldShowPlayerMenuPopup = HasThemeUnlockedForCharactersNum() < 2;
            hasShownPlayerMenuPopup = !shouldShowPlayerMenuPopup;
        }
    }

    public int IncrementUnreportedGames()
    {
        // Remembers when the first game of a batch was added, so the test must come before the
        // count goes up.
        if (_unreportedGames == 0) _unreportedGamesTimestamp = Time.Date;
        MarkDirty();
        return ++_unreportedGames;
    }

    public void ClearUnreportedGames()
    {
        // The timestamp stays, and the next first game overwrites it.
        _unreportedGames = 0;
        MarkDirty();
    }

    /// <summary>False when this order has been recorded before.</summary>
    public bool AddTransactionToHistory(string orderId, string itemId)
    {
        // TryAdd leaves an existing entry untouched, so a repeated order changes nothing and the
        // caller can tell it apart by the result.
        if (!_inappHistory.TryAdd(orderId, itemId)) return false;
        MarkDirty();
        return true;
    }

    /// <summary>The player's name and medals on the leaderboard.</summary>
    public TopRunData TopRunData { get; } = new();

    /// <summary>
    /// TopRunData is one object that is changed from inside, which the profile does not notice.
    /// Whoever changes it must call this to have it saved.
    /// </summary>
    public void TopRunDataHasChanged()
    {
        MarkDirty();
        SaveIfDirty();
    }

    public TopRunListAdapter pendingTopRun { get => _pendingTopRun; set { _pendingTopRun = value; MarkDirty(); } }

    // ---- tutorial

    public bool tutorialCompleted
    {
        // Reaching the card bag step counts as completion too, so setting the flag to false does
        // not undo it.
        get => _tutorialCompleted || TutorialStep.CardBag.IsReached;
        set => Change(ref _tutorialCompleted, value);
    }

    /// <summary>Once set, to whatever value, it stays true.</summary>
    public bool tutorialWallWalkCompleted
    {
        get => wallWalk.Exists;
        set => wallWalk.Value = 0;
    }

    /// <summary>
    /// Lives in the key-value store, apart from the profile's own fields.
    /// </summary>
    static readonly Stored<int> wallWalk = new("tutorialWallWalkCompleted");

    // ---- the older sign-in streak

    /// <summary>The streak, and whether today's reward has been taken.</summary>
    public int GetDailyLandingDaysInRow(out bool isToday)
    {
        // More than a read: when today's reward has not been taken, it may clear the streak,
        // reopens the payout and marks the profile dirty.
        var today = AppStartToNowServiceTime;
        int last = _dailyLandingLastPayoutDayOfYear;
        isToday = last == today.DayOfYear;
        if (isToday) return _dailyLandingInRow;

        // Within a year, missed days do not break the streak; it restarts after 7. With last =
        // 200, today = 230 and a streak of 4, it stays 4. When last is the higher number the year
        // has turned, and the streak survives only on 1 January if last was the day before, 365 or
        // 366.
        bool isBroken = last < today.DayOfYear
            ? _dailyLandingInRow >= 7
            : today.DayOfYear != 1 || today.AddDays(-1).DayOfYear != last;
        if (isBroken) _dailyLandingInRow = 0;
        _dailyLandingPayedOut = false;
        MarkDirty();
        return _dailyLandingInRow;
    }

    public void InitDailyLanding() => _dailyLandingPayedOut = false;

    /// <summary>
    /// The next reward is the streak plus one, so a streak of 0 asks for award 1, and null means it
    /// has been paid. Call GetDailyLandingDaysInRow first, since that reopens the payout on a new
    /// day.
    /// </summary>
    public DailyLandingAward? GetDailyLandingType() =>
        _dailyLandingPayedOut ? null : DailyLandingAwards.GetDailyLandingAwardByID(_dailyLandingInRow + 1);

    public void CheckIfWeShouldRemoveProgressForDailyQuestInRow()
    {
        // A streak of 0 also occurs before the first sign-in; the mission's progress is dropped in
        // both cases, unless today's reward is already taken.
        if (GetDailyLandingDaysInRow(out bool isToday) == 0 && !isToday) TasksManager.Instance.RemoveProgressForThis(MissionType.DailyQuestInRow);
    }
}
