/*
 * Builds the food offer popup by handing PackOffers a golden plate prop, whose view is kept in
 * popup.plate and framed with its own height and middle.
 */
using static LarderLane.Widgets;

namespace LarderLane;

static class CampaignFoodPop
{
    [Template("UIPrefab/Popups/CampaignFoodPop")]
    static SceneObject Make()
    {
        var popup = new CampaignFoodPopUp();
        var plate = Prop("Plate", 0, 0, 500, 380, "serving_plate_gold", "", 18);
        popup.plate = plate.Get<PropView>()!;
        (popup.plate.Height, popup.plate.Middle) = (9.8f, 2.6f);
        return PackOffers.Make(popup, "Menu_Food", Tones.Orange, XGlobal.XReadOnly.CampaignFood, plate);
    }
}
