/*
 * Plays through the recipe book: opening a dish, buying missing ingredients, cooking and turning
 * pages. WithLarder sets level, money and stocks, and Open brings the book to the page of one
 * dish. The tests then tap buttons and compare coins, gems, stocks and the indexes of the dishes
 * being cooked. The waits between taps let popups and pages finish moving.
 */
namespace LarderLane.Tests;

/// <summary>The recipe book, and the popup that sells what a dish lacks.</summary>
public sealed class RecipeTests
{
    /// <summary>At level 8, with some coins and gems. Stocks are written as pairs.</summary>
    static GameWorld WithLarder(int coins, int gems, params (IngredientType, int)[] stocks)
    {
        var game = GameWorld.InMenu();
        LocalDB.UpdateOlderToNewCharExp(XGlobal.instance.CalcExpAllLevl(8));
        TutorialStep.Free.Begin();
        (PlayerInfo.Instance.amountOfCoins, PlayerInfo.Instance.amountOfKeys) = (coins, gems);
        foreach (var (type, amount) in stocks) LocalDB.UpdateIngredientCount(type, amount);
        return game;
    }

    static int Stock(IngredientType type) => LocalDB.GetIngredientCount(type);
    static string Popup => UIScreenController.Instance!.GetCurrentPopupName();

    static RecipePage Open(GameWorld game, FoodType dish, bool forPlate = false)
    {
        // Set before the popup is pushed, and on every call, because the static value would
        // otherwise remain from the last order.
        DinnerScreen.recipeOrder = !forPlate;
        UIScreenController.Instance!.PushPopup("RecipePopup");
        game.Run(0.7f);
        // The home page lists its dishes in the order of the food list, so one index serves both.
        RecipePopup.instance!.HomePage.itemList[GlobalData.Instance.GetFoodIndexOfFoodList(dish)].btn.Click();
        game.Run(0.4f);
        return RecipePopup.instance!.showPage;
    }

    [Fact]
    public void What_a_dish_lacks_costs_what_the_page_shows()
    {
        // Of the 2, 2 and 1 needed, one of each is missing: three pieces, for 4 gems together.
        using var game = WithLarder(coins: 100, gems: 5, (IngredientType.Cereal, 1), (IngredientType.Meat, 1));
        var page = Open(game, FoodType.Hamburger);              // 2 flour, 2 meat, 1 vegetable
        Assert.Equal("4", page.priceButIngredientTxt.Amount.Value);

        game.Tap("BuyBtn");
        game.Run(0.5f);
        var popup = NotEnoughIngredientPopUp.instance!;
        // Only ingredients that are lacking have a visible row; the second one is not needed for
        // this dish.
        Assert.Equal([true, false, true, true], popup.list.ingredientItemList.Select(static item => item.Object.IsActiveInHierarchy));
        Assert.Equal((3, 4, PriceType.gems), (popup.curLackAllNum, popup.priceNum, popup.priceType));
        // One gem short: nothing is sold, not even a part of the list, and the popup for missing
        // money comes up.
        PlayerInfo.Instance.amountOfKeys = 3;
        game.Tap("Buy");
        Assert.Equal(("NotEnoughCoinKeyPopup", 3, 0), (Popup, PlayerInfo.Instance.amountOfKeys, Stock(IngredientType.Vegetable)));

        UIScreenController.Instance!.ClosePopup();
        PlayerInfo.Instance.amountOfKeys = 4;
        game.Run(0.5f);
        game.Tap("BuyBtn");
        game.Run(0.5f);
        game.Tap("Buy");
        Assert.Equal(("RecipePopup", 0), (Popup, PlayerInfo.Instance.amountOfKeys));
        // Exactly the missing pieces were bought, so the stocks now match the recipe.
        Assert.Equal((2, 2, 1), (Stock(IngredientType.Cereal), Stock(IngredientType.Meat), Stock(IngredientType.Vegetable)));

        game.Run(0.5f);
        game.Tap("CookBtn");
        // Cooking takes 55 of the 100 coins. The dish is number 9 in the food list.
        Assert.Equal((45, 9, 9, Food.Cooked), (PlayerInfo.Instance.amountOfCoins, LocalDB.GetCurCookFoodIdx(), LocalDB.GetCurCookFoodIdx_Glod(),
            GlobalData.Instance.foodList[9].FirstCook.Value));
        game.Until(static () => Popup == "", 1.5f);
    }

    [Fact]
    public void A_dish_ordered_for_a_plate_never_throws_another_away()
    {
        using var game = WithLarder(coins: 100, gems: 0, (IngredientType.Cereal, 9), (IngredientType.Dairy, 9));
        DinnerScreen.IsGoldCook = false;
        var page = Open(game, FoodType.Bread, forPlate: true);
        game.Tap("CookBtn");
        // A second order while the book closes must not be charged: coins fall only once from 100
        // to 80, and cereal from 9 to 7.
        page.Cook();                                            // the book is closing
        Assert.Equal((80, 7, 0, -1), (PlayerInfo.Instance.amountOfCoins, Stock(IngredientType.Cereal), LocalDB.GetCurCookFoodIdx(),
            LocalDB.GetCurCookFoodIdx_Glod()));
        Assert.Equal(1, LocalDB.GetMissionProgress(MissionType.CookFood, MissionContentType.Task, 3));
        game.Until(static () => Popup == "", 1.5f);

        // Bread, number 0, is still on its way to the plate, so this order is turned down and
        // costs neither coins nor cereal.
        Open(game, FoodType.Pancake, forPlate: true);
        game.Tap("CookBtn");
        Assert.Equal((80, 7, 0), (PlayerInfo.Instance.amountOfCoins, Stock(IngredientType.Cereal), LocalDB.GetCurCookFoodIdx()));
        game.Until(static () => Popup == "", 1.5f);
    }

    [Fact]
    public void Pages_turn_as_far_as_dishes_are_unlocked()
    {
        using var game = WithLarder(coins: 0, gems: 0);
        var page = Open(game, FoodType.BaconEgg);
        var book = RecipePopup.instance!;
        page.rightBtn.Click();
        game.Run(0.3f);
        // At level 8 the dish with index 11 is the last one unlocked, so the arrow to the right
        // disappears.
        Assert.Equal((11, "Doughnut", false), (book.curFoodIdx, page.foodNameTxt.Value, page.rightBtn.Object.Active));
        // Called directly, past the hidden button, to show that the book itself also stops there.
        book.OnRight();
        Assert.Equal(11, book.curFoodIdx);
        page.leftBtn.Click();
        game.Run(0.3f);
        Assert.Equal("Bacon and Eggs", page.foodNameTxt.Value);

        game.Tap("GoToHomePage");
        game.Run(0.4f);
        var locked = book.HomePage.itemList[12];
        Assert.Equal((true, false, "Level 13"), (locked.lockObj.Active, locked.btn.Interactable, locked.unlockTipTxt.languageText!.Value));
        Assert.True(book.HomePage.itemList[11].btn.Interactable);
    }
}
