namespace LarderLane;

/// <summary>Declines the offer to go on; not in its first second, in which a finger is still swiping.</summary>
public sealed class SaveMeCancelButton : Component
{
    public const float SecondsUntilItWorks = 1;

    /// <summary>A rewarded video is on the screen.</summary>
    public static bool IsInAd;

    public SaveMePopup? saveMePopup;

    public void OnClick()
    {
        if (saveMePopup != null && !IsInAd && saveMePopup.timeLeft < SaveMePopup.ANIMATION_DURATION - SecondsUntilItWorks) CloseSaveMe();
    }

    public static void CloseSaveMe()
    {
        UIScreenController.Instance?.ClosePopup();
        Revive.Instance.SendSkipRevive();
        SaveMeManager.ResetSaveMeForNewRun();
    }
}
