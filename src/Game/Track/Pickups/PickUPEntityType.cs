namespace LarderLane;

/// <summary>Kinds of pickup places on a piece. A "CardBag" holds coins; cards are in "Cards".</summary>
public enum PickUPEntityType
{
    None, pickup_basket, doubleScoreMultiplier, gem, superShoes, Chest, flypackpickup, magnetBooster, CardBag, doubleCoin,
    activityCollection, Cards,
}
