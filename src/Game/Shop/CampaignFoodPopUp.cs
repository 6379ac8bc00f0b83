namespace LarderLane;

/// <summary>Ingredients for a feast.</summary>
public sealed partial class CampaignFoodPopUp() : CampaignPopup(XGlobal.XReadOnly.CampaignFood)
{
    PropView _plate = null!;

    /// <summary>The cover comes off.</summary>
    protected override void ShowStage(List<GoodsData> goods)
    {
        const float plateHeight = 0.8f;
        if (_plate.Stand.Find("Dish") == null)
        {
            var dish = PropView.Prop("dish_paella");
            (dish.Name, dish.LocalPosition) = ("Dish", new(0, plateHeight, 0));
            _plate.Stand.Holding(dish);
        }
        _plate.Play("cover_off");
    }
}
