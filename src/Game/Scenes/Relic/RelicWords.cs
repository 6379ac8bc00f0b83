namespace LarderLane;

/// <summary>What only the temple city has in store.</summary>
static class RelicWords
{
    const float AllLanes = 3 * Track.LaneWidth;

    /// <summary>A pole of carved heads, too high for any jump.</summary>
    public static Stretch Totem(this Stretch stretch, Lane lane, float z) =>
        stretch.Lay(lane, z, stretch.Obstacle("lightSignal", 0, 36, 10, Tags.HitBarrier).Holding(stretch.Kit.Show("temple_totem", new(0, 0, 5))));

    /// <summary>A stone bear that spits fire; its breath reaches twenty units ahead of it.</summary>
    public static Stretch FireBear(this Stretch stretch, Lane lane, float z)
    {
        const float breath = 18, depth = 36, height = 23;
        SceneObject Part(string name, Vector3 at) => new(name)
        {
            LocalPosition = at, Components = [new MeshRenderer { Model = stretch.Kit.Model("temple_fire"), Part = name }],
        };
        var flame = Part("flame", new(0, 10.4f, 20.6f));
        flame.Add(stretch.Scripted(new Flicker()));
        var bear = stretch.Obstacle("fire", 0, height, breath, Tags.HitByFire).Holding(Part("beast", default), flame);
        new SceneObject("bear")
        {
            Tag = Tags.HitBarrier, Layer = Layers.Obstacle,
            Components = [stretch.Switched(new BoxCollider { Center = new(0, height / 2, (breath + depth) / 2), Size = new(Stretch.Width, height, depth - breath) })],
        }.SetParent(bear, false);
        return stretch.Lay(lane, z, bear);
    }

    /// <summary>A door of stone that comes down when the runner is near: there is just room to roll under it, on all lanes.</summary>
    public static Stretch StoneDoor(this Stretch stretch, float z)
    {
        const float open = 60, ajar = 8.5f, secondsAhead = 1.5f, secondsToFall = 1.1f, inside = 11, chain = 24, chainTop = 72;
        SceneObject Part(string name, float x, float y) => new(name)
        {
            LocalPosition = new(x, y, inside), Components = [new MeshRenderer { Model = stretch.Kit.Model("stone_door"), Part = name, CastsShadow = false }],
        };
        var box = new SceneObject("blocker_roll")
        {
            Tag = Tags.HitBarrier, Layer = Layers.Obstacle,
            Components = [new BoxCollider { Center = new(0, 22, inside), Size = new(AllLanes, 28, 10) }],
        };
        var door = Part("door", 0, 0);
        door.Add(stretch.Scripted(new SeeThrough()));
        var panel = new SceneObject("Panel")
        {
            LocalPosition = new(0, open, 0), Children = [door, Part("chain_left", -chain, chainTop), Part("chain_right", chain, chainTop)],
        };
        var clips = new ClipPlayer
        {
            Clips =
            [
                new Clip("open", 0.1f, WrapMode.Hold).Move("Panel", Easing.Linear, (0, new(0, open, 0)), (0.1f, new(0, open, 0))),
                new Clip("close", secondsToFall, WrapMode.Hold).Move("Panel", Easing.InCubic, (0, new(0, open, 0)), (secondsToFall, new(0, ajar, 0))),
            ],
        };
        var zone = new OnTriggerObject();
        return stretch.AddTall(new("Frame") { LocalPosition = new(0, 0, z), Components = [new MeshRenderer { Model = stretch.Kit.Model("stone_door"), Part = "frame", CastsShadow = false }] })
            .Add(new("Stone Door")
            {
                LocalPosition = new(0, 0, z),
                Components =
                [
                    new FlagObject(), new TrackObject(), clips,
                    new TriggerOAnimation
                    {
                        onTrigger = zone, anim = clips, idleClip = "open", triggerClip = "close", interval = secondsAhead, boxCollider = [box.Transform],
                        triggerAudio = new() { Clip = Resources.Load<AudioClip>("Sounds/stone_door") },
                    },
                ],
                Children =
                [
                    panel, box,
                    new("Zone") { Components = [zone, new BoxCollider { Center = new(0, 30, 0), Size = new(AllLanes, 60, 6), IsTrigger = true }] },
                ],
            });
    }
}
