/*
 * Shows the tutorial mission's dish each time the card is enabled, and on a press cooks it on the
 * ordinary plate alone.
 */
namespace LarderLane;

/// <summary>The card of somebody's very first dish, which takes no ingredients and no more coins than he has.</summary>
public sealed class DinnerTutorialMission : DishCard
{
    protected override void OnEnable()
    {
        if (GlobalData.Instance.GetTutorialDinnerMision() is { } mission) ShowDinnerTutorialMissionInfo(mission);
    }

    public void ShowDinnerTutorialMissionInfo(DinnerMission mission)
    {
        if (GlobalData.Instance.GetDinnerMissionFoodInfo(mission.foodType) is not { } dish) return;
        // Set before ShowDish, which would otherwise show the new-dish tip for a dish never
        // cooked.
        dish.FirstCook.Value = Food.Celebrated;
        ShowDish(dish);
    }

    public void OnClickMakeFood()
    {
        if (curFood is not { } dish || Kitchen.HasDish(false)) return;
        DinnerScreen.IsGoldCook = false;
        LocalDB.StartCookFood(dish.Index);
        // With 30 coins and a price of 50 this leaves 0, not -20.
        PlayerInfo.Instance.amountOfCoins = Math.Max(0, PlayerInfo.Instance.amountOfCoins - dish.priceNum);
        GuidedPath.Did(Deed.OrderedDish);
        MsgFacade.sendMsg(MsgType.DinnerTutorialMissionMakeFood);
        OnEnable();
    }
}
