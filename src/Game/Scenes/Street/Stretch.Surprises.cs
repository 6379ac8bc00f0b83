namespace LarderLane;

/// <summary>What moves, and what is worth a good jump.</summary>
partial class Stretch
{
    /// <summary>A ring of coins, as high as a jump over a barrier leads.</summary>
    public Stretch Ring(Lane lane, float z)
    {
        const int coins = 8;
        const float radius = 8, height = 25, middle = 5;
        var ring = new SceneObject("Ring")
        {
            Layer = Layers.KeepOnHelmet,
            Components =
            [
                new FlagObject(), new CoinRing(), new BoxCollider { Center = new(0, height, middle), Size = new(Width, 2 * radius, 3), IsTrigger = true },
                new AudioSource { Clip = Resources.Load<AudioClip>("Sounds/coin_ring"), Volume = 0.5f },
            ],
        };
        for (int i = 0; i < coins; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / coins);
            ring.Holding(SingleCoin(new(radius * sin, height - 4 + radius * cos, middle)));
        }
        return Lay(lane, z, ring);
    }

    /// <summary>A ribbon across all lanes. Whoever runs through it takes the bow along, and its halves fly aside.</summary>
    public Stretch Ribbon(float z)
    {
        const float post = 33, height = 8.5f, seconds = 0.9f, ahead = 70;
        var torn = new Clip("tear", seconds, WrapMode.Hold)
            .Turn("left", Easing.OutCubic, (0, default), (0.35f, new(0, -80, 8)), (seconds, new(0, -86, 78)))
            .Turn("right", Easing.OutCubic, (0, default), (0.35f, new(0, 80, -8)), (seconds, new(0, 86, -78)));
        var player = new ClipPlayer { Clips = [torn], PlaysDefault = false };
        var confetti = Particles.Confetti();
        confetti.PlaysOnAwake = false;
        SceneObject bow = Part("bow", new(0, height, 0));
        var touch = new BoxCollider { Size = new(3 * LaneWidth, 2 * height, 6), IsTrigger = true };
        foreach (var component in (ReadOnlySpan<Component>)[new TrackObject(), touch, new RopePickUp { pickupCollider = touch, meshRenderer = bow.Get<MeshRenderer>() }])
            bow.Add(component);
        return Add(new("Ribbon")
        {
            Layer = Layers.KeepOnHelmet, LocalPosition = new(0, 0, z),
            Components =
            [
                new TrackObject(), player, new BoxCollider { Center = new(0, 20, 0), Size = new(3 * LaneWidth, 40, 6), IsTrigger = true },
                new AnimationColliderPlay
                {
                    curAnimation = player, animationClips = [torn], particleSystems = [confetti],
                    clipInfo = new() { Clip = Resources.Load<AudioClip>("Sounds/coin_ring") },
                },
            ],
            Children =
            [
                Part("posts", default), Part("left", new(-post, height, 0)), Part("right", new(post, height, 0)), bow,
                new("Confetti") { LocalPosition = new(0, 0, ahead), LocalAngles = new(-80, 0, 0), Components = [confetti] },
            ],
        });

        static SceneObject Part(string part, Vector3 at) => new(part)
        {
            LocalPosition = at,
            Components = [new MeshRenderer { Model = StreetKit.Harbour.Model("finish_ribbon"), Part = part, CastsShadow = part == "posts" }],
        };
    }

    /// <summary>
    /// An animal that waits at the kerb, and is in one of the lanes when the runner gets there. The way has to be free on all of them.
    /// </summary>
    public Stretch Crossing(float z)
    {
        var sides = kit.Crossing.Ways.Select(way => Cross(way.Wait, way.Cross)).ToArray();
        foreach (var animal in sides) animal.LocalPosition = new(0, 0, z);
        return OneOf(sides);
    }

    SceneObject Cross(string wait, string cross)
    {
        var model = kit.Model(kit.Crossing.Model)!;
        var player = new ClipPlayer { Clips = model.Clips };
        var body = new SceneObject("Body") { Components = [player, new SkinnedRenderer { Model = model }] };
        model.BonesBelow(body);
        var box = new SceneObject("blocker_jump")
        {
            Tag = Tags.HitBarrier, Layer = Layers.Obstacle, Components = [new BoxCollider { Center = new(0, 5, 0), Size = new(Width, 10, 10) }],
        };
        body.FindDeep("root")!.Holding(box);
        var zone = new OnTriggerObject();
        return new(kit.Crossing.Model)
        {
            Components =
            [
                new FlagObject(), new TrackObject(),
                new TriggerOAnimation
                {
                    onTrigger = zone, anim = player, idleClip = wait, triggerClip = cross, interval = kit.Crossing.Seconds,
                    boxCollider = [box.Transform],
                },
            ],
            Children =
            [
                body,
                new("Zone") { Components = [zone, new BoxCollider { Center = new(0, 30, 0), Size = new(3 * LaneWidth, 60, 6), IsTrigger = true }] },
            ],
        };
    }
}
