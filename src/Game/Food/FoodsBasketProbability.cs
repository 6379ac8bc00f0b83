namespace LarderLane;

/// <summary>What a food basket of a run may hold, from a player level on.</summary>
public sealed class FoodsBasketProbability
{
    public int unlockLevel;
    public FoodPickProbability[] ingredientsProbability = [];
}
