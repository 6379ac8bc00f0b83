namespace LarderLane;

/// <summary>What it costs to go on after a crash: 4 gems at first, twice as much each time.</summary>
public static class SaveMeManager
{
    const int FirstPrice = 4;

    static readonly Scoped<int> price = new(1);
    static readonly Scoped<bool> purchaseRunning = new(), purchaseMade = new();

    public static int _numberOfUsedKeysInCurrentRun { get => price.Value; set => price.Value = value; }

    /// <summary>While the offer is open, the run's clocks stand still.</summary>
    public static bool IS_PURCHASE_RUNNING_INGAME { get => purchaseRunning.Value; set => purchaseRunning.Value = value; }

    /// <summary>The player has left the offer to buy gems for it.</summary>
    public static bool IS_PURCHASE_MADE_FROM_INGAME { get => purchaseMade.Value; set => purchaseMade.Value = value; }

    public static int GetNumberOfKeysToSaveMe() => price.Value;
    public static void ResetSaveMeForNewRun() => price.Value = FirstPrice;
    public static void IncrementNumberOfUsedKeys() => price.Value = price.Value <= 0 ? FirstPrice : price.Value * 2;
    public static void HasShownKeysPopup() => PlayerInfo.Instance.hasShownKeysPopup = true;

    /// <summary>The gems have been bought: pays with them and lets the runner go on.</summary>
    public static void SendReviveIfPurchaseSucceeded()
    {
        if (!IsBackInRunAfterPurchase()) return;
        int price = GetNumberOfKeysToSaveMe();
        if (PlayerInfo.Instance.amountOfKeys >= price)
        {
            PlayerInfo.Instance.amountOfKeys -= price;
            TasksManager.Instance.PlayerDidThis(MissionType.SpendKeys, price);
        }
        IS_PURCHASE_MADE_FROM_INGAME = IS_PURCHASE_RUNNING_INGAME = false;
        Revive.Instance?.SendRevive();
        IncrementNumberOfUsedKeys();
        IngameScreen.ShowPauseButton(true);
    }

    public static void SkipReviveIfPurchaseFailed()
    {
        if (UIScreenController.Instance == null) return;
        if (IsBackInRunAfterPurchase())
        {
            IS_PURCHASE_MADE_FROM_INGAME = IS_PURCHASE_RUNNING_INGAME = false;
            Revive.Instance?.SendSkipRevive();
        }
        Time.Scale = 1;
    }

    static bool IsBackInRunAfterPurchase() => IS_PURCHASE_MADE_FROM_INGAME && UIScreenController.Instance?.TopScreenName == nameof(UITypeName.IngameUI);
}
