namespace LarderLane;

/// <summary>Helmets to take along, a few at a time.</summary>
public sealed class BuyHelmetButton : Component
{
    /// <summary>How many one tap buys.</summary>
    public int number = 1;
    public Text? amountLabel, priceLabel;

    bool _purchaseInProgress;

    public int Price => (Upgrades.upgrades[PropType.helmet].getPrice(0)?.priceNum ?? 0) * number;

    protected override void Start() => priceLabel?.SetNumber(Price);

    protected override void OnEnable()
    {
        PlayerInfo.Instance.onPowerupAmountChanged += ShowAmount;
        ShowAmount();
    }

    protected override void OnDisable() => PlayerInfo.Instance.onPowerupAmountChanged -= ShowAmount;

    void ShowAmount() => amountLabel?.SetNumber(PlayerInfo.Instance.GetUpgradeAmount(PropType.helmet));

    public void OnClick()
    {
        if (_purchaseInProgress) return;
        _purchaseInProgress = true;
        PurchaseHandler.Instance.PurchaseHelmet(this);
    }

    public void PurchaseFailure() => _purchaseInProgress = false;

    public void PurchaseSuccessful()
    {
        _purchaseInProgress = false;
        PlayerInfo.Instance.IncreaseUpgradeAmount(PropType.helmet, number);
        MsgFacade.sendMsg(MsgType.UpdateNums);
    }
}
