namespace LarderLane;

/// <summary>
/// Decides what lies at the places for power-ups: nothing for a while after each, no kind again too soon, and the rest by the weights of
/// the table and the runner's trait.
/// </summary>
public sealed class SpawnUpgradeManager
{
    const float MetresApart = 300, MetresBeforeFirst = 250;

    /// <summary>One kind, where it may lie again, and what makes it more likely.</summary>
    sealed record PickupType(PowerUpKind Kind)
    {
        readonly Upgrade _row = Upgrades.upgrades[Kind.Type];

        public int spawnProbability;
        public float spawnZ;
        public float spawnDistanceMin => _row.minMeters * Game.Instance.distancePerMeter;

        public void Weigh(bool allowed, CharacterTraitSkill? skill) => spawnProbability = !allowed ? 0
            : _row.spawnProbability + (Kind.Trait != TraitType.None && skill?.traitType == Kind.Trait ? (int)(skill.traitValue * 100) : 0);
    }

    public static SpawnUpgradeManager Instance => field ??= new();

    readonly PickupType[] pickups = Array.ConvertAll(PowerUpKind.OnTrack, static kind => new PickupType(kind));

    public float spawnSpacing, spawnZ;

    PickupType CardBag => Array.Find(pickups, static pickup => pickup.Kind == PowerUpKind.CardBag)!;

    /// <summary>For a new run.</summary>
    public void Restart()
    {
        float perMetre = Game.Instance.distancePerMeter;
        (spawnSpacing, spawnZ) = (MetresApart * perMetre, MetresBeforeFirst * perMetre);
        foreach (var pickup in pickups) pickup.spawnZ = float.MinValue;
    }

    public bool CanSpawnPickup(float z) => spawnZ < z;
    public void SetNextSpawnPositionZ(float z) => spawnZ = z + spawnSpacing;

    /// <summary>Many places ask for a bag of cards; one of them has it now and then.</summary>
    public bool IsCardBagDue(float z)
    {
        var bag = CardBag;
        if (bag.spawnZ >= z) return false;
        bag.spawnZ = z + bag.spawnDistanceMin;
        return true;
    }

    public void PerformSelection(SpawnUpgrade place, List<SceneObject> objectsToVisit, PowerUpKind? only, bool hasCardBag)
    {
        float z = place.Transform.Position.Z;
        var winner = only != null ? Array.Find(pickups, pickup => pickup.Kind == only)
            : hasCardBag ? CardBag
            : CanSpawnPickup(z) ? Draw(z) : null;
        if (winner?.Kind == PowerUpKind.Jetpack) TrackController.Instance.LastFlypackSpawnZ = z;
        foreach (var pickup in pickups)
        {
            if (place[pickup.Kind] is not { } candidate) continue;
            if (pickup != winner) candidate.SetActive(false);
            else if (candidate.Get<TrackObject>() != null) objectsToVisit.Add(candidate);
        }
    }

    PickupType? Draw(float z)
    {
        var (track, skill) = (TrackController.Instance, Game.Instance.selectRunCharacterTriatSkill?.characterTraitSkill);
        int sum = 0;
        foreach (var pickup in pickups)
        {
            pickup.Weigh(pickup.spawnZ < z && pickup.Kind.MayLie(track), skill);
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
