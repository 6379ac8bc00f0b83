namespace LarderLane;

/// <summary>The screens and popups that are open.</summary>
public sealed partial class UIScreenController : Component
{
    static readonly Scoped<UIScreenController?> _instance = new();
    public static UIScreenController? Instance => _instance.Value;

    /// <summary>The canvas of the screens.</summary>
    public SceneObject? screenAnchor;

    public string? TopScreenName => null;                   // [Later] the stack of screens
    public string GetTopScreenName() => TopScreenName ?? "";
    public string GetCurrentPopupName() => "";              // [Later] the queue of popups
    public void PushScreen(string name) { }                 // [Later] opens a screen
    public void PushPopup(string name) { }                  // [Later] opens a popup
    public void QueuePopup(string name) { }                 // [Later] opens a popup after the current one
    public void ClosePopup(object? sender = null) { }       // [Later] closes the current popup

    /// <summary>Hands out a prize that has waited for its celebration.</summary>
    public void PayoutCelebrationReward(CelebrationReward reward)
    {
        var player = PlayerInfo.Instance;
        switch (reward.rewardType)
        {
            case CelebrationRewardType.coins: player.amountOfCoins += reward.amount; break;
            case CelebrationRewardType.keys: player.amountOfKeys += reward.amount; break;
            case CelebrationRewardType.powerup: player.IncreaseUpgradeAmount(reward.powerupType, reward.amount); break;
            case CelebrationRewardType.symbol: player.CollectSymbol(player.GetSymbolByCTThemeIdx(reward.characterType, reward.characterThemeIndex), reward.amount); break;
        }
        RewardManager.RewardPayedOut(reward);
        player.SaveIfDirty();
    }

    protected override void Awake() => _instance.Value = this;
}
