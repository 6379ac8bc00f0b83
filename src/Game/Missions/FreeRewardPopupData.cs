namespace LarderLane;

/// <summary>One reward that <see cref="GetFreeRewardPopup"/> hands over.</summary>
public sealed class FreeRewardPopupData
{
    public string popupDescription = "";
    public RewardType rewardType;
    public int num;

    /// <summary>It is for a run that starts when the popup is closed.</summary>
    public bool startGame;
    public bool showAd, useCloseBtn;

    /// <summary>The popup pays it; otherwise somebody has done so already.</summary>
    public bool payReward;
    public Action? getCallback;
}
