namespace LarderLane;

/// <summary>A place for a power-up: holds one pickup of each kind and shows at most one.</summary>
public sealed class SpawnUpgrade : Randomizer
{
    public Dictionary<PropType, SceneObject> candidates = [];
    public propTypePickUp OnlyType;
    public bool IsHaveCardBag;

    public SceneObject? doubleScoreMultiplier => this[PowerUpKind.DoubleScore];
    public SceneObject? flypackPickup => this[PowerUpKind.Jetpack];
    public SceneObject? superShoes => this[PowerUpKind.Shoes];
    public SceneObject? magnetBooster => this[PowerUpKind.Magnet];
    public SceneObject? mysteryBox => this[PowerUpKind.Chest];
    public SceneObject? gem => this[PowerUpKind.Gem];
    public SceneObject? cardbag => this[PowerUpKind.CardBag];
    public SceneObject? doubleCoin => this[PowerUpKind.DoubleCoins];

    public SceneObject? this[PowerUpKind kind] => candidates.GetValueOrDefault(kind.Type);

    public override void PerformRandomizer(List<SceneObject> objectsToVisit) =>
        SpawnUpgradeManager.Instance.PerformSelection(this, objectsToVisit, OnlyType, IsHaveCardBag);
}
