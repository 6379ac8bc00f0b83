/*
 * Shows the food campaign's pack as a covered dish, while the base class handles offer, clock and
 * purchase.
 */
namespace LarderLane;

/// <summary>Ingredients for a feast.</summary>
public sealed class CampaignFoodPopUp() : CampaignPopup(XGlobal.XReadOnly.CampaignFood)
{
    public PropView plate = null!;

    /// <summary>The cover comes off.</summary>
    protected override void ShowStage(List<GoodsData> goods)
    {
        const float plateHeight = 0.8f;
        // ShowStage runs again after a renewal; finding the dish by name avoids a second one.
        if (plate.Stand.Find("Dish") == null)
        {
            var dish = PropView.Prop("dish_paella");
            (dish.Name, dish.LocalPosition) = ("Dish", new(0, plateHeight, 0));
            plate.Stand.Holding(dish);
        }
        plate.Play("cover_off");
    }
}
