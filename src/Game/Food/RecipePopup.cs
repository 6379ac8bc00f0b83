namespace LarderLane;

/// <summary>
/// The recipe book: a home page with all dishes, behind it a page for each. Two pages do for all of them: the one that is read and the
/// one that comes to light when it turns.
/// </summary>
public sealed partial class RecipePopup : UIBaseScreen, ISole<RecipePopup>
{
    const string Motion = "State";
    const int Opening = 0, Closing = 1;
    const float SecondsToButtons = 0.35f, SecondsToHomePage = 0.2f, SecondsToClose = 1, SecondsToEatTip = 1, SecondsToDish = 0.2f;

    public static RecipePopup? instance => ISole<RecipePopup>.Instance;

    public RecipePage showPage = null!, nextPage = null!;
    public EatHomePageCtl HomePage = null!;
    public StateAnimator recipeAnim = null!;

    /// <summary>What lies on the book and is only there while it is open.</summary>
    public SceneObject btngroup_Mask = null!;
    public SceneObject maskBg = null!;
    public int curFoodIdx;
    public bool closing;

    /// <summary>A dish was ordered and the book is closing: there is no second order.</summary>
    public bool IsInTurning;

    static int LastDish => GlobalData.Instance.foodList.Count - 1;

    public override void Show()
    {
        btngroup_Mask.Active = nextPage.Object.Active = false;
        base.Show();
        recipeAnim.SetInteger(Motion, Opening);
        showPage.Object.Active = !HomePage.IsInHomePage;
        maskBg.Active = true;
        closing = IsInTurning = false;
        HomePage.RecipePopInit();
        UpdatePage(curFoodIdx, false);
        HomePage.showNewMenu();
        StartRoutine(DelayInvoke.start(() => btngroup_Mask.Active = !closing, SecondsToButtons));
    }

    /// <summary>Half dark behind the book.</summary>
    public void setImageBg() => maskBg.Get<Dims>()!.Depth = 0.5f;

    public override void GainFocus()
    {
        base.GainFocus();
        HomePage.GenerateIngredient();
    }

    public override void Hide()
    {
        base.Hide();
        closing = false;
    }

    // ---- choosing a page

    public void UpdatePage(int index, bool fromtoHomepage)
    {
        index = XGlobal.curSelectFoodIdx = Math.Clamp(index, 0, LastDish);
        int before = curFoodIdx;
        curFoodIdx = index;
        if (index == before)
        {
            UpdatePageFood(index);
            return;
        }
        nextPage.Object.Active = true;
        if (index > before)
        {
            nextPage.UpdateFoodData(index, false);
            showPage.TurnNextPage(Arrive);
        }
        else
        {
            nextPage.UpdateFoodData(before, false);
            showPage.UpdateFoodData(index, false);
            showPage.TurnPrevPage(Arrive, fromtoHomepage);
        }

        void Arrive()
        {
            UpdatePageFood(index);
            nextPage.Object.Active = false;
        }
    }

    public void UpdatePageFood(int index)
    {
        showPage.UpdateFoodData(index, true);
        nextPage.UpdateFoodData(index + 1, false);
    }

    public void OnLeft() => UpdatePage(curFoodIdx - 1, false);

    public void OnGoToFirstPage() => UpdatePage(0, false);

    public void OnRight()
    {
        if (RecipePage.IsUnlocked(curFoodIdx + 1)) UpdatePage(curFoodIdx + 1, false);
    }

    /// <summary>A card at the dinner table asks for its dish. Nothing is ordered for a plate then.</summary>
    public void ShowMissionItemFoodInfo(int index)
    {
        DinnerScreen.recipeOrder = true;
        DelayInvoke.delayDo(() => HomePage.TurnTo(index), SecondsToDish, true);
    }

    // ---- ordering for one plate

    public void OnCook()
    {
        if (IsInTurning || closing || Kitchen.DishAt(curFoodIdx) is not { IsInStock: true } dish) return;
        if (SendsToTable(Kitchen.HasDish(DinnerScreen.IsGoldCook))) return;
        PlayerInfo.Instance.curSpend_itemName = "CookingFood";
        XGlobal.instance.DoBuy(dish.priceType, PriceOf(dish), () => StartCook(dish), null);
    }

    /// <summary>Who is still learning to cook pays no more than he has.</summary>
    static int PriceOf(Food dish) => Opens.FullPrices ? dish.priceNum : dish.priceType switch
    {
        PriceType.coins => Math.Min(dish.priceNum, PlayerInfo.Instance.amountOfCoins),
        PriceType.gems => Math.Min(dish.priceNum, PlayerInfo.Instance.amountOfKeys),
        _ => 0,
    };

    void StartCook(Food dish)
    {
        IsInTurning = true;
        showPage.StartCook();
        Kitchen.Order(dish, DinnerScreen.IsGoldCook);
        UIEffectsManage.Instance?.PayEffect(dish.priceType, showPage.resetDinnerMissionBtn.Position);
        XAudioPlayer.Instance.playSound("sfx_ui_cook_pagedown", 1);
        DelayClose(() => MsgFacade.sendMsg(MsgType.DinnerOrdered, dish.Index));
    }

    /// <summary>What is on the plates has to be eaten first: the book closes, and the table says so.</summary>
    public bool SendsToTable(bool isPlateTaken)
    {
        if (!isPlateTaken) return false;
        DelayInvoke.delayDo(static () => MsgFacade.sendMsg(MsgType.DinnerNeedEatingTip), SecondsToEatTip, true);
        OnClose();
        return true;
    }

    // ---- closing

    public override void OnBack() => OnClose();
    public void OnClose() => DelayClose(null);

    /// <summary>The book turns back to its home page, its cover closes and it goes.</summary>
    public void DelayClose(Action? finished)
    {
        if (closing || !isActive) return;
        closing = true;
        btngroup_Mask.Show(false);
        HomePage.GoHomePageNew();
        DelayInvoke.delayDo(() =>
        {
            if (!closing) return;                   // somebody else has closed it meanwhile
            recipeAnim.SetInteger(Motion, Closing);
            LooseFocus();                           // lights up what lies below
            StartRoutine(DelayInvoke.start(() =>
            {
                UIScreenController.Instance?.ClosePopup();
                finished?.Invoke();
            }, SecondsToClose));
        }, SecondsToHomePage, true);
    }
}
