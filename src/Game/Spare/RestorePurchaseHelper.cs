/*
 * Registers its key and interval with the shared WatchFreeViewSystem on waking, then asks it for
 * the state in each Update. The label is empty once the pause is over and otherwise shows "CD "
 * and the time left.
 */
namespace LarderLane;

/// <summary>Shows how long a free reward still rests.</summary>
public sealed class RestorePurchaseHelper : Component
{
    public const string timeKey = "FreeViewKeys";
    const int Interval = 180;

    public Text? FreeDelayTime;

    protected override void Awake() => WatchFreeViewSystem.Instance.AddNewTime(timeKey, Interval);

    protected override void Update()
    {
        if (FreeDelayTime == null) return;
        var times = WatchFreeViewSystem.Instance;
        FreeDelayTime.Value = times.IsCoolingDownOver(timeKey) ? "" : "CD " + times.GetCoolingDownTime(timeKey);
    }

    public void OnFreeRewardClick() { }
}
