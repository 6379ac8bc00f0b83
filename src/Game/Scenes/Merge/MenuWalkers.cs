namespace LarderLane;

/// <summary>Who walks through the menu: the chosen character, and now and then a friend.</summary>
static class MenuWalkers
{
    /// <summary>From the start button: the character's last gesture, then the way to the track.</summary>
    public const float GestureSeconds = 0.9f, WaySeconds = 2.1f;

    /// <summary>He looks at the menu's camera.</summary>
    public static readonly float Turn = MathF.Atan2(RunCamera.MenuPlace.X - StartScenesCtl.CharacterPlace.X,
        RunCamera.MenuPlace.Z - StartScenesCtl.CharacterPlace.Z) * Maths.Degrees;

    /// <summary>The runner's own way through the menu, one for each character.</summary>
    public static SceneObject Make(TopMenuAnimations menu, SceneObject runner)
    {
        menu.player = new PointsManager
        {
            trans = runner.Transform, thing = runner.Transform, targetAnim = new PointAnimationCtrl(), Enabled = false
        };
        menu.PlayersList = [MakeWay("quillo", "intro_eat"), MakeWay("bexel", "Show_Idle1"), MakeWay("tamsy", "Tamsy_Intro_run")];
        var friend = MakeFriend();
        menu.managers = [friend];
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
        new SceneObject("friend's way") { Components = [list], Children = [.. list.wayPoints.Select(static point => point.Object)] };
        var animation = new PointAnimationCtrl();
        var walker = new PointsManager { list = list, targetAnim = animation, Enabled = false };
        new SceneObject("friend") { LocalPosition = far, Components = [walker, animation] };
        return walker;

        static Point At(Point step, Vector3 place)
        {
            new SceneObject(step.GetType().Name) { LocalPosition = place, LocalAngles = new(0, 6, 0), Components = [step] };
            return step;
        }
    }

    static PointList MakeWay(string who, string gesture)
    {
        var clips = Resources.Load<Model>($"Models/Characters/{who}_menu")!;
        var idle = new IdelLoopRandomAnimation
        {
            IDLEClip = clips.Clip("breath"),
            randomClip = [.. clips.Clips.Where(static clip => clip.Name.StartsWith("Show_Idle", StringComparison.Ordinal)).Take(4)],
            SwitchSceneLeft = [clips.Clip("look_left")!], SwitchSceneRight = [clips.Clip("look_right")!],
            SwitchUnLockNewScreen = [clips.Clip("unlock")!],
        };
        var start = clips.Clip(gesture)!;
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
            bool isStart = i == list.wayPoints.Length - 1;
            new SceneObject(i.ToString("00"))
            {
                LocalPosition = isStart ? Vector3.Zero : StartScenesCtl.CharacterPlace, LocalAngles = new(0, isStart ? 0 : Turn, 0),
                Components = [list.wayPoints[i]],
            }.SetParent(way, false);
        }
        return list;
    }
}
