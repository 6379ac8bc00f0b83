namespace LarderLane;

/// <summary>What only the canal city and its lagoon have in store.</summary>
static class CanalWords
{
    const float Bank = 60, HoleLength = 26, Surface = 3;

    /// <summary>The uppermost step to the lagoon lies a little above the quay, or the two would flicker.</summary>
    public const float AboveGround = 0.1f;

    /// <summary>It hisses, and can be jumped over.</summary>
    public static Stretch Goose(this Stretch stretch, Lane lane, float z) => stretch.Animal("Canal/canal_goose", lane, z, 12, 0.4f);

    /// <summary>A carnival figure, too tall to be jumped over.</summary>
    public static Stretch Mask(this Stretch stretch, Lane lane, float z) => stretch.Tall("Canal/mask_post", lane, z, 26);

    /// <summary>A buoy that rocks in the waves and rings its bell, too tall to be jumped over.</summary>
    public static Stretch Buoy(this Stretch stretch, Lane lane, float z)
    {
        const float swing = 2.8f, lean = 6;
        const int ring = 21;
        float note = lane switch { Lane.Left => 0.75f, Lane.Middle => 1, _ => 4 / 3f };         // those that ring together make a chord
        var rocks = new Clip("rock", swing, WrapMode.Loop)
            .Turn("Canal/bell_buoy", (0, new(0, 0, -lean)), (swing / 2, new(0, 0, lean)), (swing, new(0, 0, -lean)));
        return stretch.Tall("Canal/bell_buoy", lane, z, 24, more: buoy =>
        {
            var player = new ClipPlayer { DefaultClip = rocks, PlaysDefault = false };
            buoy.Name = $"Buoy {stretch.Name} {lane} {z}";                        // sounds are hung into clips once for each name
            buoy.With(new TrackObject(), player, new AnimationActivator(), new AnimationSoundPlayer
            {
                targetAnimation = player,
                AudioClips =
                [
                    new()
                    {
                        clip = rocks.Name, KeyFrame = ring, audio = "tram_bell", audioKeyFrameType = AudioKeyFrameType.Recycles, pitch = note, point = buoy.Transform
                    },
                ],
            });
        });
    }

    /// <summary>Comes along the lane, snaps, and can be jumped over.</summary>
    public static Stretch Crocodile(this Stretch stretch, Lane lane, float z)
    {
        const float speed = 0.3f, half = 22;
        var (player, figure) = stretch.Creature("Canal/crocodile", new(0, 0, half), 180);
        figure.Get<SkinnedRenderer>()!.Model!.BonesBelow(figure);
        var neck = figure.FindDeep("neck")?.Transform;
        return stretch.Lay(lane, z, stretch.Obstacle("crocodile", 0, 11, 2 * half / (1 + speed), Tags.HitMovingSmallCar, false)
            .Holding(new SceneObject("Body") { Children = [figure] })
            .With(new TrackObject(), new MovingOCrocodile
            {
                speed = speed, anim = player, runClip = "run", attackClip = "attack", trigger = 90, neck = neck,
                animationActivator = Stretch.StandStill(figure),
                audioClip = Resources.Load<AudioClip>("Sounds/crocodile_snap"),
            }));
    }

    /// <summary>Dozes further up the lane, wakes when the runner comes, and meets him at z; it can be jumped over.</summary>
    public static Stretch SleepingCrocodile(this Stretch stretch, Lane lane, float z)
    {
        const float bed = 80, half = 22, secondsAhead = 1.4f;
        var (player, figure) = stretch.Creature("Canal/crocodile", new(0, 0, half), 180);
        var zone = new OnTriggerObject();
        return stretch.Lay(lane, z, stretch.Obstacle("crocodile", 0, 11, 1.4f * half, Tags.HitMovingSmallCar, false)
            .Holding(new SceneObject("Body") { LocalPosition = new(0, 0, bed), Children = [figure] }, new SceneObject("Zone")
            {
                Components = [zone, new BoxCollider { Center = new(0, 30, 0), Size = new(6 * Track.LaneWidth, 60, 6), IsTrigger = true }],
            })
            .With(new TrackObject(), new TriggerOMoveOCrocodile
            {
                onTrigger = zone, anim = player, idleClip = "doze", triggerClip = "run", interval = secondsAhead,
            }));
    }

    /// <summary>
    /// A great fish leaps out ahead and dives. Its wave runs down the lane and breaks at z, where the runner meets it and stumbles, unless
    /// he jumps.
    /// </summary>
    public static Stretch Wave(this Stretch stretch, Lane lane, float z)
    {
        const float way = 110, secondsAhead = 2.6f, high = 7, depth = 10, size = 2;
        var (player, fish) = stretch.Creature("Canal/fish", new(0, -2, 0));
        fish.LocalScale = new(size);
        ParticleSystem spray = Shark.Foam(120, (0.3f, 0.6f), (0.8f, 2), (6, 16)), breaks = Shark.Splash();
        spray.FromSize = new(Stretch.Width - 4, 1, 2);
        var zone = new OnTriggerObject();
        var wave = stretch.Obstacle("blocker_standard", 0, high, depth, Tags.HitBarrier);
        var box = wave.Get<BoxCollider>()!;
        box.Center -= new Vector3(0, 0, way);                       // the obstacle is the fish and all that comes of it
        var running = new SceneObject("Running Wave")
        {
            Tag = TrackController.KeepHide,
            Children =
            [
                new("Spray")
                {
                    Components = [spray],
                    Children = [stretch.Kit.Show("Canal/splash", default, 0, false, 0.8f), stretch.Kit.Show("Canal/wake", default, 180, false, 1.2f)],
                },
            ],
        };
        wave.Holding(fish, running, new SceneObject("Breaking Wave") { Components = [breaks] }, new SceneObject("Zone")
        {
            Components = [zone, new BoxCollider { Center = new(0, 30, 0), Size = new(6 * Track.LaneWidth, 60, 6), IsTrigger = true }],
        });
        return stretch.Lay(lane, z + way, wave.With(new TrackObject(), new TriggerFishMoveingAnimation
        {
            onTrigger = zone, anim = player, idleClip = "swim", triggerClip = [player.GetClip("jump")!], interval = secondsAhead,
            triggerAudio = new() { Clip = Resources.Load<AudioClip>("Sounds/water_splash") },
            movingCollider = box, movingTransform = running.Transform, movingStartParticle = spray, movingEndParticle = breaks,
        }));
    }

    /// <summary>A shoal that leaps along beside the street and is level with the runner at z.</summary>
    public static Stretch Shoal(this Stretch stretch, Vector3 at)
    {
        const int leaps = 4, fish = 2;
        const float leap = 0.8f, seconds = leap * leaps, high = 27, deep = -8, steep = 60, apart = 15, aniSpeed = 1.4f, startsAhead = 70;
        var clip = new Clip("leaps", seconds, WrapMode.Loop);
        var splashes = new List<ParticleSystem>();
        var body = new SceneObject("Body");
        for (int i = 0; i < fish; i++)
        {
            string name = "fish " + i;
            var (up, turn) = (new (float, Vector3)[2 * leaps + 1], new (float, Vector3)[2 * leaps + 1]);
            for (int half = 0; half <= 2 * leaps; half++)
            {
                bool isUp = half % 2 != i % 2;
                up[half] = (half * leap / 2, new(i % 2 * -6, isUp ? high - 3 * i : deep, apart * i));
                turn[half] = (half * leap / 2, new(isUp ? 0 : steep, 180, 0));
            }
            clip.Move(name, up).Turn(name, Easing.Linear, turn);
            var splash = Particles.Splash();
            (splash.Loops, splash.Emission, splash.Burst, splash.PlaysOnAwake) = (true, 90, 0, false);
            splashes.Add(splash);
            body.Holding(new SceneObject(name)
            {
                LocalScale = new(2), Components = [new SkinnedRenderer { Model = stretch.Kit.Model("Canal/fish") }]
            }, new SceneObject("Splash") { LocalPosition = new(i % 2 * -6, 0, apart * i), LocalAngles = new(-90, 0, 0), Components = [splash] });
        }
        var player = new ClipPlayer { Clips = [clip], PlaysDefault = false };
        body.With(player, new KeyframeParticleSystems
        {
            targetAnimation = player, targetParticleSystems = splashes,
            keyframes = [.. Enumerable.Range(0, 4 * leaps).Select(quarter => new KeyFrameBase           // where they break the surface
            {
                clip = clip.Name, KeyFrame = (int)((quarter + 0.4f) * leap / 4 * clip.FrameRate), state = quarter % 2 == 0
            })],
        });
        return stretch.Add(new("Shoal")
        {
            LocalPosition = at, Children = [body],
            Components =
            [
                new TrackObject(), new RenderersActivator(),
                new MovingFish { Ani = player, animationClip = clip, child = body.Transform, aniSpeed = aniSpeed, speedFish = startsAhead / (aniSpeed * seconds) },
            ],
        });
    }

    /// <summary>A flower pot that flies off when the runner kicks it.</summary>
    public static Stretch Pot(this Stretch stretch, Lane lane, float z) => stretch.Kicked("Canal/oleander", lane, z, "kicked_vase", 0.8f);

    /// <summary>A barrel that flies off when the runner kicks it.</summary>
    public static Stretch Barrel(this Stretch stretch, Lane lane, float z) => stretch.Kicked("World/barrel", lane, z, "kicked_can", 1);

    internal static Stretch Kicked(this Stretch stretch, string model, Lane lane, float z, string sound, float size)
    {
        var thing = stretch.Kit.Show(model, default, 90, true, size);
        thing.Add(new TrackObject());
        thing.Add(new BoxCollider { Center = new Vector3(0, 8, 0) / size, Size = new Vector3(12, 16, 14) / size, IsTrigger = true });
        thing.Add(new KickedInFly { kickedClip = sound });
        return stretch.Lay(lane, z, new("Kicked") { Components = [new FlagObject()], Children = [thing] });
    }

    // ---- the tow

    /// <summary>
    /// The end of the quay, under an arch of water. Here the shark comes for the runner, who takes his last steps on land before he leaps.
    /// </summary>
    public static Stretch TowBegins(this Stretch stretch, float z) =>
        stretch.AddTall(stretch.Kit.Show("Canal/splash_gate", new(0, AboveGround, z))).Add(TowMark(z - 25, new() { IsEnter = true }));

    /// <summary>From here the shark throws the runner ashore.</summary>
    public static Stretch TowEnds(this Stretch stretch, float z, float ashore)
    {
        var end = new SceneObject("Ashore") { LocalPosition = new(0, 0, ashore) };
        return stretch.Add(end).Add(TowMark(z, new() { EndTrans = end.Transform }));
    }

    static SceneObject TowMark(float z, SharkPickUp tow) => new("Tow")
    {
        LocalPosition = new(0, 0, z),
        Components = [new TrackObject(), new BoxCollider { Center = new(0, 60, 0), Size = new(3 * Track.LaneWidth, 130, 18), IsTrigger = true }, tow],
    };

    /// <summary>
    /// A puffer fish in the middle lane. It knocks the runner into the lane beside it, so both are free for a while.
    /// </summary>
    public static Stretch Puffer(this Stretch stretch, Lane to, float z)
    {
        const float way = 60, depth = 12;
        var (player, fish) = stretch.Creature("Canal/puffer", default);
        var burst = Particles.Splash();
        burst.PlaysOnAwake = false;
        var beside = new SceneObject("Beside") { LocalPosition = new(Track.LaneWidth * ((int)to - 1), 0, way) };
        return stretch.Lay(Lane.Middle, z, new SceneObject("Puffer")
        {
            Components =
            [
                new FlagObject(), new TrackObject(),
                new BoxCollider { Center = new(0, 5, 0), Size = new(Stretch.Width, 10, depth), IsTrigger = true },
                new PufferFishPick
                {
                    hitToTransforms = beside.Transform, hitDirection = to == Lane.Left ? HitDirection.Left : HitDirection.Right, curAni = player,
                    idleClip = player.GetClip("float"), clip = player.GetClip("puff"), aniParticel = burst, particleFremate = 6,
                },
            ],
            Children = [fish, beside, new("Burst") { LocalAngles = new(-90, 0, 0), Components = [burst] }],
        });
    }

    /// <summary>Fish that leap over a lane's edge when the shark comes by.</summary>
    public static Stretch Fish(this Stretch stretch, Lane lane, float z)
    {
        for (int i = 0; i < 3; i++)
        {
            var (player, fish) = stretch.Creature("Canal/fish", new(Track.LaneWidth / 2, -2, 0));
            var zone = new OnTriggerObject();
            var splash = Particles.Splash();
            (splash.PlaysOnAwake, splash.Size, splash.Speed) = (false, (1.6f, 3.6f), (18, 34));
            stretch.Lay(lane, z + 18 * i, new("Fish")
            {
                Components =
                [
                    new TrackObject(),
                    new TriggerOAnimation
                    {
                        onTrigger = zone, anim = player, idleClip = "swim", triggerClip = "jump", IsSharkTrigger = true, triggerParticle = splash,
                    },
                ],
                Children =
                [
                    fish, new("Splash") { LocalPosition = new(Track.LaneWidth / 2, 0, 0), LocalAngles = new(-90, 0, 0), Components = [splash] },
                    new("Zone")
                    {
                        Components = [zone, new BoxCollider { Center = new(0, 10, 0), Size = new(3 * Track.LaneWidth, 60, 6), IsTrigger = true }],
                    },
                ],
            });
        }
        return stretch;
    }

    static (ClipPlayer, SceneObject) Creature(this Stretch stretch, string model, Vector3 at, float turn = 0)
    {
        var shape = stretch.Kit.Model(model)!;
        var player = new ClipPlayer { Clips = shape.Clips, PlaysDefault = false };
        return (player, new(model)
        {
            LocalPosition = at, LocalAngles = new(0, turn, 0), Components = [player, new SkinnedRenderer { Model = shape }],
        });
    }

    // ---- water

    /// <summary>A hole in the quay, wide enough for a jump.</summary>
    public static Stretch Hole(this Stretch stretch, Lane lane, float z) =>
        stretch.Lay(lane, z, stretch.Sinking(HoleLength).Holding(stretch.Kit.Show("Canal/gap", default, 0, false))).Checkpoint(stretch.Length - 10);

    /// <summary>A lane under water, with a board that carries whoever steps on it to the far end.</summary>
    public static Stretch FloatingBoard(this Stretch stretch, Lane lane, float z, int middles = 2)
    {
        const float deck = 2.4f, boardLength = 31, start = -2, reach = 60, touched = 45;
        float length = Bank * (middles + 2);
        var water = stretch.Sinking(length);
        water.Holding(stretch.Kit.Show("Canal/gap_start", default, 0, false), stretch.Kit.Show("Canal/gap_end", new(0, 0, length - Bank), 0, false));
        for (int i = 1; i <= middles; i++) water.Holding(stretch.Kit.Show("Canal/gap_middle", new(0, 0, i * Bank), 0, false));

        var board = stretch.Kit.Show("Canal/float_board", new(0, 0, start));
        board.Holding(new SceneObject("Deck")
        {
            Tag = Tags.Ground,
            Components = [new BoxCollider { Center = new(0, deck / 2, boardLength / 2), Size = new(Stretch.Width, deck, boardLength) }],
        });
        SceneObject end = new("End") { LocalPosition = new(0, 0, length - boardLength) }, touch = new("Touch")
        {
            Components =
            [
                new TrackObject(), new BoxCollider { Center = new(0, 15, 0), Size = new(Stretch.Width, 30, reach), IsTrigger = true },
                new WaterBoard { target = board.Transform, end = end.Transform, distance = touched },
            ],
        };
        water.Holding(board, end, new SceneObject("Start") { LocalPosition = new(0, 0, start), Children = [touch] });
        return stretch.Lay(lane, z, water).Checkpoint(stretch.Length - 10);
    }

    static SceneObject Sinking(this Stretch stretch, float length)
    {
        const float rim = 3;
        return new("Water")
        {
            Components = [new FlagObject()],
            Children =
            [
                new("water")
                {
                    Tag = Tags.FallIntoWater, Layer = Layers.Obstacle,
                    Components =
                    [
                        stretch.Switched(new BoxCollider
                        {
                            Center = new(0, Surface / 2, length / 2), Size = new(Stretch.Width - 2 * rim, Surface, length - 2 * rim), IsTrigger = true
                        }),
                    ],
                },
            ],
        };
    }
}
