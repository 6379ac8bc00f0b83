namespace LarderLane;

/// <summary>What is missing, in two lines of two, and what it costs together.</summary>
public sealed class ShortageView : Component
{
    const float AloneLarger = 1.4f;

    public List<LackIngredientVideoItem> ingredientItemList = [];
    public SceneObject up = null!, down = null!;
    public PriceTag priceTxt = null!;

    public void Show(Shortage lack)
    {
        foreach (var item in ingredientItemList) item.Object.Active = false;
        int count = lack.Missing.Count, slot = 0;
        down.Active = count > 2;
        up.LocalScale = new(count > 2 ? 1 : AloneLarger);
        foreach (var (ingredient, amount) in lack.Missing)
        {
            if (slot == ingredientItemList.Count) break;
            ingredientItemList[slot].Object.Active = true;
            ingredientItemList[slot].SetItem(ingredient, amount);
            slot += count == 3 && slot == 0 ? 2 : 1;            // one above, two below
        }
        priceTxt.Show(lack.Currency, lack.Price);
    }
}
