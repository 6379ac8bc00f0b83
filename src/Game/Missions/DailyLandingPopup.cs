namespace LarderLane;

/// <summary>
/// The calendar of daily gifts: fifteen days, and then from the beginning. Days on which nobody came are not lost, the calendar waits.
/// </summary>
public sealed class DailyLandingPopup : UIBaseScreen, ISole<DailyLandingPopup>
{
    const int DaysOfCycle = 15;
    const float SecondsToWindBack = 1.4f;

    /// <summary>From one day to the next, in canvas units.</summary>
    public const float RowStep = 136;

    public static DailyLandingPopup? instance => ISole<DailyLandingPopup>.Instance;

    /// <summary>Its reward is on the way to the counter.</summary>
    public static bool isInFly;

    public LoopList dailyScroollRect = null!;

    /// <summary>A wrapped gift that stands open when today's has been taken.</summary>
    public PropView gift = null!;
    public SceneObject takeIt = null!, comeBack = null!;

    /// <summary>Keys close the calendar only when today's gift has been taken.</summary>
    public AnswersKeys closeKeys = null!;

    DateTime _today;

    public override void Show()
    {
        base.Show();
        int claimed = BeginDay();
        if (GlobalData.Instance.dailySignRewards.Count == 0) return;
        dailyScroollRect.Count = GlobalData.Instance.dailySignRewards.Count;
        dailyScroollRect.Refill();
        dailyScroollRect.ScrollBy(RowStep * claimed);
        if (claimed >= DaysOfCycle && !LocalDB.TodayIsRewarded())           // it winds back to the first day
            Tween.Value(0, 1, SecondsToWindBack, place => dailyScroollRect.VerticalPosition = place, Easing.Smooth, true, Object);
        ShowGift();
    }

    /// <summary>After the last day the calendar starts again. Answers how many days had been claimed before.</summary>
    int BeginDay()
    {
        _today = Time.Date.Date;
        int claimed = LocalDB.GetDailyRewardContinuedays();
        if (claimed >= DaysOfCycle) LocalDB.ResetDailyContinuesDay();
        return claimed;
    }

    protected override void Update()
    {
        if (!isActive || _today == Time.Date.Date) return;
        BeginDay();
        RefreshDaily();
    }

    public void RefreshDaily()
    {
        dailyScroollRect.Refresh();
        ShowGift();
    }

    void ShowGift()
    {
        bool isTaken = LocalDB.TodayIsRewarded();
        takeIt.Active = !isTaken;
        comeBack.Active = closeKeys.Enabled = isTaken;
        if (isTaken) gift.Play("open", "loop_open");
        else gift.Play("idle");
    }

    public void OnClose()
    {
        UIScreenController.Instance?.ClosePopup();
        GuidedPath.Did(Deed.TookGift);
    }

    public override void OnBack() => OnClose();

    public static void updateTutorialStep(int step)
    {
        if (LocalDB.GetTutorialStep() == step) LocalDB.UpdateTutorialStep(step + 1);
    }
}
