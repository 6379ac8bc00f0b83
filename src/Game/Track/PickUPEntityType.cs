namespace LarderLane;

/// <summary>Kinds of pickup places on a piece.</summary>
public enum PickUPEntityType
{
    None, pickup_basket, doubleScoreMultiplier, gem, superShoes, Chest, flypackpickup, magnetBooster, CardBag, doubleCoin,
    activityCollection,
}
