/*
 * Puts together the objects of a run and wires them to each other. Make yields them one after
 * another: the track's controllers, the run's controller, the horizon, the runner, the camera and
 * the rest of the scene. MakeRunner builds the runner with his colliders and coin magnets, and
 * MakeRunController builds the game object with the run's states around him. References are handed
 * over directly while building, so what is referred to must be made first, whatever the order of
 * yielding.
 */
namespace LarderLane;

/// <summary>The run: its controllers, the runner, and the camera behind him.</summary>
static class RunSet
{
    /// <summary>
    /// As an iterator it builds nothing until it is walked through, and each walk builds a new set.
    /// </summary>
    public static IEnumerable<SceneObject> Make()
    {
        yield return new SceneObject("Track Controller")
        {
            Components =
            [
                new TrackController(), new InitAssets { glowGold = StreetKit.GoldGlow }, new CoinPool(), new CoinLineManager(),
                new InAirCoinsManager { stayInTrackDistance = 200, coinDistance = 20 }, new ReleaseManager(),
            ],
        };
        // Made before the controller, which keeps both, though they are yielded after it.
        var runner = MakeRunner();
        var horizon = Horizon.Make();
        var controller = MakeRunController(runner, horizon);
        yield return controller;
        yield return horizon;
        yield return runner;
        yield return RunCamera.Make();
        // The rivals need the same menu component that MakeRunController put on the controller's
        // own object, so it has to stay there and not move to a child.
        foreach (var thing in RivalSet.Make(controller.Get<TopMenuAnimations>()!)) yield return thing;
        yield return FlightClouds.Make();
        yield return RoofScenes.Make();
    }

    static SceneObject MakeRunController(SceneObject runner, SceneObject horizon)
    {
        var menu = new TopMenuAnimations();
        var scenery = new FollowZ();
        var rope = TowRope.Make();
        var revival = RunnerEffects.MakeRevival();
        // Held by the runner so that it goes where he goes. MakeRunner has already given out the
        // layer by now, so this late child gets it on its own.
        runner.Holding(revival.Object);
        revival.Object.SetLayer(runner.Layer);
        // The rope's renderer sits on an object that starts inactive, and this state holds the
        // reference to it. The curve leads from 0 to 1, flatter at first and steeper at the end.
        var tow = new SharkRun
        {
            sharkLineRenderer = rope, MaxSharkCharDistance = 26, sag = 2.5f,
            lineCurve = new(new Curve.Key(0, 0, 0.6f, 0.6f), new Curve.Key(1, 1, 1.4f, 1.4f)),
        };
        // Game, menu and Revive share one object; the states share a child of it. The menu, the
        // scenery follower and the rope appear both as components and as references, each time as
        // the same instance.
        return new("Game")
        {
            Components = [new Game { topMenu = menu, followZ = scenery, FarBgModel = horizon }, menu, new Revive { reviveParticle = revival }],
            Children =
            [
                new("States")
                {
                    Components =
                    [
                        new Running(), new Die(), new Flypack(), SpringReward.MakeJump(), new BoundJump(), new MineBoundJump(),
                        new Swing(), new SpeedUp(),
                        tow, new PufferFishHit { alltime = 0.4f }, new TraversingCity(), new WallWalking(), new FallingRun(), new CurvedRunway(),
                    ],
                },
                new("Tow Rope") { Active = false, Components = [rope] },
                new("Follow Z") { Components = [scenery] },
                MenuWalkers.Make(menu, runner),
            ],
        };
    }

    /// <summary>
    /// The trigger that reports contacts hovers two units above the feet, so that standing on a roof is no hit.
    /// </summary>
    static SceneObject MakeRunner()
    {
        // Spans 7 - 5 = 2 to 7 + 5 = 12 above the feet, while the MotionController below spans 0
        // to 12 and does the standing. The landing collider has the same shape but starts
        // disabled.
        var body = new CapsuleCollider { Center = new(0, 7, 0), Height = 10, Radius = 2, IsTrigger = true };
        var landing = new CapsuleCollider { Center = new(0, 7, 0), Height = 10, Radius = 2, IsTrigger = true, Enabled = false };
        var plane = new SceneObject("SpacePlane") { Active = false };
        var bag = new SceneObject("bagCoinParent") { LocalPosition = new(0, 9, 0) };
        const int bagPlaces = 10;
        // Sets the places on a circle of radius 9, 36 degrees apart. The bag is itself 9 up, so
        // the first place is 18 above the feet and the sixth level with them. It must run before
        // the Character reads bag.Children.
        for (int i = 0; i < bagPlaces; i++)
            bag.Holding(new SceneObject("bagCoinMovePos") { LocalPosition = Vector3.Transform(new(0, 9, 0), Maths.Euler(0, 0, 360f / bagPlaces * i)) });

        // Reaches 32 to either side, and from 13 behind the runner to 57 ahead. The long one is
        // only 8 to either side, but goes from 43 below him to 27 above.
        var magnet = Relay("coinMagnetCollider", new(0, 12, 22), new(64, 44, 70));
        var longMagnet = Relay("coinMagnetLongCollider", new(0, -8, 8), new(16, 70, 26));
        var burst = RunnerEffects.MakeHelmetBurst();
        // The Player tag and the body collider are on a child, not on this root, so whoever looks
        // for the tag finds the child. Each collider given to Character is the very instance that
        // stands in the tree.
        var runner = new SceneObject("Character")
        {
            Components =
            [
                new MotionController { Center = new(0, 6, 0), Height = 12, Radius = 1.8f, StepOffset = 5, SlopeLimit = 50 },
                new Character
                {
                    characterCollider = body,
                    jetpakFallCollider = landing,
                    coinMagnetCollider = magnet.Get<OnTriggerObject>(),
                    coinMagnetLongCollider = longMagnet.Get<OnTriggerObject>(),
                    SpacePlane = plane,
                    helmetCrashParticleSystem = burst,
                    bagCoinParent = bag.Transform,
                    bagCoinMovePos = [.. bag.Children.Select(static place => place.Transform)],
                    superSneakersJumpCurve = new(new Curve.Key(0, 0, 2, 2), new Curve.Key(1, 1, 0, 0)),
                },
                new CharacterStats(),
                new LongMagnet(),
                new CoinPull(),
                new CharacterRendering { characterModelPrefab = "Characters/Runner", characterRenderingEffectsPrefab = "Characters/RunnerEffects" },
            ],
            Children =
            [
                new(Character.BodyName) { Tag = Tags.Player, Components = [body, new OnTriggerObject()] },
                new("jetpakFallCollider") { Components = [landing, new OnTriggerObject()] },
                RunnerEffects.MakePickupParticles(),
                PowerLights.Make(),
                burst.Object,
                magnet,
                longMagnet,
                plane,
                bag,
            ],
        };
        // Comes once the children are in place; a child added later needs its layer set
        // separately, as the revival particles do.
        runner.SetLayer(Layers.Character);
        return runner;

        // The box and its OnTriggerObject share one object, and the box starts disabled, so it
        // reports no contacts until something enables it.
        static SceneObject Relay(string name, Vector3 center, Vector3 size) => new(name)
        {
            Components = [new BoxCollider { Center = center, Size = size, IsTrigger = true, Enabled = false }, new OnTriggerObject()],
        };
    }
}
