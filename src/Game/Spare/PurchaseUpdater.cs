/*
 * Reacts to one purchase by changing the labels that are set; missing ones are passed over.
 */
namespace LarderLane;

/// <summary>Brings the labels of a power-up's offer up to date when it has been bought.</summary>
public sealed class PurchaseUpdater : Component
{
    public Text? price, haveAmount, buyButtonTitle;
    public Image? coin, buyButtonBackground;
    public SceneObject? buyButton;

    public void UpgradePurchased(PropType prop)
    {
        GlobalInit.Log("Purchased powerup: " + prop);
        if (prop is PropType.helmet or PropType.headstart500 or PropType.headstart2000)
            haveAmount?.SetNumber(PlayerInfo.Instance.GetUpgradeAmount(prop), "You have: ");
        // Goes by the order of the enum: whatever lies from flypack to doubleMultiplier counts as
        // bought for good, and its offer is closed. A new member placed between them would be
        // closed as well.
        if (prop is < PropType.flypack or > PropType.doubleMultiplier) return;
        coin?.Object.Destroy();
        if (price != null) price.Value = "";
        if (buyButtonTitle != null) buyButtonTitle.Value = "Max";
        if (buyButton?.Get<Button>() is { } button) button.Enabled = false;
    }
}
