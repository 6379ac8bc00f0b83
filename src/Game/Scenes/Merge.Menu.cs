namespace LarderLane;

/// <summary>The set of the main menu: the streets, and the chosen character who waits in front of them and runs off.</summary>
static partial class Scenes
{
    /// <summary>From the start button: the character's last gesture, then the way to the track.</summary>
    internal const float GestureSeconds = 0.9f, WaySeconds = 2.1f;

    /// <summary>He looks at the menu's camera.</summary>
    static readonly float menuTurn = MathF.Atan2(menuPlace.X - StartScenesCtl.CharacterPlace.X, menuPlace.Z - StartScenesCtl.CharacterPlace.Z) * Maths.Degrees;

    static IEnumerable<SceneObject> MergeMenu()
    {
        SceneObject[] streets = [MakeCityScenery(), MakeWestScenery(), MakeVeniceScenery(), MakeRelicScenery(), MakeGreatWallScenery(), MakeComingScenery()];
        var strip = new StartScenesCtl
        {
            City = streets[0], West = streets[1], Venice = streets[2], Relic = streets[3], GreatWall = streets[4], ComeSoon = streets[5],
            westLightMaterial = Lit(streets[1]), veniceLightMaterial = Lit(streets[2]), relicLightMaterial = Lit(streets[3]), greatWallLightMaterial = Lit(streets[4]),
            moveSpeed = new(new Curve.Key(0, 0, 0, 0), new Curve.Key(1, 1, 0, 0)), moveSpeed_char = new(new Curve.Key(0, 0, 0, 0), new Curve.Key(1, 1, 0, 0)),
        };
        for (int i = 0; i < streets.Length; i++) streets[i].LocalPosition = new(0, 0, Scenery.Length * (i - 1));
        yield return new("Menu Set") { Components = [strip], Children = streets };
    }

    /// <summary>Gives a street a material of its own, so that it can shine when the city opens.</summary>
    static Material Lit(SceneObject street)
    {
        var material = new Material();
        foreach (var house in street.GetAllInChildren<MeshRenderer>()) house.Material = material;
        return material;
    }

    /// <summary>The runner's own way through the menu, one for each character.</summary>
    static SceneObject MakeMenuWalkers(TopMenuAnimations menu, SceneObject runner)
    {
        menu.player = new PointsManager { trans = runner.Transform, thing = runner.Transform, targetAnim = new PointAnimationCtrl(), Enabled = false };
        menu.PlayersList = [MakeWay("quillo", "intro_eat"), MakeWay("bexel", "Show_Idle1"), MakeWay("tamsy", "Tamsy_Intro_run")];
        return new("Walkers")
        {
            Children = [new("player") { Components = [menu.player, menu.player.targetAnim] }, .. menu.PlayersList.Select(static list => list.Object)],
        };
    }

    static PointList MakeWay(string who, string gesture)
    {
        var clips = Resources.Load<Model>($"Models/Characters/{who}_menu")!;
        var idle = new IdelLoopRandomAnimation
        {
            IDLEClip = clips.Clip("breath"), randomClip = [.. clips.Clips.Where(static clip => clip.Name.StartsWith("Show_Idle", StringComparison.Ordinal)).Take(4)],
            SwitchSceneLeft = [clips.Clip("look_left")!], SwitchSceneRight = [clips.Clip("look_right")!], SwitchUnLockNewScreen = [clips.Clip("unlock")!],
        };
        var start = clips.Clip(gesture)!;
        var list = new PointList
        {
            wayPoints =
            [
                new MoveTo(), idle,
                new MoveAnimation { group = -1, clip = start, speed = start.Length / GestureSeconds, CustomTime = true, customTime = GestureSeconds, needMove = false },
                new MoveAnimation { group = -1, clip = Resources.Load<Model>("Models/Characters/" + who)!.Clip("Run1")!, CustomTime = true, customTime = WaySeconds },
            ],
        };
        var way = new SceneObject(who) { Components = [list] };
        for (int i = 0; i < list.wayPoints.Length; i++)
        {
            bool isStart = i == list.wayPoints.Length - 1;
            new SceneObject(i.ToString("00", System.Globalization.CultureInfo.InvariantCulture))
            {
                LocalPosition = isStart ? Vector3.Zero : StartScenesCtl.CharacterPlace, LocalAngles = new(0, isStart ? 0 : menuTurn, 0), Components = [list.wayPoints[i]],
            }.SetParent(way, false);
        }
        return list;
    }
}
