/*
 * Assembles the main menu's set and the ways its characters take through it. MergeMenu yields the
 * streets with their controller, a trigger box, the pointing hand and the stage for models on
 * screens, one at a time, so each part is built only when the caller asks for the next.
 * MakeMenuWalkers stands outside that sequence: it fills the TopMenuAnimations it is given, with
 * the ways from MakeWay and the passer-by from MakeFriend. Both paths share CharacterPlace and
 * menuTurn, which keeps the hand and the waiting characters in line with each other.
 */
namespace LarderLane;

/// <summary>The set of the main menu: the streets, and the chosen character who waits in front of them and runs off.</summary>
static partial class Scenes
{
    /// <summary>From the start button: the character's last gesture, then the way to the track.</summary>
    internal const float GestureSeconds = 0.9f, WaySeconds = 2.1f;

    /// <summary>He looks at the menu's camera.</summary>
    static readonly float menuTurn = MathF.Atan2(menuPlace.X - StartScenesCtl.CharacterPlace.X,
        menuPlace.Z - StartScenesCtl.CharacterPlace.Z) * Maths.Degrees;

    static IEnumerable<SceneObject> MergeMenu()
    {
        var streets = Array.ConvertAll(MenuStreets(), static street => street.Build());
        // The indices are a contract with MenuStreets, which has to return at least six streets in
        // this order. Lit walks the finished children, so the streets must be built before. The
        // sixth street gets no material of its own here.
        var strip = new StartScenesCtl
        {
            City = streets[0], West = streets[1], Venice = streets[2], Relic = streets[3], GreatWall = streets[4], ComeSoon = streets[5],
            westLightMaterial = Lit(streets[1]), veniceLightMaterial = Lit(streets[2]), relicLightMaterial = Lit(streets[3]),
            greatWallLightMaterial = Lit(streets[4]), moveSpeed = new(new Curve.Key(0, 0, 0, 0), new Curve.Key(1, 1, 0, 0)),
            moveSpeed_char = new(new Curve.Key(0, 0, 0, 0), new Curve.Key(1, 1, 0, 0)),
        };
        // The first street lies one length behind the origin and the second on it: indices 0, 1
        // and 2 give -1, 0 and 1 lengths.
        for (int i = 0; i < streets.Length; i++) streets[i].LocalPosition = new(0, 0, Scenery.Length * (i - 1));
        // One group fewer than streets, as only borders need one. Group i lies at the origin of
        // street i + 1, so group 0 sits at z = 0, between the first street and the second.
        for (int i = 0; i < streets.Length - 1; i++) strip.effectScene.Add(MakeClouds(Scenery.Length * i));
        yield return new("Menu Set") { Components = [strip], Children = [.. streets, .. strip.effectScene] };
        // The box is 80 high and centred 40 up, so it starts at the character's level. Across, it
        // runs from 66 to 26 units to his left, which leaves the character himself outside.
        yield return new("ClickIntoMapScreenCollider")
        {
            Layer = Layers.Hud2D, LocalPosition = StartScenesCtl.CharacterPlace + new Vector3(-46, 40, -70),
            Components = [new BoxCollider { Size = new(40, 80, 240), IsTrigger = true }],
        };
        // The controller was already yielded above, so effectHand is filled only once the caller
        // has advanced to this step.
        yield return strip.effectHand = MakePointingHand(StartScenesCtl.CharacterPlace + new Vector3(-2.2f, 14, 0.4f));
        yield return MakeScreenModels();
    }

    /// <summary>
    /// Where characters stand on screens: in front of cameras of their own, far below the world. The carousel's neighbours stand further
    /// back than its middle.
    /// </summary>
    static SceneObject MakeScreenModels()
    {
        const float away = 40;
        var result = OnSquare("GameOverAnchor");
        // Each place is named after the enum value, for example "Quillo_Root", so renaming a
        // CharacterType also renames its place.
        foreach (var who in (ReadOnlySpan<CharacterType>)[CharacterType.Quillo, CharacterType.Bexel, CharacterType.Tamsy])
            result.Holding(Place(who + "_Root", 0, PodiumHeight, 0));
        // The neighbours stand at depth 56 and the middle at 40, so they appear at 40/56, about
        // 0.71 of its size.
        var models = new UIModelController
        {
            ModelPrefab_Q = Resources.Load<SceneObject>("Characters/MenuQuillo")!,
            ModelPrefab_B = Resources.Load<SceneObject>("Characters/MenuBexel")!,
            ModelPrefab_T = Resources.Load<SceneObject>("Characters/MenuTamsy")!,
            ModelPrefab = Resources.Load<SceneObject>("Characters/Runner")!,
            CharacterAnchor = new("CharacterAnchor") { Children = [Place("pre", -8.5f, -3, away + 16), Place("cur", 0, -4.5f, away),
                Place("next", 8.5f, -3, away + 16)] },
            GameOverAnchor = result,
            TryAnchor = new("TryAnchor") { Children = [Place("cur", 0, -4, away)] },
            UnlockCharAnchor = new("UnlockCharAnchor") { Children = [Place("cur", 0, -5, away)] },
            SubscribeAnchor = new("SubscribeAnchor") { Children = [Place("cur", 0, -5, away)] },
            CelebrationPopupAnchor = new("CelebrationPopupAnchor"), PauseScreenAnchor = new("PauseScreenAnchor"),
            TutorialPopupAnchor = new("TutorialPopupAnchor"),
            screenModels = Eye(ScreenModelsOrder, Layers.Hud3D), popupModels = Eye(PopupModelsOrder, Layers.PopupModels),
            square = new()
            {
                Enabled = false, Order = SquareOrder, LayerMask = Layers.Mask(Layers.Celebration), FieldOfView = 40, ShadowLength = 150,
                Look = new Look
                {
                    Sun = new(-0.5f, 0.9f, -0.7f), HazeNear = 70, HazeFar = 420, SkyTop = "2E94EB", SkyMiddle = "8FD4FA", Haze = "FFF0CF"
                },
            },
        };
        // Each list must match the mask of its camera: Hud3D is drawn by screenModels, PopupModels
        // by popupModels. A new anchor has to join one of them, because an Eye camera draws a
        // single layer.
        foreach (var anchor in (SceneObject[])[models.CharacterAnchor, models.GameOverAnchor]) anchor.SetLayer(Layers.Hud3D);
        foreach (var anchor in (SceneObject[])[models.TryAnchor, models.UnlockCharAnchor, models.SubscribeAnchor, models.CelebrationPopupAnchor,
            models.PauseScreenAnchor, models.TutorialPopupAnchor]) anchor.SetLayer(Layers.PopupModels);
        // Anchors and cameras share this parent, so the whole stage can be moved without changing
        // what the cameras see. The cameras stay at its origin and look along positive z.
        return new("Screen Models")
        {
            LocalPosition = new(0, -2000, 0), Components = [models],
            Children =
            [
                models.CharacterAnchor, models.GameOverAnchor, models.TryAnchor, models.UnlockCharAnchor, models.SubscribeAnchor,
                models.CelebrationPopupAnchor, models.PauseScreenAnchor, models.TutorialPopupAnchor, MakeSquare(),
                new("Square Camera") { Components = [models.square] }, new("Screen Models Camera") { Components = [models.screenModels] },
                new("Popup Models Camera") { Components = [models.popupModels] },
            ],
        };

        // Half a turn points the place's forward axis back towards the camera.
        static SceneObject Place(string name, float x, float y, float z) => new(name) { LocalPosition = new(x, y, z), LocalAngles = new(0, 180, 0) };
        // Clearing only the depth keeps the picture drawn so far, and the models are not hidden by
        // what lies behind them.
        static Camera Eye(int order, int layer) =>
            new()
            {
                Enabled = false, Order = order, ClearMode = ClearMode.Depth, LayerMask = Layers.Mask(layer), FieldOfView = 40, ShadowLength = 0,
                Look = new Look { Sun = new(-0.5f, 0.9f, -1) }
            };
    }

    /// <summary>Taps at the houses, behind which the city map lies.</summary>
    static SceneObject MakePointingHand(Vector3 place)
    {
        const float seconds = 0.8f, way = 1.2f;
        // The track name must equal the child's name below. The hand is 1.2 units out after 0.4 s
        // and back at 0.8 s; equal first and last keys let the loop close without a jump.
        var tap = new Clip("tap", seconds, WrapMode.Loop).Move("Hand", (0, default), (seconds / 2, new(0, way, 0)), (seconds, default));
        // The clip moves the child, so its way follows the tilt of 115 degrees given here instead
        // of going straight up.
        return new("Hand At Map")
        {
            Active = false, LocalPosition = place, LocalAngles = new(0, menuTurn, 115), Components = [new ClipPlayer { DefaultClip = tap }],
            Children = [new("Hand")
            {
                LocalScale = new(0.62f),
                Components = [new MeshRenderer { Model = Resources.Load<Model>("Models/Props/pointing_hand"), KeepsColor = true }]
            }],
        };
    }

    /// <summary>Clouds roll past with the border of two cities.</summary>
    static SceneObject MakeClouds(float z)
    {
        var clouds = new SceneObject("Clouds") { LocalPosition = new(0, 0, z), Active = false };
        for (int i = 0; i < 7; i++)
            new SceneObject("Cloud")
            {
                // The remainders scatter the clouds without chance, the same way each time. x
                // climbs from -58 to 44 in steps of 17, the heights are 4, 14, 24, 9, 19, 4, 14,
                // and z cycles through -14, 0 and 14.
                LocalPosition = new(-58 + i * 17, 4 + i * 7 % 5 * 5, i % 3 * 14 - 14), LocalAngles = new(0, 90 + i * 40, 0),
                LocalScale = new(0.55f + i % 2 * 0.2f),
                Components = [new MeshRenderer
                {
                    // Parity also sets the scale above: long clouds get 0.55, short ones 0.75.
                    Model = harbour.Model(i % 2 == 0 ? "cloud_long" : "cloud_short"), CastsShadow = false, KeepsColor = true
                }],
            }.SetParent(clouds, false);
        return clouds;
    }

    /// <summary>Gives a street a material of its own, so that it can shine when the city opens.</summary>
    static Material Lit(SceneObject street)
    {
        // All renderers below the street share this one instance, which replaces the material they
        // had. A change to it therefore reaches the whole street and no other; renderers added
        // later are not included.
        var material = new Material();
        foreach (var house in street.GetAllInChildren<MeshRenderer>()) house.Material = material;
        return material;
    }

    /// <summary>The runner's own way through the menu, one for each character.</summary>
    static SceneObject MakeMenuWalkers(TopMenuAnimations menu, SceneObject runner)
    {
        // The manager moves the runner's own transform and starts disabled. Its list is not set
        // here. The fields of menu must be filled before the hierarchy below, which reads them.
        menu.player = new PointsManager
        {
            trans = runner.Transform, thing = runner.Transform, targetAnim = new PointAnimationCtrl(), Enabled = false
        };
        menu.PlayersList = [MakeWay("quillo", "intro_eat"), MakeWay("bexel", "Show_Idle1"), MakeWay("tamsy", "Tamsy_Intro_run")];
        var friend = MakeFriend();
        menu.managers = [friend];
        // The friend's way hangs beside him, not under him, or its points would move along as he
        // walks.
        return new("Walkers")
        {
            Components = [new CharacterModelSampleFactory { characterModelSamplePrefab = Resources.Load<SceneObject>("Characters/Passer-by")! }],
            Children = [new("player") { Components = [menu.player, menu.player.targetAnim] }, .. menu.PlayersList.Select(static list => list.Object),
                friend.Object, friend.list!.Object],
        };
    }

    /// <summary>One of the others comes down the street now and then, waves, and goes back.</summary>
    static PointsManager MakeFriend()
    {
        // everybody brings clips of these names in his own size
        var clips = Resources.Load<Model>("Models/Characters/quillo_menu")!;
        var run = Resources.Load<Model>("Models/Characters/quillo")!.Clip("Run1");
        Vector3 far = new(-16, 0, -520), near = new(-19.5f, 0, -304);
        // The steps are listed in the order of the round: appear and wait at the far end, run
        // near, wave, linger, run back. Equal bounds of 1.5 fix the length of the wave, while the
        // pause after it varies between 5 and 9. The names and theme ids are parallel, so Quillo
        // goes with 1 and the other two with 0.
        var list = new PointList
        {
            wayPoints =
            [
                At(new CreateCharacter { characterName = ["Quillo", "Bexel", "Tamsy"], characterThemeId = [1, 0, 0] }, far),
                At(new Idel { group = 2, minInterval = 2, maxInterval = 4 }, far),
                At(new Move { group = 2, animClip = run, animSpeed = 0.75f, moveSpeed = 42 }, near),
                At(new Idel { group = 2, idelClip = clips.Clip("choose"), minInterval = 1.5f, maxInterval = 1.5f }, near),
                At(new Idel { group = 2, idelClip = clips.Clip("breath"), minInterval = 5, maxInterval = 9 }, near),
                At(new Move { group = 2, animClip = run, animSpeed = 0.75f, moveSpeed = 42 }, far),
                At(new Move { group = -1, animClip = run, animSpeed = 1, moveSpeed = 42, onStop = true }, far),
            ],
        };
        // Reads point.Object, which exists only because At has already put each step on an object.
        new SceneObject("friend's way") { Components = [list], Children = [.. list.wayPoints.Select(static point => point.Object)] };
        var animation = new PointAnimationCtrl();
        var walker = new PointsManager { list = list, targetAnim = animation, Enabled = false };
        // The new object is not kept in a variable; callers reach it through the returned walker's
        // Object.
        new SceneObject("friend") { LocalPosition = far, Components = [walker, animation] };
        return walker;

        // Puts a step on an object of its own at the given place and hands the step back, so that
        // it can be written straight into the array.
        static Point At(Point step, Vector3 place)
        {
            new SceneObject(step.GetType().Name) { LocalPosition = place, LocalAngles = new(0, 6, 0), Components = [step] };
            return step;
        }
    }

    /// <summary>
    /// Builds one character's way of four points: arrive, idle, gesture, run off. The lower-case
    /// name becomes part of the resource paths, so "quillo" loads both "quillo_menu" and "quillo".
    /// The gesture must name a clip of the menu model, since its length is read at once.
    /// </summary>
    static PointList MakeWay(string who, string gesture)
    {
        var clips = Resources.Load<Model>($"Models/Characters/{who}_menu")!;
        // Takes at most four clips whose names begin with Show_Idle, in the model's order; with
        // fewer, the array is simply shorter.
        var idle = new IdelLoopRandomAnimation
        {
            IDLEClip = clips.Clip("breath"),
            randomClip = [.. clips.Clips.Where(static clip => clip.Name.StartsWith("Show_Idle", StringComparison.Ordinal)).Take(4)],
            SwitchSceneLeft = [clips.Clip("look_left")!], SwitchSceneRight = [clips.Clip("look_right")!],
            SwitchUnLockNewScreen = [clips.Clip("unlock")!],
        };
        var start = clips.Clip(gesture)!;
        // The gesture's speed squeezes any clip into GestureSeconds: one of 1.8 s plays at 1.8 /
        // 0.9 = 2. With the run's 2.1 s, both steps together take 3 s.
        var list = new PointList
        {
            wayPoints =
            [
                new MoveTo(), idle,
                new MoveAnimation
                {
                    group = -1, clip = start, speed = start.Length / GestureSeconds, CustomTime = true, customTime = GestureSeconds, needMove = false
                },
                new MoveAnimation
                {
                    group = -1, clip = Resources.Load<Model>("Models/Characters/" + who)!.Clip("Run1")!, CustomTime = true, customTime = WaySeconds
                },
            ],
        };
        var way = new SceneObject(who) { Components = [list] };
        for (int i = 0; i < list.wayPoints.Length; i++)
        {
            // Only the last point, index 3 of 0 to 3, is the place where the run starts: the
            // origin, facing straight ahead. The other three share the character's waiting place
            // and his turn towards the camera.
            bool isStart = i == list.wayPoints.Length - 1;
            new SceneObject(i.ToString("00", System.Globalization.CultureInfo.InvariantCulture))
            {
                LocalPosition = isStart ? Vector3.Zero : StartScenesCtl.CharacterPlace, LocalAngles = new(0, isStart ? 0 : menuTurn, 0),
                Components = [list.wayPoints[i]],
            }.SetParent(way, false);
        }
        return list;
    }
}
