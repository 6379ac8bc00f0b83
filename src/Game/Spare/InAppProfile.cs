/*
 * Holds the plain data of one product, as InAppData fills it in; amounts left out stay 0, and the
 * price reads "Buy" until it is set.
 */
namespace LarderLane;

/// <summary>A product of the store's first version.</summary>
public sealed class InAppProfile
{
    public int amountOfCoins, amountOfKeys, amountOfHelmets, amountOfHeadstarts, amountOfScoreboosters;
    public string title = "", description = "", iconName = "";
    public DataType type;
    public bool isDynamicId, isConsumable;
    public string price = "Buy";
    public bool validInApp = true;
}
