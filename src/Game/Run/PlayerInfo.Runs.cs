/*
 * Keeps the player's run counters, hint flags, dates, recorded orders and tutorial marks, and
 * marks the player's data dirty when they change. RunCompleted is where the parts meet: it raises
 * the counters, then sets the "should show" flags from the daily landing, the score multiplier and
 * the unlocked themes. It reads rawMultiplier, which the scoring half of the class derives from
 * the task set. Hints come as pairs of flags, one for due and one for done, and a hint that is
 * done is not considered again.
 */
namespace LarderLane;

/// <summary>The bookkeeping of runs, hints already shown, and dates.</summary>
public sealed partial class PlayerInfo
{
    /// <summary>
    /// The fifth run since the last check lets the hints be considered and sets the count back to
    /// 0, so the next check comes five runs later.
    /// </summary>
    const int RunsBetweenGuidelines = 5;

    bool _hasShownHelmetPopup, _shouldShowHelmetPopup, _hasShownTask1Popup, _shouldShowTask1Popup, _shouldShowTask2Popup;
    bool _hasShownPlayerMenuPopup, _shouldShowPlayerMenuPopup, _hasShownKeysPopup, _menuSliderShow, _remoteNotificationsEnabled, _tutorialCompleted;
    DateTime _firstInstallDate, _lastShowWatchVideoPopupDate, _showNeedIngredientTime, _lastEnterSpaceDate;
    int _numberOfRuns, _numberOfRunsSinceLastGuideline, _unreportedGames, _battlePassMeter;
    DateTime _unreportedGamesTimestamp;
    Dictionary<string, string> _inappHistory = [];
    TopRunListAdapter _pendingTopRun = new([]);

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
    /// Unlike the hint flags above, setting this or its partner below does not mark the data dirty.
    /// </summary>
    public bool shouldShowDailyLandingPopup { get; set; }
    public bool hasShowDailyLandingPopup { get; set; }

    // ---- dates

    public DateTime firstInstallDate { get => _firstInstallDate; set => SetDate(ref _firstInstallDate, value); }
    public DateTime lastShowWatchVideoPopupDate { get => _lastShowWatchVideoPopupDate; set => SetDate(ref _lastShowWatchVideoPopupDate, value); }
    public DateTime ShowNeedIngredientTime
    {
        // Reading may also write: an end that lies too far ahead is shortened and stored. EndOf
        // counts in hours, hence the division by 60.
        get => EndOf(ref _showNeedIngredientTime, LackIngredientVideoTip.MinutesOfPeace / 60);
        set => SetDate(ref _showNeedIngredientTime, value);
    }

    public DateTime LastEnterSpaceDate { get => _lastEnterSpaceDate; set => SetDate(ref _lastEnterSpaceDate, value); }

    /// <summary>
    /// Marks the data dirty even when the date is the same as before.
    /// </summary>
    void SetDate(ref DateTime held, DateTime value)
    {
        held = value;
        MarkDirty();
    }

    /// <summary>When a wait ends. No clock, wherever it was and is, makes it longer than it is from its beginning.</summary>
    DateTime EndOf(ref DateTime end, float hours)
    {
        // With hours at 2 and UtcDate at 10:00, a held end of 15:00 is cut to 12:00 and stored,
        // while 11:00 comes back unchanged, as does an end already past.
        var latest = Time.UtcDate.AddHours(hours);
        if (end > latest) SetDate(ref end, latest);
        return end;
    }

    public bool IsinCDSpace() => false;

    /// <summary>Today, by the device's own clock.</summary>
    public DateTime AppStartToNowServiceTime => Time.Date;

    // ---- runs

    public int numberOfRuns { get => _numberOfRuns; set => Change(ref _numberOfRuns, value); }
    public int BattlePassMeter { get => _battlePassMeter; set { _battlePassMeter = value; MarkDirty(); } }

    /// <summary>The season keeps them, however the run ends. They change with every metre, so they wait for <see cref="KeepCounters"/>.</summary>
    public void RunForSeason(int metres)
    {
        // The metres are added to the total, so a caller passes those run since its last call, not
        // the length of the whole run.
        _battlePassMeter += metres;
        _dirty = true;
    }

    /// <summary>Counts a run that has ended, and decides which hints are due.</summary>
    public void RunCompleted()
    {
        // Both counters rise here, so call this once for each run, or the hints come too early.
        _numberOfRuns++;
        _numberOfRunsSinceLastGuideline++;
        MarkDirty();
        // Asked after every run, ahead of the five-run check. While today's landing is missing the
        // hint stays due and is asked for again after the next run; once it is there,
        // hasShowDailyLandingPopup ends the asking.
        if (!hasShowDailyLandingPopup)
        {
            GetDailyLandingDaysInRow(out bool isToday);
            shouldShowDailyLandingPopup = !isToday;
            hasShowDailyLandingPopup = isToday;
        }
        if (_numberOfRunsSinceLastGuideline < RunsBetweenGuidelines) return;
        _numberOfRunsSinceLastGuideline = 0;
        if (!hasShownTask1Popup)
        {
            // A multiplier of 4 or less means a task set index of 3 or less. The hint is then due
            // and the method stops, leaving the player menu hint for a later check; a higher
            // multiplier marks this hint as done without showing it and goes on.
            shouldShowTask1Popup = rawMultiplier <= 4;
            if (shouldShowTask1Popup) return;
            hasShownTask1Popup = true;
        }
        if (!hasShownPlayerMenuPopup)
        {
            // With fewer than two themes the hint is due; with two or more it counts as done, so
            // the themes are not counted again.
            shouldShowPlayerMenuPopup = HasThemeUnlockedForCharactersNum() < 2;
            hasShownPlayerMenuPopup = !shouldShowPlayerMenuPopup;
        }
    }

    public int IncrementUnreportedGames()
    {
        // Taken only when the count is 0, so it dates the oldest game of the batch. Clearing the
        // count is enough to have the next game set it afresh.
        if (_unreportedGames == 0) _unreportedGamesTimestamp = Time.Date;
        MarkDirty();
        return ++_unreportedGames;
    }

    public void ClearUnreportedGames()
    {
        _unreportedGames = 0;
        MarkDirty();
    }

    /// <summary>False when this order has been recorded before.</summary>
    public bool AddTransactionToHistory(string orderId, string itemId)
    {
        // For a known order TryAdd keeps the item first recorded, and nothing is marked dirty.
        if (!_inappHistory.TryAdd(orderId, itemId)) return false;
        MarkDirty();
        return true;
    }

    /// <summary>The player's name and medals on the leaderboard.</summary>
    public TopRunData TopRunData { get; } = new();

    /// <summary>
    /// TopRunData is changed in place and has no setter to notice it, so whoever edits it must call
    /// this afterwards.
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
        // Opens.Menu alone is enough, so setting false does not make this false while the menu is
        // open that way.
        get => _tutorialCompleted || Opens.Menu;
        set => Change(ref _tutorialCompleted, value);
    }

    /// <summary>Once set, to whatever value, it stays true.</summary>
    public bool tutorialWallWalkCompleted
    {
        // The presence of the entry is the answer; the 0 that the setter writes is never read
        // here.
        get => wallWalk.Exists;
        set => wallWalk.Value = 0;
    }

    /// <summary>
    /// Completion is found by this key, so renaming it would forget those who have finished.
    /// </summary>
    static readonly Stored<int> wallWalk = new("tutorialWallWalkCompleted");
}
