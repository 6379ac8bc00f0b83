namespace LarderLane;

/// <summary>What it costs to go on after a crash: 4 gems at first, twice as much each time.</summary>
public static class SaveMeManager
{
    const int FirstPrice = 4;

    public static int _numberOfUsedKeysInCurrentRun = 1;

    /// <summary>While the offer is open, the run's clocks stand still.</summary>
    public static bool IS_PURCHASE_RUNNING_INGAME;

    /// <summary>The player has left the offer to buy gems for it.</summary>
    public static bool IS_PURCHASE_MADE_FROM_INGAME;

    public static int GetNumberOfKeysToSaveMe() => _numberOfUsedKeysInCurrentRun;
    public static void ResetSaveMeForNewRun() => _numberOfUsedKeysInCurrentRun = FirstPrice;
    public static void IncrementNumberOfUsedKeys() =>
        _numberOfUsedKeysInCurrentRun = _numberOfUsedKeysInCurrentRun <= 0 ? FirstPrice : _numberOfUsedKeysInCurrentRun * 2;
    public static void HasShownKeysPopup() => PlayerInfo.Instance.hasShownKeysPopup = true;

    /// <summary>The gems have been bought: pays with them and lets the runner go on.</summary>
    public static void SendReviveIfPurchaseSucceeded()
    {
        if (!IsBackInRunAfterPurchase()) return;
        int price = GetNumberOfKeysToSaveMe();
        if (PlayerInfo.Instance.amountOfKeys >= price) XGlobal.SpendGems(price);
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

    static bool IsBackInRunAfterPurchase() =>
        IS_PURCHASE_MADE_FROM_INGAME && UIScreenController.Instance?.TopScreenName == nameof(UITypeName.IngameUI);
}
