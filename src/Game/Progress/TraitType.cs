/*
 * Names what a trait skill can raise; None stands last, so an unset value reads as MagnetCoinAdd.
 */
namespace LarderLane;

/// <summary>What a trait skill improves.</summary>
public enum TraitType
{
    MagnetCoinAdd, RunCoinAdd, RunScoreAdd, FlyProbilityAdd, FlyCoinAdd, FlyScoreAdd, FeedExpAdd, SuperShoeCoinAdd,
    SuperShoeScoreAdd, FoodBasketGetAdd, DoubleCoinProbilityAdd, MagnetProbilityAdd, SuperShoeProbilityAdd,
    DoubleScoreProbilityAdd, None,
}
