/*
 * Holds a dish's need of one ingredient; surplus stock counts as zero missing.
 */
namespace LarderLane;

public sealed class FoodIngredient
{
    public IngredientType ingredientType = IngredientType.None;
    public int needCount;

    public int Missing => Math.Max(0, needCount - LocalDB.GetIngredientCount(ingredientType));
}
