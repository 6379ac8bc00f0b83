namespace LarderLane;

/// <summary>What only the frontier town and its mine have in store.</summary>
static class WestWords
{
    const float LaneWidth = Track.LaneWidth, Reach = 44, ReachOfFlight = 130;

    static readonly Lane[] lanes = Enum.GetValues<Lane>();

    /// <summary>He can be jumped over, just so.</summary>
    public static Stretch Bull(this Stretch stretch, Lane lane, float z) => stretch.Animal("bull", lane, z, 13, call: "bull_snort");

    /// <summary>A mole whose cart has run away with him.</summary>
    public static Stretch Mole(this Stretch stretch, Lane lane, float z) => stretch.Animal("mine_mole", lane, z, 12, 0.6f);

    /// <summary>Nobody jumps over a cactus twice.</summary>
    public static Stretch Cactus(this Stretch stretch, Lane lane, float z) =>
        stretch.Tall("West/west_cactus", lane, z, 33, more: static cactus => cactus.LocalAngles = new(0, 90, 0));

    /// <summary>Higher than the runner; they grow in the hall below the temples, too.</summary>
    public static Stretch Crystal(this Stretch stretch, Lane lane, float z) => stretch.Tall("West/mine_gems_pink", lane, z, 21, size: 1.6f);

    /// <summary>Somebody has left it on the rails; it flies off when the runner kicks it.</summary>
    public static Stretch Bucket(this Stretch stretch, Lane lane, float z) => stretch.Kicked("Relic/kick_bucket", lane, z, "kicked_can", 1.5f);

    /// <summary>
    /// The black cat waits on the right rails, lights the powder in a niche beside them, and makes off in its lane, which has to be free.
    /// </summary>
    public static Stretch Ambush(this Stretch stretch, float z)
    {
        const float niche = 43, further = 34;
        var (cat, kegs) = (Creature("West/mine_cat"), Creature("West/mine_boom"));
        cat.LocalPosition = new(LaneWidth, 0, 0);
        kegs.LocalPosition = new(niche, 0, further);
        var (catPlayer, kegsPlayer) = (cat.Get<ClipPlayer>()!, kegs.Get<ClipPlayer>()!);
        catPlayer.DefaultClip = ClipsOf("mine_cat", "wait")[0];
        var smoke = new ParticleSystem
        {
            PlaysOnAwake = false, Emission = 7, From = EmitFrom.Cone, ConeAngle = 12, Speed = (7, 11), Lifetime = (1.4f, 2.2f),
            Size = (3, 5), Growth = (1, 1.8f), StartColor = "8A70BE", OtherColor = "4B3C80",
        };
        var wreck = stretch.Kit.Show("West/mine_wreck", kegs.LocalPosition);
        (wreck.Active, wreck.Tag) = (false, TrackController.KeepHide);
        wreck.Holding(new SceneObject("Smoke") { LocalAngles = new(-90, 0, 0), Components = [smoke] });
        SceneObject sparks = Burst(new()
        {
            Burst = 34, From = EmitFrom.Cone, ConeAngle = 60, Speed = (40, 95), Lifetime = (0.35f, 0.8f), Size = (0.8f, 1.6f), Stretch = 5, Glow = 1,
            Gravity = new(0, -90, 0), StartColor = "FFF3B0", OtherColor = "FF9A2E", Shape = ParticleShape.Streak,
        }), dust = Burst(new()
        {
            Burst = 12, From = EmitFrom.Ball, FromSize = new(5), Speed = (16, 30), Size = (6, 10), Drag = 0.9f,
            StartColor = "C7B2E8", OtherColor = "9C80CF",
        });
        var cutIn = MakeCutIn();
        return stretch.Add(new("Ambush")
        {
            LocalPosition = new(0, 0, z),
            Components =
            [
                new TrackObject(), new BoxCollider { Center = new(0, 40, 0), Size = new(3 * LaneWidth, 80, 20), IsTrigger = true },
                new MineBlackCatController
                {
                    cameraBC = cutIn.Get<Camera>(), hide = true, interval = 1.9f, IsBalckCat = true, blackCatTrans = cat.Transform,
                    boomCopy = wreck, boomCopyEffect = smoke,
                    charAni = new() { curAnimation = catPlayer, clips = ClipsOf("mine_cat", "greet", "dash") },
                    boomAni = new() { curAnimation = kegsPlayer, clips = ClipsOf("mine_boom", "fuse", "boom") },
                    particleSystems = [sparks.Get<ParticleSystem>()!, dust.Get<ParticleSystem>()!],
                    clipInfo = new() { Clip = Resources.Load<AudioClip>("Sounds/mine_ambush") },
                },
            ],
            Children = [cat, kegs, wreck, sparks, dust, cutIn],
        });

        static List<Clip> ClipsOf(string model, params string[] names) =>
            [.. names.Select(name => Resources.Load<Model>("Models/West/" + model)!.Clip(name)!)];

        static SceneObject Burst(ParticleSystem particles)
        {
            const float secondsOfFuse = 1.2f;
            (particles.Loops, particles.PlaysOnAwake, particles.Emission, particles.Delay) = (false, false, 0, secondsOfFuse);
            return new("Burst") { LocalPosition = new(niche, 6, further), LocalAngles = new(-90, 0, 0), Components = [particles] };
        }
    }

    /// <summary>A picture in the picture, with a white edge: the cat from near. It covers only road that the runner has left behind.</summary>
    static SceneObject MakeCutIn()
    {
        const float left = 0.04f, bottom = 0.03f, width = 0.7f, height = 0.18f, edge = 0.012f;
        return new("Cut-in")
        {
            Active = false, Tag = TrackController.KeepHide,
            LocalPosition = new(6, 15, -30), LocalAngles = new(8, 36, 0),
            Components = [new Camera { Order = 5, FieldOfView = 34, Far = 300, Viewport = new(left, bottom, width, height) }],
            Children =
            [
                new("Edge")
                {
                    Components =
                    [
                        new Camera
                        {
                            Order = 4, ClearMode = ClearMode.Color, BackgroundColor = Color.White, LayerMask = 0,
                            Viewport = new(left - edge, bottom - edge * 9 / 16, width + 2 * edge, height + 2 * edge * 9 / 16),
                        },
                    ],
                },
            ],
        };
    }

    static SceneObject Creature(string path)
    {
        var model = Resources.Load<Model>("Models/" + path);
        return new(path) { Components = [new ClipPlayer { Clips = model?.Clips ?? [] }, new SkinnedRenderer { Model = model }] };
    }

    /// <summary>
    /// Fences lead to the middle track, and for so long rock stands beside it: nobody changes lanes there. What comes lies in the middle.
    /// </summary>
    public static Stretch OneWay(this Stretch stretch, float z, float way)
    {
        const float mouth = 46, wide = 33, narrow = 13, thick = 4, high = 24;
        float end = z + mouth + way;
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
        {
            stretch.Add(new("Fence")
            {
                Tag = side < 0 ? Tags.HitLeftBoundSide : Tags.HitRightBoundSide, Layer = Layers.Obstacle,
                LocalPosition = new(side * wide, 0, z), LocalAngles = new(0, -side * MathF.Atan2(wide - narrow, mouth) * Maths.Degrees, 0),
                Components = [stretch.Switched(new BoxCollider
                {
                    Center = new(side * thick / 2, high / 2, mouth / 2), Size = new(thick, high, MathF.Sqrt(mouth * mouth + (wide - narrow) * (wide - narrow)))
                })],
            }).Add(new("Rock")
            {
                Tag = Tags.HitBarrier, Layer = Layers.HitBounceOnly, LocalPosition = new(side * (narrow + wide) / 2, high / 2, (z + mouth + end) / 2),
                Components = [stretch.Switched(new BoxCollider { Size = new(wide - narrow, high, way) })],
            });
        }
        return stretch.Rule(Tags.OneWay, z + mouth, end, 0, 2 * high)
            .Through(TunnelType.StartTunnel, z, mouth + way).Through(TunnelType.EndTunnel, end);
    }

    // ---- carts

    /// <summary>A cart waits on each lane.</summary>
    public static Stretch Carts(this Stretch stretch, float z, bool playSound = true)
    {
        foreach (var lane in lanes)
        {
            var cart = new MeshRenderer { Model = stretch.Kit.Model("West/cart_ride") };
            var zone = new BoxCollider { Center = new(0, ReachOfFlight / 2, 9), Size = new(Stretch.Width, ReachOfFlight, 18), IsTrigger = true };
            stretch.Add(new("Cart")
            {
                LocalPosition = Stretch.At(lane, z),
                Components =
                [
                    new TrackObject(), cart, zone,
                    new MineCarPickUP { IsEnter = true, playSound = playSound, meshRenderer = cart, pickupCollider = zone },
                ],
            });
        }
        return stretch;
    }

    /// <summary>Here the ride ends, on all lanes.</summary>
    public static Stretch EndOfRide(this Stretch stretch, float z)
    {
        var zone = new BoxCollider { Center = new(0, ReachOfFlight / 2, 0), Size = new(3 * LaneWidth, ReachOfFlight, 18), IsTrigger = true };
        return stretch.Add(new("End of Ride")
        {
            LocalPosition = new(0, 0, z), Components = [new TrackObject(), zone, new MineCarPickUP { pickupCollider = zone }]
        });
    }

    /// <summary>A pad on each lane throws the runner out of his cart and into the next, which waits where the rails go on.</summary>
    public static Stretch CartJump(this Stretch stretch, float z, float way, Lane coins)
    {
        const float height = 46, speed = 190, cartBehind = 2, padLength = 28;
        foreach (var lane in lanes)
        {
            SceneObject end = new("Landing") { LocalPosition = new(0, 0, way) }, cart = stretch.Kit.Show("West/cart_empty", new(0, 0, -cartBehind));
            var zone = new BoxCollider { Center = new(0, Reach / 2, padLength / 2), Size = new(Stretch.Width, Reach, padLength), IsTrigger = true };
            stretch.Add(new("Cart Pad")
            {
                LocalPosition = Stretch.At(lane, z),
                Components =
                [
                    new TrackObject(), zone,
                    new MineBoundJumpPickUp
                    {
                        jumpHeight = height, jumpDistance = way, totalDistance = way, curJumpSpeed = speed, EndTrans = end.Transform,
                        pickupCollider = zone, MineCarMesh = cart.Get<MeshRenderer>(),
                    },
                ],
                Children = [end, cart, stretch.Kit.Show("West/pad_cart", default)],
            });
        }
        for (float t = 0.12f; t < 0.95f; t += 15 / way) stretch.Coin(coins, z + t * way, ObliqueMotion.CalcHeight(t) * height);
        return stretch.Carts(z + way, false);
    }
}
