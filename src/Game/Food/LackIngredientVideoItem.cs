namespace LarderLane;

/// <summary>An ingredient of which there is not enough.</summary>
public sealed class LackIngredientVideoItem : Component
{
    public Image ingredientImg = null!;
    public Text ingredientNum = null!;

    public void SetItem(IngredientType ingredient, int amount)
    {
        ingredientImg.Sprite = GlobalData.Instance.GetIngredientSprite(ingredient);
        ingredientNum.SetNumber(amount, "x");
    }
}
