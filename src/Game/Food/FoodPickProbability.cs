/*
 * Pairs an ingredient with its probability in a FoodsBasketProbability row.
 */
namespace LarderLane;

public sealed class FoodPickProbability
{
    public IngredientType ingredientType;
    public float probability;
}
