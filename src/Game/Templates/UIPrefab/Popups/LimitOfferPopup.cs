using static LarderLane.XGlobal.XReadOnly;

namespace LarderLane;

partial class LimitOfferPopup
{
    [Template("UIPrefab/Popups/LimitOfferPopup")]
    static SceneObject Make() => PackOffers.Make(new LimitOfferPopup(), BuyGiftsLimit_Novice, BuyGiftsLimit_Leading);
}
