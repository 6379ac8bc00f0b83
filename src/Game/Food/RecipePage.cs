namespace LarderLane;

/// <summary>A dish in the recipe book: what it needs, gives and costs.</summary>
public sealed class RecipePage : BookPage
{
    public RecipePopup recipe = null!;
    public Text foodNameTxt = null!, descriptionTxt = null!, expTxt = null!, addExpText = null!, unlockrewardTxt = null!;
    public Image foodImg = null!;
    public PriceTag priceTxt = null!, priceButIngredientTxt = null!;
    public Button leftBtn = null!, rightBtn = null!, firstPageBtn = null!;

    /// <summary>One of the two is shown: that which cooks, or that which buys what the dish lacks.</summary>
    public SceneObject resetDinnerMissionBtn = null!, buyIngredientBtn = null!;

    /// <summary>One for each kind.</summary>
    public List<IngredientItem> ingredientItemList = [];
    public int curFoodIdx = -1;

    Food Dish => GlobalData.Instance.foodList[Math.Clamp(curFoodIdx, 0, GlobalData.Instance.foodList.Count - 1)];

    public int GetCurFoodIdx() => curFoodIdx;
    public static bool IsUnlocked(int index) => Kitchen.DishAt(index) is { IsUnlocked: true };

    // ---- what stands on it

    public void UpdateFoodData(int index, bool stopAtNextStart)
    {
        curFoodIdx = index;
        ChoosePlate();
        if (stopAtNextStart) SetAnimAtNextStart(true);
        leftBtn.Interactable = rightBtn.Interactable = true;
        leftBtn.Object.Active = index > 0;
        firstPageBtn.Object.Active = index > 1;
        rightBtn.Object.Active = IsUnlocked(index + 1);
        Show(Dish);
    }

    /// <summary>Who opened the book by its own button gets the next dish on the plate that is free.</summary>
    static void ChoosePlate()
    {
        if (!DinnerScreen.recipeOrder) return;
        if (!Kitchen.HasDish(gold: false)) DinnerScreen.IsGoldCook = false;
        else if (!Kitchen.HasDish(gold: true)) DinnerScreen.IsGoldCook = true;
    }

    void Show(Food dish)
    {
        foodNameTxt.Value = LanguageLocal.TextOf(dish.LanguageKey_Name, dish.name);
        descriptionTxt.Value = LanguageLocal.TextOf(dish.LanguageKey, dish.description);
        foodImg.Sprite = dish.sprite;
        expTxt.SetNumber(dish.Experience, "+");
        addExpText.Object.Active = Food.ExperienceBonus > 0;
        addExpText.SetNumber((int)MathF.Round(Food.ExperienceBonus * 100), "+", "%");
        unlockrewardTxt.SetNumber(dish.rewardGemNum, "+");
        unlockrewardTxt.Object.Parent!.Active = dish.FirstCook == Food.NeverCooked;
        foreach (var item in ingredientItemList) item.UpdateData(dish);
        priceTxt.Show(dish.priceType, dish.priceNum);
        var shortage = new Shortage(dish);
        priceButIngredientTxt.Show(shortage.Currency, shortage.Price);
        resetDinnerMissionBtn.Active = dish.IsInStock;
        buyIngredientBtn.Active = !dish.IsInStock;
    }

    // ---- turning

    public void TurnNextPage(Action completion) => Turn(true, completion);

    /// <summary>Behind the home page that turns away, the page lies there already.</summary>
    public void TurnPrevPage(Action completion, bool fromtoHomepage)
    {
        Turn(false, completion);
        if (fromtoHomepage) Rest(Previous, 1);
    }

    void Turn(bool forward, Action completion)
    {
        leftBtn.Interactable = rightBtn.Interactable = false;
        TurnPage(forward, completion);
    }

    // ---- cooking

    /// <summary>For a plate whose order button opened the book, the dish cooks in its own time; otherwise it is on both plates at once.</summary>
    public void Cook()
    {
        if (DinnerScreen.recipeOrder) OnClickCook();
        else recipe.OnCook();
    }

    public void OnClickCook()
    {
        if (recipe.closing || recipe.SendsToTable(Kitchen.IsAnyPlateTaken) || !Kitchen.CanPayFor(Dish)) return;
        UIEffectsManage.Instance?.PayEffect(PriceType.coins, resetDinnerMissionBtn.Position);
        Kitchen.Serve(Dish);
        recipe.FreshCoin();
        recipe.OnClose();
    }

    public void OnClickBuy() => Kitchen.CanPayFor(Dish);

    public void StartCook()
    {
        foreach (var item in ingredientItemList)
        {
            item.UseNeededCount();
            item.UpdateData(Dish);
        }
    }
}
