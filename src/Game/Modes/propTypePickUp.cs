namespace LarderLane;

/// <summary>Forces one kind of pickup at a power-up place.</summary>
public enum propTypePickUp
{
    None, doubleScoreMultiplier, flypackPickup, superShoes, magnetBooster, mysteryBox, gem, cardBag, doubleCoin,
}
