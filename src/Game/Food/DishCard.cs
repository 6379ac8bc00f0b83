/*
 * Holds the dish a card is about and fills the card's texts, pictures and ingredient slots from
 * it; subclasses call ShowDish with their choice.
 */
namespace LarderLane;

/// <summary>A card that shows a dish: what it needs, what it costs and what it gives.</summary>
public abstract class DishCard : Component
{
    public Food? curFood;
    public Image foodIcon = null!;
    public LanguageLocal foodName = null!;
    public Text rewardExp = null!, rewardExpAddNum = null!;
    public PriceTag rewardCoins = null!;
    public IngredientSlot[] slots = [];
    public SceneObject newFoodTip = null!, foodInfo = null!, makeBtn = null!;

    public int curFoodIdx => curFood?.Index ?? -1;
    public bool canCook => curFood is { IsInStock: true };

    protected void ShowDish(Food dish)
    {
        curFood = dish;
        foodIcon.Sprite = dish.sprite;
        if (dish.LanguageKey_Name != "") foodName.ReplaceText(dish.LanguageKey_Name, "");
        rewardExp.SetNumber(dish.Experience, "+");
        // Rounded, because a bare cast cuts off the fraction: a share of 0.15 must read 15 even if
        // the product falls just below it.
        int bonus = (int)MathF.Round(Food.ExperienceBonus * 100);
        rewardExpAddNum.Object.Active = bonus > 0;
        rewardExpAddNum.SetNumber(bonus, "+", "%");
        rewardCoins.Show(PriceType.coins, dish.priceNum);
        newFoodTip.Active = dish.FirstCook == Food.NeverCooked;
        // Slots past the end of the ingredient list get null and show themselves empty;
        // ingredients past the last slot are not shown.
        for (int i = 0; i < slots.Length; i++) slots[i].Show(dish.foodIngredientList.ElementAtOrDefault(i));
    }
}
