namespace LarderLane.Tests;

/// <summary>What the player owns, and how it gets there out of a basket.</summary>
public sealed class LarderTests
{
    [Fact]
    public void A_basket_gives_everything_also_when_it_is_closed_early()
    {
        using var game = GameWorld.InMenu();
        foreach (bool early in (bool[])[false, true])
        {
            UIScreenController.Instance!.PushPopup("BasketCountUpPopup");
            var basket = BasketCoutUpPopUp.instance!;
            basket.InitGetIngredientInfo(IngredientType.Egg, 5);
            basket.InitGetIngredientInfo(IngredientType.Meat, 2);
            basket.ShowBasketCountUp();
            game.Until(static () => LocalDB.GetIngredientCount(IngredientType.Meat) % 2 == 0 && LocalDB.GetIngredientCount(IngredientType.Meat) > 0);
            if (early) Input.KeyPress(Key.Escape);
            game.Until(static () => !UIScreenController.Instance!.isShowingPopup, early ? 1 : 6);
        }
        Assert.Equal((4, 10), (LocalDB.GetIngredientCount(IngredientType.Meat), LocalDB.GetIngredientCount(IngredientType.Egg)));
    }

    [Fact]
    public void Things_in_the_bag_close_ranks()
    {
        using var game = GameWorld.InMenu();
        foreach (var kind in (IngredientType[])[IngredientType.Cereal, IngredientType.Meat, IngredientType.Egg])
            LocalDB.UpdateIngredientCount(kind, 2);
        Assert.Equal(["cereal", "meat", "egg"], Shown());
        LocalDB.UpdateIngredientCount(IngredientType.Meat, -2);
        Assert.Equal(["cereal", "egg"], Shown());

        string[] Shown()
        {
            UIScreenController.Instance!.PushPopup("BagPopup");
            var items = game.Find<BagDinnerPopup>().ingredientBag.gridList.Where(static item => item.Object.Active);
            string[] names = [.. items.Select(static item => item.Get<GoodsCell>()!.Icon.Sprite!.Name)];
            UIScreenController.Instance.ClosePopup();
            return names;
        }
    }
}
