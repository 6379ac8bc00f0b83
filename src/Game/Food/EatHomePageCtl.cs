namespace LarderLane;

/// <summary>The first page of the recipe book: what is in the larder, and all dishes.</summary>
public sealed class EatHomePageCtl : BookPage
{
    const int DishesInRow = 3, FirstDishes = 8;

    /// <summary>Above the first locked dish so many rows stay in view, and a strip of the next that says that there is more.</summary>
    const int RowsAbove = 2;
    const float Strip = 48, ToTheTop = -10000;

    public RecipePopup m_recipePop = null!;
    public bool IsInHomePage = true;

    /// <summary>Button i shows dish i.</summary>
    public List<EatFoodItmeinHomePage> itemList = [];
    public Text[] ingredientNum = [];
    public ScrollView grid = null!;

    /// <summary>The ribbon in the book, which leads back here.</summary>
    public Button GoToHomePage = null!;

    /// <summary>The enter key closes the book here; on the other pages it cooks.</summary>
    public AnswersKeys closeKeys = new();

    protected override void Start() => GoToHomePage.Object.Active = !IsInHomePage;
    protected override void OnEnable() => GenerateIngredient();

    /// <summary>Counts what is in the larder.</summary>
    public void GenerateIngredient()
    {
        var ingredients = GlobalData.Instance.ingredientList;
        for (int i = 0; i < ingredients.Count; i++) ingredientNum[i].SetNumber(LocalDB.GetIngredientCount(ingredients[i].type));
    }

    // ---- turning to a dish and back

    /// <summary>The book is being opened: the page lies where it lay.</summary>
    public void RecipePopInit()
    {
        Object.Active = true;
        Rest(IsInHomePage ? Previous : Next, 1);
        Object.Active = IsInHomePage;
        RefreshDishes();
        RePosHomePage();
    }

    public void TurnTo(int dish)
    {
        if (!IsInHomePage || m_recipePop.closing) return;
        IsInHomePage = closeKeys.Enabled = false;
        m_recipePop.showPage.Object.Active = true;
        m_recipePop.UpdatePage(dish, true);
        TurnPage(true, () =>
        {
            Object.Active = false;
            GoToHomePage.Object.Active = true;
        });
    }

    public void GoHomePage()
    {
        IsInHomePage = Object.Active = closeKeys.Enabled = true;
        GoToHomePage.Object.Show(false);
        RefreshDishes();
        TurnPage(false, null);
    }

    /// <summary>The book closes.</summary>
    public void GoHomePageNew()
    {
        if (!IsInHomePage) GoHomePage();
    }

    /// <summary>A new dish is shown among the others first.</summary>
    public void showNewMenu()
    {
        if (!LocalDB.IsHaveNewFoodToHomePageMenuShow()) return;
        LocalDB.SetNewFoodToHomePageMenuShow(false);
        GoHomePageNew();
    }

    void RefreshDishes()
    {
        foreach (var item in itemList) item.UpdateState();
    }

    /// <summary>Scrolls to where the next dish is to be won.</summary>
    void RePosHomePage()
    {
        int locked = GlobalData.Instance.foodList.FindIndex(1, static dish => !dish.IsUnlocked), first = locked < 0 ? itemList.Count : locked;
        int rows = first <= FirstDishes ? 0 : first / DishesInRow - RowsAbove;
        grid.Stop();
        grid.ScrollBy(new(0, ToTheTop));
        if (rows > 0) grid.ScrollBy(new(0, rows * grid.Content!.Object.Get<GridLayout>()!.CellSize.Y - Strip));
    }
}
