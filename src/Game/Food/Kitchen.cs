namespace LarderLane;

/// <summary>Cooking on both plates at once, as the dinner missions and the recipe book do it.</summary>
public static class Kitchen
{
    /// <summary>Whether a plate holds a dish, ready or not. A new one would throw it away with all that was paid for it.</summary>
    public static bool HasDish(bool gold) => DishOn(gold) != null;

    public static bool IsAnyPlateTaken => HasDish(false) || HasDish(true);

    public static Food? DishOn(bool gold) => DishAt(gold ? LocalDB.GetCurCookFoodIdx_Glod() : LocalDB.GetCurCookFoodIdx());

    /// <summary>Nothing for numbers outside the list.</summary>
    public static Food? DishAt(int index)
    {
        var dishes = GlobalData.Instance.foodList;
        return index >= 0 && index < dishes.Count ? dishes[index] : null;
    }

    /// <summary>Whether ingredients and coins suffice. If not, the popup opens that sells what is missing.</summary>
    public static bool CanPayFor(Food dish)
    {
        if (!dish.IsInStock)
        {
            OfferMissing(dish);
            return false;
        }
        return XGlobal.Affords(PriceType.coins, dish.priceNum);
    }

    public static void OfferMissing(Food dish)
    {
        XGlobal.isLackOneIngredient = false;
        XGlobal.curSelectFoodIdx = dish.Index;
        UIScreenController.Instance?.PushPopup(nameof(UITypeName.NotEnoughIngredientPopUp));
    }

    /// <summary>Serves a dish on both plates for its ingredients and coins.</summary>
    public static void Serve(Food dish)
    {
        LocalDB.StartCookFood(dish.Index);
        foreach (var part in dish.foodIngredientList) LocalDB.UpdateIngredientCount(part.ingredientType, -part.needCount);
        MsgFacade.sendMsg(MsgType.DinnerMissionMakeFood);
        LocalDB.StartCookFood_Glod(dish.Index);
        MsgFacade.sendMsg(MsgType.DinnerMissionGoldMakeFood);
        XGlobal.SpendCoins(dish.priceNum);
        NexoCloud.Instance.Statistics("CoinCost_feeding", dish.priceNum);
        RememberCooking(dish);
    }

    /// <summary>Puts a dish that is paid for on one plate, where it cooks in its own time.</summary>
    public static void Order(Food dish, bool gold)
    {
        if (gold) LocalDB.StartCookFood_Glod(dish.Index);
        else LocalDB.StartCookFood(dish.Index);
        RememberCooking(dish);
    }

    static void RememberCooking(Food dish)
    {
        TasksManager.Instance.PlayerDidThis(MissionType.CookFood);
        if (dish.FirstCook == Food.NeverCooked) dish.FirstCook.Value = Food.Cooked;
        MsgFacade.sendMsg(MsgType.UpdateNums);
    }
}
