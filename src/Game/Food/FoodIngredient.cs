namespace LarderLane;

public sealed class FoodIngredient
{
    public IngredientType ingredientType = IngredientType.None;
    public int needCount;
}
