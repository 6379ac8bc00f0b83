/*
 * Builds the tree of objects for the run camera, with the data that steers it: framings, shake
 * curves, speed lines and the clips between menu and run. Make puts a ClipPlayer on an outer
 * holder and the camera with its controllers on a child, so the clips carry the holder and the
 * camera goes with it. MakePan samples a path around the runner that ends on the normal framing,
 * and MakeReturn glides back to the menu's view. MenuPlace and MenuLook are shared by the holder
 * and the clips, so moving them moves both.
 */
namespace LarderLane;

/// <summary>The run camera: every framing, how it shakes, and the way from the menu's view to the runner's back.</summary>
static class RunCamera
{
    /// <summary>
    /// Counted in the clip's own time. MakePan divides it by Game.PanSpeed to learn how long the
    /// pan lasts for the runner: at a speed of 2 it would be over in 0.6 seconds.
    /// </summary>
    const float PanSeconds = 1.2f;

    /// <summary>
    /// The holder starts here, MakePan begins here and MakeReturn ends here. The view goes towards
    /// smaller z, against the run, and so meets the runner's face.
    /// </summary>
    public static readonly Vector3 MenuPlace = new(-12, 8, -251), MenuLook = new(-22, 7.2f, -276);

    /// <summary>
    /// Each call builds a new set: one goes to the CharacterCamera, and MakePan reads NormalConfig
    /// from its own, so a change to NormalConfig also moves the end of the pans.
    /// FallingTunnelEndConfig and FallingEndEndConfig repeat its numbers, which lets a fall end in
    /// the ordinary view; change the three together.
    /// </summary>
    static CameraFollowPlayerConfig MakeFramings() => new()
    {
        NormalConfig = Framing(back: 38, up: 30, lookUp: 10, lookAhead: 25, view: 40, clamp: 14),
        BoundConfig = Framing(back: 42, up: 34, lookUp: 6, lookAhead: 30, view: 42, clamp: 16),
        FlyingConfig = Framing(back: 30, up: 25, lookUp: -4, lookAhead: 40, view: 44, clamp: 16),
        OverdriveConfig = Framing(back: 30, up: 23, lookUp: 12, lookAhead: 28, view: 54, clamp: 14),
        SpringConfig = Framing(back: 44, up: 36, lookUp: 0, lookAhead: 32, view: 44, clamp: 16),
        TunnelCenterConfig = Framing(back: 32, up: 21, lookUp: 9, lookAhead: 25, view: 42, clamp: 12),
        WallConfig = Framing(back: 40, up: 22, lookUp: 10, lookAhead: 28, view: 44, clamp: 20),
        SpeedUpEndless = Framing(back: 33, up: 26, lookUp: 11, lookAhead: 28, view: 47, clamp: 14),
        SpeedDownEndless = Framing(back: 40, up: 31, lookUp: 9, lookAhead: 24, view: 38, clamp: 14),
        FallingTunnelConfig = Framing(back: 30, up: 24, lookUp: 14, lookAhead: 25, view: 42, clamp: 12),
        FallingTunnelEndConfig = Framing(back: 38, up: 30, lookUp: 10, lookAhead: 25, view: 40, clamp: 14),
        FallingStartConfig = Framing(back: 12, up: 52, lookUp: 0, lookAhead: 6, view: 44, clamp: 16),
        FallingEndEndConfig = Framing(back: 38, up: 30, lookUp: 10, lookAhead: 25, view: 40, clamp: 14),
    };

    /// <summary>
    /// Both stand 34 behind the runner. Going down, the eye is higher and looks low (25 and 2);
    /// going up, it is lower and looks high (21 and 16), so the view tilts with the stairs.
    /// </summary>
    static SubwayCameraSettings MakeStairFramings() => new()
    {
        SubwayDownCenterCameraConfig = Framing(back: 34, up: 25, lookUp: 2, lookAhead: 25, view: 42, clamp: 12),
        SubwayUpCenterCameraConfig = Framing(back: 34, up: 21, lookUp: 16, lookAhead: 25, view: 42, clamp: 12),
    };

    /// <summary>The view has caught up with a jump after this share of its way.</summary>
    static Curve RiseUntil(float share) => new(new Curve.Key(0, 0, 0, 0), new Curve.Key(share, 1, 0, 0), new Curve.Key(1, 1, 0, 0));

    /// <summary>
    /// Offsets count from the runner, who runs towards larger z, so back is stored negated. The
    /// normal framing becomes the place (0, 30, -38), the look (0, 10, 25) and a clamp from -14 to
    /// 14.
    /// </summary>
    static CameraConfig Framing(float back, float up, float lookUp, float lookAhead, float view, float clamp) => new()
    {
        PositionOffset = new(0, up, -back),
        LookAtOffset = new(0, lookUp, lookAhead),
        cameraFOV = view,
        CameraClamp = new(-clamp, clamp),
    };

    /// <summary>
    /// The controllers and particles are made first because each is needed twice: as a component in
    /// the tree and as a reference in CharacterCamera. Both must be the same instance.
    /// </summary>
    public static SceneObject Make()
    {
        // Each shake curve starts and ends at 0, so a shake leaves no offset behind. ShakeX_AC
        // swings from side to side with shrinking reach: 1.5, -1.1, 0.6, -0.3, 0.
        var shake = new CameraShakeController
        {
            ShakeX_AC = Curve.Straight((0, 0), (0.12f, 1.5f), (0.32f, -1.1f), (0.52f, 0.6f), (0.74f, -0.3f), (1, 0)),
            FallingShakeX_AC = Curve.Straight((0, 0), (0.2f, 0.5f), (0.5f, -0.4f), (0.8f, 0.2f), (1, 0)),
            FallingShakeY_AC = Curve.Straight((0, 0), (0.3f, -0.6f), (0.6f, 0.4f), (1, 0)),
            FallingShakeZ_AC = Curve.Constant(0),
        };
        var wobble = new CameraWobbleController { WobbleX_AC = Curve.Constant(0), WobbleY_AC = Curve.Constant(0) };
        var breath = new CameraBreath();
        // Simulated in the camera's space, so that the streaks stay around the view however fast
        // it moves. They don't play on awake; CharacterCamera gets them as speedUpEndlessParticle.
        var lines = new ParticleSystem
        {
            From = EmitFrom.Circle, FromSize = new(5.5f), Shape = ParticleShape.Streak, Stretch = 16, InWorldSpace = false, PlaysOnAwake = false,
            Emission = 150, Lifetime = (0.2f, 0.32f), Speed = (24, 38), Size = (0.45f, 0.85f), Growth = (0.4f, 1.4f), StartColor = "FFFFFF40",
            EndColor = "FFFFFFC0",
        };
        // The returned objects become children of the camera, since they must stay in front of it,
        // while the streaks inside them go to CharacterCamera as fastgoEffect.
        var rush = Rush.Make(out var fast);
        return new("Run Camera Place")
        {
            LocalPosition = MenuPlace,
            LocalAngles = Maths.Angles(Maths.LookRotation(MenuLook - MenuPlace, Vector3.UnitY)),
            Components = [new ClipPlayer { Clips = [MakePan("startPan_0_Quillo", 0, 0), MakePan("startPan_1_Bexel", 8, -6),
                MakePan("startPan_2_Tamsy", 14, 4), MakeReturn("leftToMain", -1), MakeReturn("rightToMain", 1)] }],
            Children =
            [
                new("Run Camera")
                {
                    Tag = "MainCamera",
                    Components =
                    [
                        new Camera { FieldOfView = 71, Near = 1, Far = 1400 },
                        new CharacterCamera
                        {
                            currentCameraFollowPlayerConfig = MakeFramings(),
                            SubwayStairCameraSettings = MakeStairFramings(),
                            SubwayCameraSpringBlending = RiseUntil(0.16f),
                            SubwaySpringUpCameraBlending = RiseUntil(0.3f),
                            TunnelCameraBlending = new((0, 0), (0.25f, 1), (0.75f, 1), (1, 0)),
                            CameraShakeController = shake,
                            CameraWobbleController = wobble,
                            CameraBreath = breath,
                            speedUpEndlessParticle = lines, fastgoEffect = fast,
                        },
                        shake, wobble, new CameraCulling(), breath, new MenuSun(),
                    ],
                    Children = [new("Speed Lines") { LocalPosition = new(0, 2.7f, 18), LocalAngles = new(90, 0, 0), Components = [lines] },
                        MakeTutorialArrow(), .. rush],
                },
            ],
        };
    }

    /// <summary>It floats before the camera and moves the way in which the player shall swipe.</summary>
    static SceneObject MakeTutorialArrow()
    {
        const float half = 2;
        // Takes corners of -1 or 1 and gives a square 4 units wide. The texture's y runs
        // downwards: the upper left corner (-1, 1) gets (0, 0), the lower right (1, -1) gets (1,
        // 1).
        Vertex Corner(float x, float y) => new(new(x * half, y * half, 0), -Vector3.UnitZ, new(0.5f + x / 2, 0.5f - y / 2));
        return new("Arrow")
        {
            Active = false,
            Components =
            [
                new MeshRenderer
                {
                    // The last two triangles are the first two wound the other way, so the arrow
                    // shows from both sides.
                    Mesh = new([Corner(-1, -1), Corner(-1, 1), Corner(1, 1), Corner(1, -1)], [0, 1, 2, 0, 2, 3, 0, 2, 1, 0, 3, 2]),
                    CastsShadow = false, KeepsColor = true,
                    Material = new(Shading.Plain, "Arrow") { Texture = Texture.FromPixels(Skins.Chevrons.ToPixels(256)) },
                },
            ],
        };
    }

    /// <summary>
    /// From the runner's face around his right side to the place behind him where the run is seen from, while he sets out. What the
    /// clip lasts is played at <see cref="Game.PanSpeed"/>.
    /// </summary>
    static Clip MakePan(string name, float wider, float climb)
    {
        const int keys = 72;
        // Real seconds, in which the runner walks; the keys below are written in clip time
        // instead. The angle turned is half a circle from +z, which is straight behind him.
        const float seconds = PanSeconds / Game.PanSpeed, turned = MathF.PI;
        const float lag = 0.55f;
        const float setsOut = MenuWalkers.GestureSeconds + 2 / 60f;             // he needs two frames between his steps
        var run = MakeFramings().NormalConfig;
        // He walks from CharacterPlace towards the origin in WaySeconds, and end is how far he has
        // come when the pan is over. With a quarter of the way done, end is three quarters of
        // start.
        Vector3 start = StartScenesCtl.CharacterPlace, end = start * (1 - (seconds - setsOut) / MenuWalkers.WaySeconds), first = MenuPlace - start;
        // The camera's first place as an angle and a level distance around him, with 0 on his +z
        // side. The height is kept apart in first.Y.
        float firstAngle = MathF.Atan2(first.X, first.Z), firstDistance = new Vector2(first.X, first.Z).Length();
        var places = new (float, Vector3)[keys + 1];
        var turns = new (float, Vector4)[keys + 1];
        for (int i = 0; i <= keys; i++)
        {
            float now = seconds * i / keys, t = Maths.SmoothStep(0, 1, i / (float)keys);
            // Stays 0 until he sets out and reaches 1 with the last key, so the camera doesn't
            // leave before he does.
            float way = Maths.Clamp01((now - setsOut) / (seconds - setsOut));
            // sets out a little late, and has his speed in the end
            var followed = Vector3.Lerp(start, end, way - lag * way * (1 - way) * (1 - way));
            // The bow is 0 at both ends and 1 in the middle, so wider and climb shape the way
            // without shifting its first or last place.
            float angle = Maths.Lerp(firstAngle, turned, t), bow = MathF.Sin(MathF.PI * t);
            // Squaring t holds the distance back at first, while the height changes evenly with t.
            // At the end both equal the normal framing, 38 behind and 30 up.
            float distance = Maths.Lerp(firstDistance, -run.PositionOffset.Z, t * t) + wider * bow,
                height = Maths.Lerp(first.Y, run.PositionOffset.Y, t) + climb * bow;
            var place = followed + new Vector3(MathF.Sin(angle) * distance, height, MathF.Cos(angle) * distance);
            // he is what we look at until we see where he is going: from his side, the way ahead would push him out of a narrow window
            float behind = MathF.Max(0, -MathF.Cos(angle));
            var look = Vector3.Lerp(MenuLook - start, run.LookAtOffset with { Z = 0 }, t) + followed;
            look.Z += run.LookAtOffset.Z * behind * behind;
            places[i] = (PanSeconds * i / keys, place);
            turns[i] = (PanSeconds * i / keys, Maths.LookRotation(look - place, Vector3.UnitY).AsVector4());
        }
        // A quaternion and its negative are the same turn, but blending the four numbers between
        // opposite signs would swing the long way round. Each key is compared with the one before
        // it, already put right, so the order counts.
        for (int i = 1; i <= keys; i++)                             // neighbours on the same half of the sphere of turns
            if (Vector4.Dot(turns[i].Item2, turns[i - 1].Item2) < 0) turns[i].Item2 = -turns[i].Item2;
        // Blended components lose their unit length, so each turn is normalized before it is set.
        return new Clip(name, PanSeconds, WrapMode.Hold).Move("", Easing.Linear, places)
            .Animate<Transform>("", static t => t.LocalRotation.AsVector4(),
                static (t, v) => t.LocalRotation = Quaternion.Normalize(v.AsQuaternion()), Easing.Linear, turns);
    }

    /// <summary>Back from the tab beside it, the menu's view comes gliding in from that side.</summary>
    static Clip MakeReturn(string name, int side)
    {
        // Level, since it is at right angles to the upward axis. With side 1 the clip starts about
        // 6.5 units towards -x and 2.6 towards +z from MenuPlace. Only the place is animated, not
        // the turn.
        var right = Vector3.Normalize(Vector3.Cross(Vector3.UnitY, MenuLook - MenuPlace));
        return new Clip(name, 0.45f).Move("", Easing.OutCubic, (0, MenuPlace + right * side * 7), (0.45f, MenuPlace));
    }
}
