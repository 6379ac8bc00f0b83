/*
 * Chooses between a chest and a multiplier each time a set is completed, then shows only the parts
 * that belong to that choice. The number shown may lag behind the real multiplier, so that banners
 * still in the queue can each announce their own step.
 */
namespace LarderLane;

/// <summary>All three missions of a set are complete: the multiplier grows, or there is a chest.</summary>
public sealed class UISlideInTaskSetHelper : UISlideIn
{
    static readonly Vector3 chestPlace = new(-52, 0, 0);

    public Text? line1, lineReward, lineRewardShadow, coinLabel;
    public Image? superChest, coinIcon;

    public int _tasksInStoryLineSet;

    int _displayedMultiplier, _queuedTaskSetSlideIns;
    bool _multiplierIsIncrementing;

    public void SetupSlideInTaskSet(int multiplier)
    {
        Object.Active = true;
        // Once the number shown has caught up with the total, the chest is no longer held back.
        if (_displayedMultiplier == _tasksInStoryLineSet) _multiplierIsIncrementing = false;
        bool hasChest = PlayerInfo.Instance.taskCompletedSum > _tasksInStoryLineSet && !_multiplierIsIncrementing;
        if (hasChest && superChest != null) superChest.Object.LocalPosition = chestPlace;
        if (!hasChest)
        {
            _displayedMultiplier = DisplayedMultiplier(multiplier);
            lineReward?.SetNumber(_displayedMultiplier, "x");
        }
        Show(superChest, hasChest);
        Show(lineReward, !hasChest);
        Show(lineRewardShadow, !hasChest);
        Show(coinIcon, false);
        Show(coinLabel, false);
        Write(line1, LanguageLocal.TextOf("Banner_TaskSet"));
        SlideIn(null);
    }

    /// <summary>What waits in the queue has raised the multiplier already, but has not been told yet.</summary>
    int DisplayedMultiplier(int multiplier)
    {
        // Below the total, the banners still waiting are subtracted: multiplier 5 with one in the
        // queue shows 4. This banner has left the queue already and is not counted. At the total,
        // the number goes up by one from the last shown: with total 30 and 27 shown, 2 are held
        // back and 28 appears.
        if (_tasksInStoryLineSet > multiplier)
        {
            _queuedTaskSetSlideIns = UISliderInController.Instance?.NumberOfTaskSetSlideIns() ?? 0;
            _multiplierIsIncrementing = true;
        }
        else _queuedTaskSetSlideIns = _displayedMultiplier == 0 ? 0 : _tasksInStoryLineSet - 1 - _displayedMultiplier;
        return multiplier - _queuedTaskSetSlideIns;
    }

    static void Show(Graphic? part, bool shown)
    {
        if (part != null) part.Enabled = shown;
    }
}
