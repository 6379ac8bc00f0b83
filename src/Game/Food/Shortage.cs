namespace LarderLane;

/// <summary>Ingredients that are missing and what they cost together. What is shown and what is charged come from here.</summary>
public sealed class Shortage
{
    public readonly Dictionary<IngredientType, int> Missing = [];

    /// <summary>What a dish still lacks.</summary>
    public Shortage(Food dish)
    {
        foreach (var part in dish.foodIngredientList)
            if (part.Missing > 0) Missing[part.ingredientType] = part.Missing;
    }

    public Shortage(Dictionary<IngredientType, int> missing) => Missing = missing;

    public int Count => Missing.Values.Sum();
    public int Price => GlobalData.Instance.GetBuyIngredientPriceByNum(Count);

    /// <summary>The last ingredient decides.</summary>
    public PriceType Currency =>
        Missing.Count == 0 ? PriceType.free : GlobalData.Instance.GetIngredientData(Missing.Keys.Last())?.priceType ?? PriceType.free;

    public static void ReportGems(int price) => NexoCloud.Instance.Report("GemCost_Food", price);

    public void Fill()
    {
        foreach (var (ingredient, count) in Missing) LocalDB.UpdateIngredientCount(ingredient, count);
    }
}
