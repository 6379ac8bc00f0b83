namespace LarderLane;

/// <summary>Roads that leave the lanes for a while.</summary>
partial class Stretch
{
    const float WayHeight = 0.5f, NodeSpacing = 60, RunwaySpeed = 240;

    /// <summary>What a piece with a loop needs: its length, and where along it the circle's middle lies, 140 to the right.</summary>
    public const float LoopLength = 960, LoopMiddle = LoopStart + 230;
    const float LoopStart = 70;

    /// <summary>
    /// A road that climbs in a full circle to the right, crosses the street high above, and comes down on it again. Each lane has its own
    /// line on it, and nothing else finds room on the piece.
    /// </summary>
    public Stretch LoopRoad(float z = LoopStart)
    {
        var way = Json.Parse(Resources.Load<string>("Models/Forest/runway_loop_way"))!.AsArray().Select(static row => row!.AsArray())
            .Select(static row => (Place: new Vector3((float)row[0]!, (float)row[1]!, (float)row[2]!), Right: new Vector3((float)row[3]!, 0, (float)row[4]!)))
            .Where(static point => point.Place.Y > WayHeight).ToArray();
        Spline Line(float x) => new([.. way.Select(point => point.Place + x * point.Right)]);

        var speed = new Curve((0, 0), (0.12f, 1), (0.86f, 1), (1, 0.1f));
        var marks = new SceneObject("Views");
        var views = MakeViews(Line(0), speed, marks);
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
                        currentSpeed = RunwaySpeed, speedCurvel = speed, cameraChangeNodes = views,
                        startPlaceCionLength = 80, stopPlaceCionLength = 1400, coinDistance = 60,
                    },
                    Switched(new BoxCollider { Center = new(x, JumpReach, 4), Size = new(LaneWidth, 2 * JumpReach, 8), IsTrigger = true }),
                    new AudioSource { Clip = Resources.Load<AudioClip>("Sounds/falling_wind"), Loop = true, Volume = 0.4f },
                ],
            });
        }
        return AddTall(StreetKit.Forest.Show("runway_loop", new(0, 0, z))).Add(road);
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
}
