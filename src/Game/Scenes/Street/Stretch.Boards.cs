using Pose = LarderLane.CurvedCameraConfig.NodeCharPose;

namespace LarderLane;

/// <summary>
/// Ways of boards that leave the street and come back to it. Whoever is there takes them, from any lane, so nothing else may stand below.
/// </summary>
partial class Stretch
{
    const float BoardSpeed = 165, Opening = 110, BetweenNodes = 42;

    /// <summary>The boards cover the rails.</summary>
    const float AboveStreet = 1.4f;

    /// <summary>The camera stands behind the rider and above his head, wherever that points.</summary>
    const float Behind = 38, Above = 28, Aside = 20, LookAbove = 9, LookAside = -5, LookAhead = 25, RunwayView = 43;

    /// <summary>A corkscrew: once over head and back onto the feet.</summary>
    public Stretch Corkscrew(float z, RunwayPaint paint, int side = 1)
    {
        const float radius = 27, run = 90, way = 460, lift = 3, end = run + way;
        const int steps = 32;
        var points = new List<RunwayPoint> { new(0, AboveStreet, 0, Pose.CurvedNormal), new(0, lift / 2, run / 2) };
        for (int i = 0; i <= steps; i++)
        {
            float t = i / (float)steps, angle = side * MathF.Tau * Maths.SmoothStep(0, 1, t);
            var up = new Vector3(-MathF.Sin(angle), MathF.Cos(angle), 0);
            points.Add(new(new Vector3(0, lift + radius, run + way * t) - radius * up, up, i == 2 ? Pose.CurvedSprint : Pose.None));
        }
        points.AddRange([new(0, lift / 2, end + 45, Pose.CurvedNormal), new(0, AboveStreet, end + 90), new(0, AboveStreet, end + 130)]);
        return Runway(z, paint, points);
    }

    /// <summary>A trestle that climbs in a bow above the roofs and ends there: the rest of the way leads through the air.</summary>
    public Stretch SkyLeap(float z, RunwayPaint paint, int side = 1)
    {
        Vector3 Lean(float amount) => Vector3.Normalize(new(side * amount, 1, 0));
        return Runway(z, paint,
        [
            new(0, AboveStreet, 0, Pose.CurvedNormal), new(0, 2, 60), new(new(-10 * side, 12, 140), Lean(0.3f), Pose.CurvedSprint),
            new(new(-16 * side, 26, 220), Lean(0.6f)), new(new(-8 * side, 38, 300), Lean(0.3f)), new(0, 50, 370), new(0, 60, 420, Pose.CurvedFly),
            new(0, 71, 490), new(0, 72, 550, Pose.CurvedFlyToHang), new(0, 60, 620), new(0, 36, 690), new(0, 10, 745, Pose.CurvedLanding),
            new(0, AboveStreet, 790), new(0, AboveStreet, 850),
        ]);
    }

    /// <summary>Along these points, seen from the middle lane. The boards end where he begins to fly, or else just before the end.</summary>
    public Stretch Runway(float z, RunwayPaint paint, List<RunwayPoint> points, float speed = BoardSpeed)
    {
        var way = new Spline([.. points.Select(static point => point.Place)]) { Ups = [.. points.Select(static point => point.Up)] };
        var runway = new CurvedCameraConfig
        {
            currentSpeed = speed, speedCurvel = new((0, 0), (0.2f, 1), (0.85f, 1), (1, 0)),
            startPlaceCionLength = Opening, stopPlaceCionLength = way.Length - 60, coinDistance = Spacing,
        };
        int lip = points.FindIndex(static point => point.Move == Pose.CurvedFly);
        var boards = new MeshRenderer { Mesh = new RunwayDeck(way, paint).Make(lip < 0 ? way.Length - 30 : way.ShareOfNode(lip) * way.Length, Opening) };
        var places = new SceneObject("Nodes");
        var move = Pose.None;
        int next = 0;
        for (float gone = 0; gone < way.Length; gone += BetweenNodes)
        {
            for (; next < points.Count && way.ShareOfNode(next) * way.Length <= gone; next++)
                if (points[next].Move != Pose.None) move = points[next].Move;
            var node = NodeOf(way, gone / way.Length, move);
            runway.cameraChangeNodes.Add(node);
            places.Holding(node.NodeTransformObj!);
        }
        return Carries(z).Add(new("Runway")
        {
            LocalPosition = new(0, 0, z),
            Components =
            [
                new TrackObject(), way, runway, boards,
                Switched(new BoxCollider { Center = new(0, 30, 2), Size = new(3 * LaneWidth, 60, 4), IsTrigger = true }),
            ],
            Children = [places],
        });
    }

    static CameraChangeNodeConfig NodeOf(Spline way, float share, Pose move)
    {
        var up = Vector3.Transform(Vector3.UnitY, way.RotationAt(share));
        return new()
        {
            currentNodeCharPose = move, NodeTransformObj = new("Node") { LocalPosition = way.PositionAt(share) },
            PositionOffset = new(up.X * Aside, up.Y * Above, -Behind), LookAtOffset = new(up.X * LookAside, up.Y * LookAbove, LookAhead),
            cameraFOV = RunwayView, CameraClamp = new(-2 * LaneWidth, 2 * LaneWidth),
            cameraToNextSpeed = CurvedCameraConfig.UsualSpeed / BetweenNodes,
        };
    }
}
