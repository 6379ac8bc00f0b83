/*
 * Lists coin and gem products by number. The two helpers fill in what each kind has in common, so
 * an entry gives only icon, price and amount.
 */
namespace LarderLane;

/// <summary>What the store's first version sold. Nothing is bought from it any more.</summary>
public static class InAppData
{
    /// <summary>
    /// Built at the first access and then kept; callers share this one dictionary, so a change to
    /// it is seen by all of them.
    /// </summary>
    public static Dictionary<int, InAppProfile> inAppData => field ??= new()
    {
        [0] = Coins("jinbi", "$0.99", 7500), [1] = Coins("jinbi1", "$1.99", 18000), [2] = Coins("jinbi2", "$2.99", 30000),
        [3] = Coins("jinbi3", "$4.99", 45000), [4] = Coins("jinbi3", "$9.99", 100000),
        [5] = Gems("diamond1", "$0.99", 10), [6] = Gems("diamond2", "$1.99", 25), [7] = Gems("diamond3", "$5.99", 80),
        [8] = Gems("diamond4", "$19.99", 300),
    };

    static InAppProfile Coins(string icon, string price, int amount) =>
        new() { title = "Stack of Coins", iconName = icon, price = price, amountOfCoins = amount, type = DataType.Coin, isConsumable = true };

    /// <summary>
    /// Gems are counted as keys: the amount goes into amountOfKeys and the type is Key.
    /// </summary>
    static InAppProfile Gems(string icon, string price, int amount) =>
        new() { title = "Sack of Gems", iconName = icon, price = price, amountOfKeys = amount, type = DataType.Key, isConsumable = true };
}
