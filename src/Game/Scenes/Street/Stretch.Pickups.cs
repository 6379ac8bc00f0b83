namespace LarderLane;

/// <summary>Coins that show the good way, and what else can be found on it.</summary>
partial class Stretch
{
    const float Spacing = 15, JustInside = 8;

    bool _hasPowerUp;

    public Stretch Coins(Lane lane, float z, int count = 6, float height = 0) => Lay(Line(At(lane, z, height), count * Spacing));

    /// <summary>On the roof of a tram.</summary>
    public Stretch RoofCoins(Lane lane, float z, int count = 4) => Coins(lane, z, count, Roof);

    /// <summary>Up a ramp.</summary>
    public Stretch RampCoins(Lane lane, float z) =>
        Lay(Line(At(lane, z + 2, 1), MathF.Sqrt(RampLength * RampLength + Roof * Roof), -MathF.Atan2(Roof, RampLength) * Maths.Degrees));

    /// <summary>From one lane into another.</summary>
    public Stretch CoinsAcross(Lane from, Lane to, float z, float height = 0)
    {
        float across = LaneWidth * ((int)to - (int)from), along = 2.2f * MathF.Abs(across);
        return Lay(Line(At(from, z, height), MathF.Sqrt(across * across + along * along) + 1, 0, MathF.Atan2(across, along) * Maths.Degrees));
    }

    /// <summary>Over something that has to be jumped over.</summary>
    public Stretch CoinArc(Lane lane, float z, float height = 0) => Lay(Arc(At(lane, z, height)));

    public Stretch Coin(Lane lane, float z, float height = 0) => Lay(SingleCoin(At(lane, z, height)));

    static SceneObject Line(Vector3 at, float way, float pitch = 0, float turn = 0) => new("coinLine")
    {
        LocalPosition = at, LocalAngles = new(pitch, turn, 0), Components = [new TrackObject(), new CoinLine { length = way, coinSpacing = Spacing }],
    };

    static SceneObject Arc(Vector3 at) => new("coinCurve")
    {
        LocalPosition = at + new Vector3(0, 0, 5),
        Components = [new FlagObject(), new TrackObject(), new CoinJumpCurve { curveOffset = 0.5f, beginRatio = 0.12f, endRatio = 0.95f }],
    };

    static SceneObject SingleCoin(Vector3 at) => new("coin place") { LocalPosition = at, Components = [new TrackObject(), new CoinPlaceholder()] };

    /// <summary>A place for whatever power-up the run hands out next.</summary>
    SceneObject PowerUp()
    {
        var kinds = PowerUpKind.OnTrack.Where(static kind => kind != PowerUpKind.CardBag)
            .ToDictionary(static kind => kind.Type, static kind => Place(kind, default));
        return new("Power-up") { Components = [new SpawnUpgrade { candidates = kinds }], Children = [.. kinds.Values] };
    }

    /// <summary>A place where a bag of cards may lie.</summary>
    public Stretch Cards(Lane lane, float z, float height = 0)
    {
        var bag = Place(PowerUpKind.CardBag, default);
        return Lay(new("Cards")
        {
            LocalPosition = At(lane, z, height), Children = [bag],
            Components = [new SpawnUpgrade { IsHaveCardBag = true, candidates = new() { [PropType.cardbag] = bag } }],
        });
    }

    /// <summary>A large chest: more than a run usually brings.</summary>
    public Stretch GreatChest(Lane lane, float z) => Lay(lane, z, RandomPickup.GreatChest());

    /// <summary>Twenty coins at once.</summary>
    public Stretch Present(Lane lane, float z) => Lay(lane, z, RandomPickup.Pickup("gift", new BonusCoinPickUp(), "Props"));

    /// <summary>
    /// Places that every normal piece has. The basket lies on free ground at the end, in some lane; a player who is sent for it finds it
    /// in the middle. A power-up lies where the first coins lead.
    /// </summary>
    public Stretch Finds()
    {
        _hasPowerUp = true;
        return Add(new("Basket")
        {
            LocalPosition = new(0, 0, length - JustInside - 2 * Spacing), Components = [new RandomOneBounds()],
            Children = [Basket(Some(1)), Basket(Lane.Middle), Basket(Some(2))],
        })
            .Lay(Place(PickUPEntityType.activityCollection, At(Some(2), length - JustInside)));

        static SceneObject Basket(Lane lane) => Place(PickUPEntityType.pickup_basket, At(lane, 0));
    }

    /// <summary>Before the first coins on the ground, and in their lane wherever that is laid.</summary>
    void LayPowerUp()
    {
        const float beforeCoins = 40;
        var coins = _lanes.Children.Where(static thing => thing.LocalPosition.Y == 0
            && (thing.Get<CoinLine>() ?? thing.Get<CoinJumpCurve>() ?? (Component?)thing.Get<CoinRing>()) != null)
            .MinBy(static line => line.LocalPosition.Z)?.LocalPosition ?? default;
        Lay(new("Power-up Place") { LocalPosition = coins with { Z = MathF.Max(JustInside, coins.Z - beforeCoins) }, Children = [PowerUp()] });
    }

    /// <summary>Coins on the free ground at the end, towards what can be found there. Experienced runners find a bar among them.</summary>
    public Stretch LastCoins()
    {
        _barAtEnd = (Some(1), length - 50);
        return Coins(Some(1), length - 5 * Spacing, 4);
    }

    Lane Some(int turn) => (Lane)((name.Length + turn) % 3);

    /// <summary>Strips in all lanes that make the runner faster for a stretch of the way; it should be free, and what follows too.</summary>
    public Stretch Sprint(float z, float way)
    {
        foreach (var lane in Enum.GetValues<Lane>()) Add(kit.Show(kit.SpeedStrip, At(lane, z), 0, false));
        return Add(new("Sprint")
        {
            LocalPosition = new(0, 0, z),
            Components =
            [
                // the target is what others compare with the present speed: it says that this zone is a fast one
                new SpeedChangeConfig
                {
                    changeType = SpeedChangeType.AddSpeed, addSpeed = 60, targetSpeed = 300, changeDuration = 0.35f, endDuration = 0.7f,
                    startCameraSpeed = 3, endCameraSpeed = 3
                },
                Switched(new BoxCollider { Center = new(0, 30, way / 2), Size = new(3 * LaneWidth, 60, way), IsTrigger = true }),
            ],
        });
    }

    public Stretch Pickup(PowerUpKind kind, Lane lane, float z) => Lay(Place(kind, At(lane, z)));

    static SceneObject Place(PowerUpKind kind, Vector3 at) => Place(kind.Type.ToString(), new() { Kind = kind }, at);
    static SceneObject Place(PickUPEntityType type, Vector3 at) => Place(type.ToString(), new() { curType = type }, at);
    static SceneObject Place(string name, GetPoolEntity what, Vector3 at) => new(name) { LocalPosition = at, Components = [new TrackObject(), what] };
}
