/*
 * Draws one dish of the home page as locked, new or wanted by a mission, and turns the book to it
 * on a click.
 */
namespace LarderLane;

/// <summary>A dish on the book's home page.</summary>
public sealed class EatFoodItmeinHomePage : Component
{
    /// <summary>
    /// Opacity of a locked dish's picture, which leaves a faint trace of it.
    /// </summary>
    const float Shadow = 0.05f;

    public int foodidx;
    public EatHomePageCtl m_HomePage = null!;
    public Image foodImgGrey = null!, btnImg = null!;
    public Button btn = null!;
    public SceneObject lockObj = null!;
    public LanguageLocal unlockTipTxt = null!;

    /// <summary>Never cooked yet; the dish that the first dinner mission asks for.</summary>
    public SceneObject newPointObj = null!, redPointObj = null!;

    public void UpdateState()
    {
        // An index outside the catalogue gives null; the item then keeps its former look.
        if (Kitchen.DishAt(foodidx) is not { } dish)
        {
            GlobalInit.LogError("Null Food Data");
            return;
        }
        bool isUnlocked = btn.Interactable = dish.IsUnlocked, isNew = dish.FirstCook == Food.NeverCooked;
        btnImg.Sprite = isUnlocked ? Skins.Card : Skins.Wells[Tones.Cream];
        lockObj.Active = !isUnlocked;
        unlockTipTxt.ReplaceText("CodeText_FoodUnlockTip", dish.unlockNum.ToString());
        newPointObj.Active = isNew && isUnlocked;
        // Needs a dish that was cooked before, while the other point needs one that was not, so
        // the two never show together.
        redPointObj.Active = !isNew && DinnerMissionItem.DishOf(DinnerMissionController.LeftCard) == dish;
        foodImgGrey.Sprite = dish.sprite;
        foodImgGrey.Alpha = isUnlocked ? 1 : Shadow;
    }

    public void OnClick() => m_HomePage.TurnTo(foodidx);
}
