namespace LarderLane;

/// <summary>Roads that leave the lanes for a while.</summary>
partial class Stretch
{
    const float WayHeight = 0.5f, NodeSpacing = 60, RunwaySpeed = 240;

    /// <summary>What a piece with a loop needs: its length, and where along it the circle's middle lies, 140 to the right.</summary>
    public const float LoopLength = 960, LoopMiddle = LoopStart + 230;
    const float LoopStart = 70, LoopRadius = 140;

    /// <summary>
    /// A road that climbs in a full circle to the right, crosses the street high above, and comes down on it again. Each lane has its own
    /// line on it, and nothing else finds room on the piece.
    /// </summary>
    /// <param name="z">Where it begins.</param>
    /// <param name="circles">The camera swings out and goes around what stands in the middle. Meanwhile he may jump, and the coins do too.</param>
    public Stretch LoopRoad(float z = LoopStart, bool circles = false)
    {
        var way = Json.Parse(Resources.Load<string>("Models/Forest/runway_loop_way"))!.AsArray().Select(static row => row!.AsArray())
            .Select(static row => (Place: new Vector3((float)row[0]!, (float)row[1]!, (float)row[2]!), Right: new Vector3((float)row[3]!, 0, (float)row[4]!)))
            .Where(static point => point.Place.Y > WayHeight).ToArray();
        Spline Line(float x) => new([.. way.Select(point => point.Place + x * point.Right)]);

        var speed = new Curve((0, 0), (0.12f, 1), (0.86f, 1), (1, 0.1f));
        var marks = new SceneObject("Views");
        var views = MakeViews(Line(0), speed, marks);
        if (circles) Circle(views, marks);
        var road = new SceneObject("Loop Road") { LocalPosition = new(0, 0, z), Children = [marks] };
        foreach (var lane in Enum.GetValues<Lane>())
        {
            float x = At(lane, 0).X;
            road.Holding(new SceneObject("Runway")
            {
                Components =
                [
                    new TrackObject(), Line(x),
                    new CurvedCameraConfig
                    {
                        currentSpeed = RunwaySpeed, speedCurvel = speed,
                        // on the inner lane one is round sooner
                        cameraChangeNodes = views.ConvertAll(view => view with { CameraAroundSpeed = view.CameraAroundSpeed * LoopRadius / (LoopRadius - x) }),
                        startPlaceCionLength = 80, stopPlaceCionLength = 1400, coinDistance = circles ? 30 : 60,
                        canJump = circles, startJumpLength = 495, stopJumpLength = 1000, curvedJumpHeight = 26, curvedJumpLength = 200,
                        coinJumps = circles ? [510, 770] : [],
                    },
                    Switched(new BoxCollider { Center = new(x, JumpReach, 4), Size = new(LaneWidth, 2 * JumpReach, 8), IsTrigger = true }),
                    new AudioSource { Clip = Resources.Load<AudioClip>("Sounds/falling_wind"), Loop = true, Volume = 0.4f, StopsWithTime = true },
                ],
            });
        }
        return Carries(z).AddTall(StreetKit.Forest.Show("runway_loop", new(0, 0, z))).Add(road);
    }

    /// <summary>The camera stays behind the runner, whichever way the road turns.</summary>
    static List<CameraChangeNodeConfig> MakeViews(Spline way, Curve speed, SceneObject marks)
    {
        const float back = 36, up = 29, ahead = 28, lookUp = 11, view = 47, usualLevel = 160, usualRide = 220, wide = 1000;
        var views = new List<CameraChangeNodeConfig>();
        for (float distance = 0; distance < way.Length; distance += NodeSpacing)
        {
            float share = distance / way.Length;
            var forward = way.DirectionAt(share);
            var flat = Vector3.Normalize(forward with { Y = 0 });
            SceneObject mark = new("View") { LocalPosition = way.PositionAt(share) };
            marks.Holding(mark);
            views.Add(new()
            {
                NodeTransformObj = mark, cameraFOV = view, CameraClamp = new(-wide, wide),
                PositionOffset = -back * flat + new Vector3(0, up - back * forward.Y * 0.6f, 0),
                LookAtOffset = ahead * flat + new Vector3(0, lookUp + ahead * forward.Y * 0.6f, 0),
                cameraToNextSpeed = Maths.Lerp(usualLevel, RunwaySpeed, speed.Evaluate(share)) / NodeSpacing * usualRide / RunwaySpeed,
            });
        }
        return views;
    }

    /// <summary>Swings out from behind the rider, goes around with him, and is behind him again when he crosses the street.</summary>
    static void Circle(List<CameraChangeNodeConfig> views, SceneObject marks)
    {
        const int from = 8, to = 20, swing = 3, settled = from - 1, back = 6;
        const float aside = 45, up = 33, lookUp = 14;
        var middle = new SceneObject("Middle") { LocalPosition = new(LoopRadius, 0, LoopMiddle - LoopStart) };
        marks.Holding(middle);
        for (int i = settled - swing; i < to + back; i++)
        {
            float t = Math.Clamp(MathF.Min((i - settled + swing) / (float)swing, (to + back - i) / (float)back), 0, 1);
            var outward = Vector3.Normalize((views[i].NodeTransformObj!.LocalPosition - middle.LocalPosition) with { Y = 0 });
            var place = views[i].PositionOffset;
            views[i] = views[i] with
            {
                PositionOffset = Vector3.Lerp(place, place with { Y = up } + aside * outward, t),
                LookAtOffset = Vector3.Lerp(views[i].LookAtOffset, new(0, lookUp, 0), t),
            };
        }
        views[from] = views[from] with
        {
            CameraChangeAroundSpeed = true,
            CameraAroundTransformObj = middle,
            CameraAroundSpeed = CurvedCameraConfig.UsualSpeed / LoopRadius * Maths.Degrees,
        };
        views[to] = views[to] with { CameraEndAround = true };
        views.RemoveRange(from + 1, to - from - 1);
    }
}
