namespace LarderLane;

/// <summary>The ingredients. The names are parts of stored keys.</summary>
public enum IngredientType
{
    Cereal, Meat, Vegetable, Dairy, Seafood, Egg, None,
}
