namespace LarderLane;

/// <summary>A place for a power-up: holds one pickup of each kind and shows at most one.</summary>
public sealed class SpawnUpgrade : Randomizer
{
    public Dictionary<PropType, SceneObject> candidates = [];

    /// <summary>Nothing else may lie here.</summary>
    public PowerUpKind? Only;
    public bool IsHaveCardBag;

    static readonly PowerUpKind?[] forced =
    [
        null, PowerUpKind.DoubleScore, PowerUpKind.Jetpack, PowerUpKind.Shoes, PowerUpKind.Magnet, PowerUpKind.Chest, PowerUpKind.Gem,
        PowerUpKind.CardBag, PowerUpKind.DoubleCoins,
    ];

    public propTypePickUp OnlyType { get => (propTypePickUp)Math.Max(0, Array.IndexOf(forced, Only)); set => Only = forced[(int)value]; }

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
        SpawnUpgradeManager.Instance.PerformSelection(this, objectsToVisit, Only, IsHaveCardBag);
}
