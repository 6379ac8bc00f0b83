namespace LarderLane;

/// <summary>
/// What throws the runner ahead, or into the air. It works at any speed; where he comes down, all lanes should be free for a while.
/// </summary>
partial class Stretch
{
    const float PadDepth = 16;

    /// <summary>How far a dash leads at full speed.</summary>
    public const float DashWay = 580;

    /// <summary>Nobody flies on here; the road below is as free as after a landing.</summary>
    public Stretch EndsFlights(float z)
    {
        const float lowest = 60, highest = 140, deep = 20;
        return Add(new("JetpakFall")
        {
            LocalPosition = new(0, 0, z),
            Components = [Switched(new BoxCollider { Center = new(0, (lowest + highest) / 2, 0), Size = new(GroundWidth, highest - lowest, deep), IsTrigger = true })],
        });
    }

    /// <summary>A pogo stick: 800 units of the way, high above everything, through rows of coins. Often a power-up waits where it ends.</summary>
    public Stretch Spring(Lane lane, float z, bool hasReward = true) =>
        Carries(z).Lay(lane, z, RandomPickup.Pickup("pogo_stick", new SpringJumpPickup { willShowPickup = hasReward }, "Props", 1.25f));

    /// <summary>A trampoline throws as far as it says, along an arc of coins.</summary>
    public Stretch Pad(Lane lane, float z, float way = 400, float height = 70)
    {
        var touch = new BoxCollider { Center = new(0, 4, PadDepth / 2), Size = new(14, 8, PadDepth / 2), IsTrigger = true };
        var thrown = new Clip("throw", 0.7f)
            .Move("plate", (0, new(0, 5, 8)), (0.05f, new(0, 2.4f, 8)), (0.14f, new(0, 8, 8)), (0.3f, new(0, 4.2f, 8)), (0.45f, new(0, 5.4f, 8)), (0.7f, new(0, 5, 8)))
            .Scale("spring", (0, new Vector3(1)), (0.05f, new(1, 0.3f, 1)), (0.14f, new(1, 1.9f, 1)), (0.3f, new(1, 0.75f, 1)), (0.45f, new(1, 1.1f, 1)), (0.7f, new(1)))
            .AddEvent(0.08f, nameof(AnimationEventDriver.PlayParticleSystem));
        var stars = Particles.Stars();
        stars.PlaysOnAwake = false;
        return Carries(z).Lay(lane, z, new("Pad")
        {
            Components =
            [
                new TrackObject(), touch, new ClipPlayer { DefaultClip = thrown, PlaysDefault = false },
                new SkinnedRenderer { Model = StreetKit.West.Model("pad_runner"), KeepsColor = false },
                new BoundJumpPickup { pickupCollider = touch, jumpHeight = height, jumpDistance = way, totalDistance = way, keepsSpeed = true },
                new CoinLine { IsBoundJumpline = true, coinSpacing = Spacing, length = 0 }, new AnimationEventDriver { ps = stars },
            ],
            Children = [new("Stars") { LocalPosition = new(0, 8, PadDepth / 2), Components = [stars] }],
        });
    }

    /// <summary>
    /// Strips with running arrows: who steps on them dashes along the ground and cannot stop. <see cref="DashWay"/> behind them has to be free.
    /// </summary>
    public Stretch Dash(float z)
    {
        const float way = 60, arrows = 12, low = 6;
        Carries(z).Add(new("Dash Strips")
        {
            LocalPosition = new(0, 0, z), Components = [new TrackObject(), new AnimationsActivator()],
            Children = [.. Enum.GetValues<Lane>().Select(static lane => new SceneObject("Dash Strip")
            {
                LocalPosition = At(lane, 0),
                Components =
                [
                    new SkinnedRenderer { Model = StreetKit.Forest.Model("boost_strip"), CastsShadow = false },
                    new ClipPlayer { DefaultClip = new Clip("run", 0.3f, WrapMode.Loop).Move("arrows", Easing.Linear, (0, default), (0.3f, new(0, 0, arrows))) },
                ],
            })],
        });
        return Add(new("Dash")
        {
            Tag = Tags.Speedup, LocalPosition = new(0, 0, z),
            Components = [Switched(new BoxCollider { Center = new(0, low / 2, way / 2), Size = new(3 * LaneWidth, low, way), IsTrigger = true })],
        });
    }
}
