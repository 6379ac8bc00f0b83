namespace LarderLane;

/// <summary>The names by which <see cref="SpawnUpgrade.OnlyType"/> knows the first kinds.</summary>
public enum propTypePickUp
{
    None, doubleScoreMultiplier, flypackPickup, superShoes, magnetBooster, mysteryBox, gem, cardBag, doubleCoin,
}
