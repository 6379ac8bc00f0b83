namespace LarderLane;

/// <summary>Explains, before the first video after a run, what it brings.</summary>
public sealed partial class ReminderVideoPopup : UIBaseScreen
{
    /// <summary>What the video pays, whatever the days without one would promise.</summary>
    const string Multiple = "2";

    /// <summary>Ticked: this was the last time.</summary>
    public Toggle showTip = null!;
    public Text tips = null!, tips_500 = null!;

    static GameOverScreen? Result => UIScreenController.Instance?.GetScreenFromCache(nameof(UITypeName.GameoverUI)) as GameOverScreen;

    public override void Show()
    {
        base.Show();
        showTip.IsOn = true;
        tips.Get<LanguageLocal>()?.ReplaceText("ReminderVideo_Content", Multiple);
        bool few = Result is { IsFewCoins: true };
        tips.Object.Active = !few;
        tips_500.Object.Active = few;
    }

    public override void OnBack() => OnClose();

    public void OnClose()
    {
        if (showTip.IsOn) LocalDB.UpdateRemindGameoverVideo();
        UIScreenController.Instance?.ClosePopup();
    }

    public void OnWatchVideo()
    {
        OnClose();
        if (UIScreenController.Instance?.TopScreenName == nameof(UITypeName.GameoverUI)) Result?.VideoTipBack();
    }
}
