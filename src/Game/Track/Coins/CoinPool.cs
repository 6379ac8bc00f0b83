namespace LarderLane;

/// <summary>Hands out coins, turns them all, and takes back those that the runner has left behind.</summary>
public sealed partial class CoinPool : Component, ISole<CoinPool>
{
    const float LeftBehind = 200, BetweenBags = 150;

    public static CoinPool Instance => RunCast.Of<CoinPool>();

    readonly List<PickupRotate> activeRotatePickups = new(256);

    /// <summary>Bags may lie in place of some coins.</summary>
    public static bool CanChangeToCoinBag;
    public static float LastCointiBagZ;

    protected override void Awake()
    {
        Enabled = false;
    }

    /// <summary>One coin, or now and then a bag of them, for a place on the track; its user puts it there and activates it.</summary>
    public TrackObject GetCoin(string from, float z)
    {
        bool bag = CanChangeToCoinBag && z - LastCointiBagZ > BetweenBags && Rng.Range(0, 10) <= 2 && from is not ("CoinBag" or "InAirCoinsManager");
        if (bag) LastCointiBagZ = z;
        var found = GameLogic.EffectGet(bag ? GameNode.Pickup_CardBag : GameNode.Pickup_Coin, true)!;
        found.SetParent(Object, false);
        found.LocalScale = Vector3.One;
        found.LocalPosition = Vector3.Zero;
        return found.Get<TrackObject>()!;
    }

    /// <summary>A coin in its place, shown and turning.</summary>
    public TrackObject PlaceCoin(string from, SceneObject parent, Vector3 position)
    {
        var coin = GetCoin(from, position.Z);
        coin.Object.SetParent(parent, false);
        coin.Object.Position = position;
        coin.Activate();
        return coin;
    }

    public void AddActiveRotatePickups(PickupRotate rotate)
    {
        if (!activeRotatePickups.Contains(rotate)) activeRotatePickups.Add(rotate);
    }

    public void RemoveActiveRotatePickups(PickupRotate rotate)
    {
        if (activeRotatePickups.Remove(rotate)) GameLogic.EffectCache(rotate.Object);
    }

    protected override void Update()
    {
        float runnerZ = Character.Instance.z;
        bool comesBack = CurvedRunway.Instance.isActive;           // a loop leads him past them again
        for (int i = activeRotatePickups.Count - 1; i >= 0; i--)
        {
            var rotate = activeRotatePickups[i];
            if (!rotate.Object.IsActiveInHierarchy) activeRotatePickups.RemoveAt(i);
            else if (runnerZ > rotate.Z + LeftBehind && !comesBack && !rotate.FliesAlong)
            {
                rotate.rotateEnabled = false;
                activeRotatePickups.RemoveAt(i);
                if (rotate.IsPrefab) GameLogic.EffectCache(rotate.Object);
            }
            else if (!rotate.IsCoinbag) rotate.PhasedRotate(runnerZ);
        }
    }

    /// <summary>At both ends of a run everything comes back.</summary>
    public void OpencloseUpdate(bool open)
    {
        Enabled = open;
        GameLogic.Release?.Effect.CacheAll();
        activeRotatePickups.Clear();
    }
}
