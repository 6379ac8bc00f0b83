using static LarderLane.XGlobal.XReadOnly;

namespace LarderLane;

partial class SuperOfferPopup
{
    [Template("UIPrefab/Popups/SuperOfferPopup")]
    static SceneObject Make() => PackOffers.Make(new SuperOfferPopup(), BuyGifts1_level3_8, BuyGifts1_level9_);
}
