namespace LarderLane;

/// <summary>The rival, where he waits for the player, and what tells him how to race.</summary>
static class RivalSet
{
    const int Handles = 17, Lane = 2;

    /// <summary>
    /// So far behind the player he waits, and then follows him out of sight until the race begins: he comes into the picture as he overtakes.
    /// </summary>
    const float Behind = 60, AtStart = 36;

    static readonly Vector3 waits = new(Track.LaneWidth, 0, StartScenesCtl.CharacterPlace.Z - Behind);

    public static IEnumerable<SceneObject> Make(TopMenuAnimations menu)
    {
        yield return MakeCourse();
        var rival = MakeRival();
        yield return rival;
        yield return MakeWalker(menu, rival);
    }

    static SceneObject MakeRival()
    {
        var body = new CapsuleCollider { Center = new(0, 7, 0), Height = 10, Radius = 2, IsTrigger = true };
        var dust = Particles.Dust();
        (dust.PlaysOnAwake, dust.Emission, dust.Size) = (false, 40, (1.6f, 3));
        // what he touches is his own business: the player neither bumps into him nor stumbles over him
        return new("Rival")
        {
            Layer = Layers.KeepOnHelmet, LocalPosition = waits,
            Components =
            [
                new MotionController { Center = new(0, 4.5f, 0), Height = 9, Radius = 1.8f, StepOffset = 5, SlopeLimit = 50, DetectCollisions = false },
                body, new OnTriggerObject(), new Speed(), new RacePlayerRunning(), new RacePlayerRendering { runEffect = dust },
                new RacePlayer { characterCollider = body, initialTrackIndex = Lane },
            ],
            Children = [Runner.MakeRival(), new("Dust") { Components = [dust] }],
        };
    }

    static SceneObject MakeWalker(TopMenuAnimations menu, SceneObject rival)
    {
        float pace = -StartScenesCtl.CharacterPlace.Z / MenuWalkers.WaySeconds, way = -waits.Z / pace;
        float pause = MenuWalkers.GestureSeconds + MenuWalkers.WaySeconds + AtStart / pace - way;
        var player = rival.GetInChildren<ClipPlayer>()!;
        var run = Resources.Load<Model>("Models/Characters/quillo")!.Clip("Run1")!;
        var breath = Resources.Load<Model>("Models/Characters/quillo_menu")!.Clip("breath")!;
        var list = new PointList
        {
            wayPoints =
            [
                new Idel { group = 2, idelClip = breath, minInterval = 5, maxInterval = 9 },
                new MoveAnimation { group = -1, clip = breath, CustomTime = true, customTime = pause, needMove = false },
                new MoveAnimation { group = -1, clip = run, CustomTime = true, customTime = way },
            ],
        };
        var animation = new PointAnimationCtrl { anim = player };
        var walker = menu.enemy = new PointsManager { trans = rival.Transform, thing = rival.Transform, targetAnim = animation, Enabled = false };
        menu.EnemyList = [list, list, list];
        return new("rival's way")
        {
            Components = [walker, animation, list],
            Children = [At(list.wayPoints[0], waits), At(list.wayPoints[1], waits), At(list.wayPoints[2], waits with { Z = 0 })],
        };

        static SceneObject At(Point step, Vector3 place) => new(step.GetType().Name) { LocalPosition = place, Components = [step] };
    }

    /// <summary>He pulls ahead, and is out of breath before the first few seconds are over.</summary>
    static SceneObject MakeCourse()
    {
        var course = new RivalCourse();
        var speeds = new SpeedManager { raceSpeed = Steady(118), highSpeed = Steady(165), sprintSpeed = Steady(172), lowSpeed = Steady(64) };
        var root = new SceneObject("Rival's Course") { Components = [speeds, course] };
        for (int i = 0; i < Handles; i++)
        {
            var handle = new RacePlayerColliderHandle();
            course.handles.Add(handle);
            new SceneObject("Handle")
            {
                Tag = Tags.RacePlayerHandle, Layer = Layers.KeepOnHelmet, Active = false,
                Components = [handle, new BoxCollider { Center = new(0, 40, 0), Size = new(17, 80, 2), IsTrigger = true }],
            }.SetParent(root, false);
        }
        return root;
    }

    /// <summary>A table by which he runs at this speed.</summary>
    static SpeedInfo Steady(float speed) => new() { min = speed / Speed.Effort, max = speed / Speed.Effort };
}
