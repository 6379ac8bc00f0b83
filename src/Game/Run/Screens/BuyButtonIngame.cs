namespace LarderLane;

/// <summary>Sells the next level or piece of a power-up for coins, or shows a video for it.</summary>
public sealed class BuyButtonIngame : Component
{
    const int VideoReward = 8;

    public SceneObject? buyButton, freeButton;
    public Image? fill;

    /// <summary>For coins; else for a video.</summary>
    public bool inbuy = true;

    PropType _type;
    bool _purchaseInProgress;

    public void initBuyButton(PropType type) => _type = type;

    public void OnClick()
    {
        if (!inbuy)
        {
            LumoSdk.Instance.ShowRewardAd(XGlobal.rewardVideoTag, VideoReward);
            return;
        }
        if (_purchaseInProgress) return;
        _purchaseInProgress = true;
        PurchaseHandler.Instance.PurchaseUpgrade(_type, this);
    }

    public void PurchaseFailure() => _purchaseInProgress = false;
    public void PurchaseSuccessful() => _purchaseInProgress = false;
}
