/*
 * Builds the one long track piece on which the runner leaves the temple city, drops through a
 * shaft and crosses a cave to the next city. Make nests the street, the landing and the shaft in
 * an object that the entry's FallingManager gets as its fallTransform, and leaves the cave outside
 * it. MakeEntry and MakeExit place the triggers at both ends of the fall, and AddStairs puts two
 * flights into the cave. The constants give distances along the piece and are shared by scenery,
 * triggers and obstacles, so they must be changed together.
 */
using static LarderLane.Lane;

namespace LarderLane;

/// <summary>
/// The end of the temple city. The street stops at a shaft; whoever runs on falls into the cave below, and comes out of it in another
/// city. It all lies on one piece of track: the cave hangs deep below the street, and everything is lifted together.
/// </summary>
static class Falls
{
    /// <summary>
    /// Depth / Lift is 2: World Above hangs in a parent stretched twofold in height, and its own
    /// child is squeezed by half. The models keep their size, yet a rise of 360 in World Above's
    /// local place lifts them by 720.
    /// </summary>
    const float Entry = 110, Shaft = 400, Court = 75, Depth = 720, Lift = 360;
    /// <summary>
    /// Below is 820, where the scenery of the landing ends and that of the cave begins. The last
    /// flight ends at 1640 + 104 = 1744, which is also where the cave's sides stop.
    /// </summary>
    const float Below = Shaft + 420, Stairs = 1060, LastStairs = 1640, StairWay = 104, StairRise = 60;

    /// <summary>The next city begins at the end of this piece, well behind the cave.</summary>
    const float Length = 2200;
    const float FallSeconds = 2.2f;

    static readonly StreetKit kit = StreetKit.Hall;

    public static Stretch Make()
    {
        // The landing hangs at -720 inside the lifted part, so a lift of 720 brings it to height
        // 0, level with the cave, which isn't lifted.
        SceneObject street = new("Street"), landing = Hidden("Landing", -Depth), cave = Hidden("Cave", 0);

        // what is lifted rises as far as the cave is deep
        var above = new SceneObject("World Above")
        {
            Children = [new("Above") { LocalScale = new(1, Lift / Depth, 1), Children = [street, landing, MakeShaft()] }],
        };
        var stretch = new Stretch(kit, "The Falls", Length).As(TrackPieceType.CityTransition).Exactly()
            .Add(new("Depth") { LocalScale = new(1, Depth / Lift, 1), Children = [above] }).Add(cave);
        // The three parts are handed over empty, each with a function that fills it, so the
        // scenery isn't built in this method's own flow.
        stretch.On(street, () => MakeStreet(stretch));
        stretch.On(landing, () => new HallSides(stretch, Shaft - 60, Below).Build(Cave.Pillars));
        stretch.On(cave, () => new HallSides(stretch, Below, LastStairs + StairWay).Build(Cave.Sunken));
        stretch.Add(MakeEntry(above.Transform, street, landing, cave)).Add(MakeExit());
        AddStairs(stretch, Stairs, TunnelType.FallingUpTunnel);
        AddStairs(stretch, LastStairs, TunnelType.FallingEndUpTunnel);
        // Between the first row of coins, begun at 30, and the next at 620, this chain places
        // nothing, which leaves the shaft at 400 free. The flight from 1060 to 1164 is kept free
        // in the same way.
        return stretch.Coins(Middle, 30, 18)
            .Coins(Middle, 620, 6).JumpBarrier(Left, 740).Train(Right, 730, 1).JumpBarrier(Middle, 760).CoinArc(Middle, 760).Coins(Middle, 820, 5)
            .Car(Left, 860).Boulder(Middle, 930).Coins(Right, 900, 8)
            .Coins(Middle, 1440, 4).JumpBarrier(Middle, 1510).CoinArc(Middle, 1510).Train(Right, 1480, 1).Coins(Middle, 1570, 4);
    }

    /// <summary>
    /// The tag marks it for TrackController as something to keep hidden; MakeEntry also gives both
    /// such objects to the FallingManager as hideObstacle.
    /// </summary>
    static SceneObject Hidden(string name, float y) => new(name) { Tag = TrackController.KeepHide, LocalPosition = new(0, y, 0) };

    /// <summary>
    /// The temple sides stop at 400 - 75 = 325, where the court takes over. The court stands at
    /// 400, the statue at 475 and the horizon at 565.
    /// </summary>
    static void MakeStreet(Stretch stretch)
    {
        const float edge = Shaft - Court;
        new TempleSides(stretch, 0, edge).Build(Ruins.Heads);
        foreach (var (model, behind) in (ReadOnlySpan<(string, float)>)[("shaft_court", 0), ("jaw_statue", Court), ("temple_horizon", Court + 90)])
            stretch.Add(StreetKit.Relic.Show(model, new(0, 0, Shaft + behind), 0, false));
    }

    /// <summary>Ring below ring, down to the vault of the cave.</summary>
    static SceneObject MakeShaft()
    {
        const float mouth = 60, ring = 100;
        var shaft = new SceneObject("Shaft") { LocalPosition = new(0, 0, Shaft), Children = [kit.Show("shaft_mouth", default, 0, false)] };
        float y = -mouth;
        // Six rings at -60, -160 and so on to -560, each 100 below the last, so the lowest has
        // room down to -660.
        foreach (string name in (ReadOnlySpan<string>)["shaft_runes", "shaft_faces", "shaft_roots", "shaft_runes", "shaft_faces", "shaft_bottom"])
        {
            // The cast drops the fraction towards zero, so the third argument goes 0, -30, -60 and
            // on to -150. Models that come twice thus differ in it.
            shaft.Holding(kit.Show(name, new(0, y, 0), 30 * (int)(y / ring), false));
            y -= ring;
        }
        return shaft;
    }

    // ---- triggers

    static SceneObject MakeEntry(Transform above, SceneObject street, SceneObject landing, SceneObject cave)
    {
        var entry = new SceneObject("Entry") { LocalPosition = new(0, 0, Entry) };
        // Filled by the calls of At below. The list is copied into FallingCameraConfig, so a call
        // after that would add an object but no camera step.
        var places = new List<NodeCameraConfig>();
        // Distances count from the entry at 110. Up and back add up to 68 in each step: the eye
        // climbs and closes in until it looks almost straight down, 4 units before the shaft. The
        // last step, 40 past its edge, returns to 30 up and 38 back, as in the run camera's normal
        // framing.
        At(20, CharacterPose.normal, CameraFollowMode.Normal, 30, 38);
        At(60, CharacterPose.stumble, CameraFollowMode.FallingStart, 34, 34);
        At(120, CharacterPose.normal, CameraFollowMode.FallingStart, 38, 30);
        At(180, CharacterPose.stumble, CameraFollowMode.FallingStart, 44, 24);
        At(240, CharacterPose.normal, CameraFollowMode.FallingStart, 50, 18);
        At(Shaft - Entry - 4, CharacterPose.falling, CameraFollowMode.FallingStart, 56, 12);
        At(Shaft - Entry + 40, CharacterPose.normal, CameraFollowMode.Normal, 30, 38);
        // The box is 16 deep and covers 102 to 118 of the piece, well before the first camera
        // steps. The speed is 1 / 2.2, about 0.45 of the way in a second.
        return entry.With(new BoxCollider { Center = new(0, 60, 0), Size = new(240, 120, 16), IsTrigger = true },
            new FallingCameraConfig { nodeCameraConfigs = [.. places] },
            new FallingManager
            {
                managerType = FallingManagerType.BeforeFalling, fallTransform = above, moveSpeed = 1 / FallSeconds,
                startFallingRollHeight = Lift - 10, hidetrap = street, hideObstacle = [landing, cave],
            });

        void At(float z, CharacterPose pose, CameraFollowMode mode, float up, float back)
        {
            var place = new SceneObject("Place") { LocalPosition = new(0, 0, z) };
            entry.Holding(place);
            places.Add(new()
            {
                nodeTransform = place.Transform, charPose = pose, cameraMode = mode,
                nodeCameraConfig = new()
                {
                    PositionOffset = new(0, up, -back), LookAtOffset = new(0, 0, 20), cameraFOV = 42, CameraClamp = new(-12, 12),
                },
            });
        }
    }

    /// <summary>
    /// The trigger covers 1726 to 1742, just before the top of the last flight at 1744, and reaches
    /// 200 high, so that a runner 60 up on the stairs still meets it. One hall_end closes the view
    /// at the height of the stairs' top, the other at the floor.
    /// </summary>
    static SceneObject MakeExit() => new("Exit")
    {
        LocalPosition = new(0, 0, LastStairs + StairWay - 10),
        Components =
        [
            new BoxCollider { Center = new(0, 100, 0), Size = new(240, 200, 16), IsTrigger = true },
            new FallingManager { managerType = FallingManagerType.EndFalling, ToCityType = CityTransitionType.MainCity_Enter },
        ],
        Children =
        [
            kit.Show("hall_end", new(0, StairRise, 60), 0, false), kit.Show("hall_end", new(0, 0, 100), 0, false),
            kit.Show("hall_halo_gold", new(0, StairRise + 16, 34), 0, false, 1.5f), kit.Show("hall_halo", new(0, StairRise + 16, 30), 0, false, 0.9f),
        ],
    };

    static void AddStairs(Stretch stretch, float z, TunnelType type)
    {
        // The trigger ends 4 units before the top, at 100 of 104.
        const float untilTop = StairWay - 4;
        // The length of the ramp by Pythagoras: the root of 104² + 60², about 120. Its angle is
        // about 30 degrees, negated so that the far end goes up.
        float slope = MathF.Sqrt(StairWay * StairWay + StairRise * StairRise);
        SceneObject start = new("Start"), end = new("End") { LocalPosition = new(0, StairRise, StairWay) };
        // The model and the working parts are separate objects at the same z. The slope's box is 2
        // thick with its centre at -1, so its upper face runs exactly from start to end.
        stretch.Add(kit.Show("hall_stairs", new(0, 0, z), 0, false)).Add(new("Stairs")
        {
            LocalPosition = new(0, 0, z),
            Components =
            [
                new BoxCollider { Center = new(0, 60, untilTop / 2), Size = new(80, 130, untilTop), IsTrigger = true },
                new Tunnel { type = type, start = start.Transform, end = end.Transform },
            ],
            Children =
            [
                start, end,
                new("Slope")
                {
                    Tag = Tags.Ground, LocalAngles = new(-MathF.Atan2(StairRise, StairWay) * Maths.Degrees, 0, 0),
                    Components = [new BoxCollider { Center = new(0, -1, slope / 2), Size = new(60, 2, slope) }],
                },
            ],
        });
    }
}
