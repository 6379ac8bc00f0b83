/*
 * Fills its icon, text, gauge and coin panel, each time it is enabled, from the mission that
 * LocalDB names as current.
 */
namespace LarderLane;

/// <summary>The mission that advanced last, for whoever rests for a moment.</summary>
public sealed class showTaskItem : Component
{
    public Gauge progressSlider = null!;
    public Text progressTxt = null!, descriptionTxt = null!;
    public Image Iconimage = null!;
    public SceneObject coinRewardPanel = null!;
    public int realIdx;

    protected override void OnEnable() => InitShow();

    public void InitShow()
    {
        var current = LocalDB.GetCurMissionData();
        // An index past the end of its list leaves realIdx and the display as they were.
        if (current.idx >= XGlobal.MissionsOf(current.dlgType).Count) return;
        realIdx = current.idx;
        new ShownMission(current.dlgType, realIdx).Fill(Iconimage, descriptionTxt, progressSlider, coinRewardPanel);
    }
}
