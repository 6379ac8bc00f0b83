using static LarderLane.XGlobal.XReadOnly;

namespace LarderLane;

partial class SpecialOfferPopup
{
    [Template("UIPrefab/Popups/SpecialOfferPopup")]
    static SceneObject Make() => PackOffers.Make(new SpecialOfferPopup(), BuyBuildFood);
}
