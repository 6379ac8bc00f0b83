namespace LarderLane;

/// <summary>
/// Decides what lies at the places for power-ups: nothing for a while after each, no kind again too soon, and the rest by the weights of
/// the table and the runner's trait.
/// </summary>
public sealed class SpawnUpgradeManager
{
    const float MetresApart = 300, MetresBeforeFirst = 250;

    /// <summary>One kind, where it may lie again, and what makes it more likely.</summary>
    sealed record PickupType(propTypePickUp Kind, PropType Type, Func<SpawnUpgrade, SceneObject?> Select, TraitType Trait = TraitType.None)
    {
        readonly Upgrade _row = Upgrades.upgrades[Type];

        public int spawnProbability;
        public float spawnZ;
        public float spawnDistanceMin => _row.minMeters * Game.Instance.distancePerMeter;

        public void Weigh(bool allowed, CharacterTraitSkill? skill) => spawnProbability = !allowed ? 0
            : _row.spawnProbability + (Trait != TraitType.None && skill?.traitType == Trait ? (int)(skill.traitValue * 100) : 0);
    }

    static readonly Scoped<SpawnUpgradeManager> instance = new(() => new SpawnUpgradeManager());
    public static SpawnUpgradeManager Instance => instance.Value;

    // the order decides what a draw means
    readonly PickupType[] pickups =
    [
        new(propTypePickUp.doubleScoreMultiplier, PropType.doubleMultiplier, static place => place.doubleScoreMultiplier, TraitType.DoubleScoreProbilityAdd),
        new(propTypePickUp.flypackPickup, PropType.flypack, static place => place.flypackPickup, TraitType.FlyProbilityAdd),
        new(propTypePickUp.superShoes, PropType.supershoes, static place => place.superShoes, TraitType.SuperShoeProbilityAdd),
        new(propTypePickUp.magnetBooster, PropType.coinmagnet, static place => place.magnetBooster, TraitType.MagnetProbilityAdd),
        new(propTypePickUp.gem, PropType.gem, static place => place.gem),
        new(propTypePickUp.mysteryBox, PropType.chest, static place => place.mysteryBox),
        new(propTypePickUp.cardBag, PropType.cardbag, static place => place.cardbag),
        new(propTypePickUp.doubleCoin, PropType.doubleCoins, static place => place.doubleCoin, TraitType.DoubleCoinProbilityAdd),
    ];

    public float spawnSpacing, spawnZ;

    /// <summary>For a new run.</summary>
    public void Restart()
    {
        float perMetre = Game.Instance.distancePerMeter;
        (spawnSpacing, spawnZ) = (MetresApart * perMetre, MetresBeforeFirst * perMetre);
        foreach (var pickup in pickups) pickup.spawnZ = float.MinValue;
    }

    public bool CanSpawnPickup(float z) => spawnZ < z;
    public void SetNextSpawnPositionZ(float z) => spawnZ = z + spawnSpacing;

    public void PerformSelection(SpawnUpgrade place, List<SceneObject> objectsToVisit, propTypePickUp only, bool hasCardBag)
    {
        float z = place.Transform.Position.Z;
        var winner = CanSpawnPickup(z) ? Draw(z) : null;
        if (hasCardBag) winner = Of(propTypePickUp.cardBag);
        if (only != propTypePickUp.None) winner = Of(only);
        if (winner?.Kind == propTypePickUp.flypackPickup) TrackController.Instance.LastFlypackSpawnZ = z;
        foreach (var pickup in pickups)
        {
            if (pickup.Select(place) is not { } candidate) continue;
            if (pickup != winner) candidate.SetActive(false);
            else if (candidate.Get<TrackObject>() != null) objectsToVisit.Add(candidate);
        }
    }

    PickupType Of(propTypePickUp kind) => Array.Find(pickups, pickup => pickup.Kind == kind)!;

    PickupType? Draw(float z)
    {
        var (track, skill) = (TrackController.Instance, Game.Instance.selectRunCharacterTriatSkill?.characterTraitSkill);
        int sum = 0;
        foreach (var pickup in pickups)
        {
            pickup.Weigh(pickup.spawnZ < z && pickup.Kind switch
            {
                propTypePickUp.flypackPickup => track.AllowFlypack(),
                propTypePickUp.superShoes => track.AllowSuperJump(),
                propTypePickUp.magnetBooster => track.AllowCoinMagnet(),
                propTypePickUp.cardBag => false,                    // lies only where a place asks for it
                _ => true,
            }, skill);
            sum += pickup.spawnProbability;
        }
        if (sum == 0) return null;
        int drawn = Rng.Range(0, sum);
        foreach (var pickup in pickups)
        {
            if ((drawn -= pickup.spawnProbability) >= 0) continue;
            pickup.spawnZ = z + pickup.spawnDistanceMin;
            SetNextSpawnPositionZ(z);
            return pickup;
        }
        return null;
    }
}
