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
                new CoinRing(), new BoxCollider { Center = new(0, height, middle), Size = new(Width, 2 * radius, 3), IsTrigger = true },
                new AudioSource { Clip = Resources.Load<AudioClip>("Sounds/coin_ring"), SpatialBlend = 0.5f },
            ],
        };
        for (int i = 0; i < coins; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / coins);
            ring.Holding(SingleCoin(new(radius * sin, height - 4 + radius * cos, middle)));
        }
        return Lay(lane, z, ring);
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
