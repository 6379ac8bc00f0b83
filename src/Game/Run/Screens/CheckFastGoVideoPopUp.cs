namespace LarderLane;

/// <summary>Says what the video before a sprint is for. The run waits meanwhile.</summary>
public sealed class CheckFastGoVideoPopUp : UIBaseScreen
{
    static readonly Stored<int> known = new("CheckVideoFastGo");

    /// <summary>Ticked: this was the last time.</summary>
    public Toggle showVideoToggle = null!;
    public SlideinPowerupButton? fastGoPowerupButton;

    public static bool IsKnown => known == 1;

    public override void Show()
    {
        base.Show();
        fastGoPowerupButton = SlideinPowerupHelper.instance?.powerupButtons[0];
        if (fastGoPowerupButton != null) fastGoPowerupButton.sprintTip = this;
        showVideoToggle.IsOn = IsKnown;
        Game.Instance.TriggerPause(true);
    }

    public void OnClickVideo()
    {
        Remember();
        XGlobal.instance.ShowRewardAd(() => fastGoPowerupButton?.FastGoBuyCheckVideo());
    }

    public void OnCloseSprintTip()
    {
        Remember();
        Leave();
        Game.Instance.TriggerPause(false);
    }

    public override void OnBack() => OnCloseSprintTip();

    void Remember() => known.Value = showVideoToggle.IsOn ? 1 : 0;

    internal void Leave()
    {
        if (UIScreenController.Instance is { } screens && screens.GetCurrentPopupName() == nameof(UITypeName.SprintTip)) screens.ClosePopup();
    }
}
