using static LarderLane.XGlobal.XReadOnly;

namespace LarderLane;

partial class DiscountOfferPopup
{
    [Template("UIPrefab/Popups/DiscountOfferPopup")]
    static SceneObject Make() => PackOffers.Make(new DiscountOfferPopup(), BuyGifts2_level5_9, BuyGifts2_level10_15, BuyGifts2_level16_);
}
