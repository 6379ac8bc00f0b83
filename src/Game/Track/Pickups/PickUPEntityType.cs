namespace LarderLane;

/// <summary>What lies at a place, and has no <see cref="PowerUpKind"/>; and the names of the first kinds. A "CardBag" holds coins; cards are in "Cards".</summary>
public enum PickUPEntityType
{
    None, pickup_basket, doubleScoreMultiplier, gem, superShoes, Chest, flypackpickup, magnetBooster, CardBag, doubleCoin,
    activityCollection, Cards,
}
