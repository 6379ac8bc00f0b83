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

    /// <summary>Takes the price; what was bought is the caller's to hand out.</summary>
    public void Buy(Action bought, Action? failed = null)
    {
        var (money, price) = (Currency, Price);
        PlayerInfo.Instance.curSpend_itemName = "BuyingredientItem";
        XGlobal.instance.DoBuy(money, price, () =>
        {
            if (money == PriceType.gems) NexoCloud.Instance.Report("GemCost_Food", price);
            bought();
        }, failed);
    }

    public void Fill()
    {
        foreach (var (ingredient, count) in Missing) LocalDB.UpdateIngredientCount(ingredient, count);
    }
}
