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
    public static bool IS_PURCHASE_MADE_FROM_INGAME { get => purchaseMade.Value; set => purchaseMade.Value = value; }

    public static int GetNumberOfKeysToSaveMe() => price.Value;
    public static void ResetSaveMeForNewRun() => price.Value = FirstPrice;
    public static void IncrementNumberOfUsedKeys() => price.Value = price.Value <= 0 ? FirstPrice : price.Value * 2;
}
