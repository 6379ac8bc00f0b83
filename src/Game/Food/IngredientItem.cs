/*
 * Compares the stock of one ingredient with a dish's need, and later spends the need that
 * UpdateData last stored.
 */
namespace LarderLane;

/// <summary>One ingredient on a recipe's page: how much of it there is and how much the dish takes.</summary>
public sealed class IngredientItem : Component
{
    const string Short = "<color=#ff3401>", Enough = "<color=#865E42>";

    public IngredientType ingredientType = IngredientType.None;
    public Text numTxt = null!;
    public SceneObject finishedObj = null!;
    public int curCount, needCount;

    public void UpdateData(Food dish)
    {
        var part = dish.foodIngredientList.Find(part => part.ingredientType == ingredientType);
        // A dish without this ingredient hides the item and sets both counts to 0, so
        // UseNeededCount then takes nothing.
        Object.Active = part != null;
        (needCount, curCount) = part == null ? default : (part.needCount, LocalDB.GetIngredientCount(ingredientType));
        // Exactly enough is not short: 3 of 3 shows as finished, 2 of 3 does not.
        bool isShort = curCount < needCount;
        finishedObj.Active = !isShort;
        numTxt.Value = $"{(isShort ? Short : Enough)}{curCount}</color>/{needCount}";
    }

    public void UseNeededCount()
    {
        if (needCount > 0) LocalDB.UpdateIngredientCount(ingredientType, -needCount);
    }
}
