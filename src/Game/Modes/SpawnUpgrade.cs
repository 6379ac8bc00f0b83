namespace LarderLane;

/// <summary>A place for a power-up: holds one pickup of each kind and shows at most one.</summary>
public sealed class SpawnUpgrade : Randomizer
{
    public SceneObject? doubleScoreMultiplier, flypackPickup, superShoes, magnetBooster, mysteryBox, gem, cardbag, doubleCoin;
    public propTypePickUp OnlyType;
    public bool IsHaveCardBag;

    public override void PerformRandomizer(List<SceneObject> objectsToVisit) =>
        SpawnUpgradeManager.Instance.PerformSelection(this, objectsToVisit, OnlyType, IsHaveCardBag);
}
