namespace LarderLane;

/// <summary>What only the temple city has in store.</summary>
static class RelicWords
{
    const float AllLanes = 3 * Track.LaneWidth;
    const string Door = "stone_door";

    static SceneObject Part(Stretch stretch, string model, string part, Vector3 at = default) => new(part)
    {
        LocalPosition = at, Components = [new MeshRenderer { Model = stretch.Kit.Model(model), Part = part, CastsShadow = false }],
    };

    /// <summary>A pole of carved heads, too high for any jump.</summary>
    public static Stretch Totem(this Stretch stretch, Lane lane, float z) =>
        stretch.Lay(lane, z, stretch.Obstacle("lightSignal", 0, 36, 10, Tags.HitBarrier).Holding(stretch.Kit.Show("temple_totem", new(0, 0, 5))));

    /// <summary>An old king who would not move for anybody.</summary>
    public static Stretch Statue(this Stretch stretch, Lane lane, float z) => stretch.Tall("temple_figure_cat", lane, z, 23, size: 1.15f);

    /// <summary>It glows, and flies off when the runner kicks it.</summary>
    public static Stretch Toadstool(this Stretch stretch, Lane lane, float z) => stretch.Kicked("kick_mushroom", lane, z, "kicked_vase", 1.7f);

    public static Stretch Coconut(this Stretch stretch, Lane lane, float z) => stretch.Kicked("kick_coconut", lane, z, "kicked_vase", 2.2f);

    /// <summary>A stone bear that spits fire; its breath reaches twenty units ahead of it.</summary>
    public static Stretch FireBear(this Stretch stretch, Lane lane, float z)
    {
        const float breath = 18, depth = 36, height = 23, heardFrom = 70;
        var flame = Part(stretch, "temple_fire", "flame", new(0, 10.4f, 20.6f));
        flame.Add(stretch.Scripted(new Flicker()));
        var bear = stretch.Obstacle("fire", 0, height, breath, Tags.HitByFire).Holding(Part(stretch, "temple_fire", "beast"), flame);
        new SceneObject("bear")
        {
            Tag = Tags.HitBarrier, Layer = Layers.Obstacle,
            Components = [stretch.Switched(new BoxCollider
            {
                Center = new(0, height / 2, (breath + depth) / 2), Size = new(Stretch.Width, height, depth - breath),
            })],
        }.SetParent(bear, false);
        new SceneObject("Roar")
        {
            Layer = Layers.KeepOnHelmet,
            Components =
            [
                new TrackObject(), new BoxCollider { Center = new(0, height, -heardFrom), Size = new(2 * AllLanes, 4 * height, 6), IsTrigger = true },
                new AnimationColliderPlay { clipInfo = new() { Clip = Resources.Load<AudioClip>("Sounds/fire_burst") } },
            ],
        }.SetParent(bear, false);
        return stretch.Lay(lane, z, bear);
    }

    /// <summary>A door of stone that comes down when the runner is near: there is just room to roll under it, on all lanes.</summary>
    public static Stretch StoneDoor(this Stretch stretch, float z)
    {
        const float open = 60, ajar = 8.5f, secondsAhead = 1.5f, secondsToFall = 1.1f, inside = 11, chain = 24, chainTop = 72, secondsOfDust = 0.1f;
        var box = new SceneObject("blocker_roll")
        {
            Tag = Tags.HitBarrier, Layer = Layers.Obstacle,
            Components = [new BoxCollider { Center = new(0, 22, inside), Size = new(AllLanes, 28, 10) }],
        };
        var door = Part(stretch, Door, "door", new(0, 0, inside));
        door.Add(stretch.Scripted(new SeeThrough()));
        var panel = new SceneObject("Panel")
        {
            LocalPosition = new(0, open, 0), Children = [door, Part(stretch, Door, "chain_left", new(-chain, chainTop, inside)),
                Part(stretch, Door, "chain_right", new(chain, chainTop, inside))],
        };
        var falls = new Clip("close", secondsToFall, WrapMode.Hold).Move("Panel", Easing.InCubic, (0, new(0, open, 0)), (secondsToFall, new(0, ajar, 0)));
        var clips = new ClipPlayer
        {
            Clips =
            [
                new Clip("open", 0.1f, WrapMode.Hold).Move("Panel", Easing.Linear, (0, new(0, open, 0)), (0.1f, new(0, open, 0))),
                falls,
            ],
        };
        var zone = new OnTriggerObject();
        var dust = Particles.Dust();
        (dust.Loops, dust.Emission, dust.Burst, dust.PlaysOnAwake, dust.Speed) = (false, 0, 30, false, (4, 12));
        (dust.From, dust.FromSize, dust.Size, dust.Lifetime) = (EmitFrom.Box, new(AllLanes, 2, 8), (3, 6), (0.3f, 0.55f));     // it hides nothing behind the door
        return stretch.AddTall(Part(stretch, Door, "frame", new(0, 0, z)))
            .Add(new("Stone Door")
            {
                LocalPosition = new(0, 0, z),
                Components =
                [
                    new FlagObject(), new TrackObject(), clips,
                    new TriggerOAnimation
                    {
                        onTrigger = zone, anim = clips, idleClip = "open", triggerClip = "close", interval = secondsAhead,
                        boxCollider = [box.Transform], triggerParticle = dust, particleFrame = (secondsToFall - secondsOfDust) * falls.FrameRate,
                        triggerAudio = new() { Clip = Resources.Load<AudioClip>("Sounds/stone_door") },
                    },
                ],
                Children =
                [
                    panel, box, new("Dust") { LocalPosition = new(0, ajar, inside), Components = [dust] },
                    new("Zone") { Components = [zone, new BoxCollider { Center = new(0, 30, 0), Size = new(AllLanes, 60, 6), IsTrigger = true }] },
                ],
            });
    }
}
