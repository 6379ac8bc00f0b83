namespace LarderLane;

// His way through the city.
public sealed partial class MapCharacter
{
    const string Walking = "MapCharacterMoveSpline";

    /// <summary>From here on he has reached a point.</summary>
    const float Near = 5;

    /// <summary>Units a second; seconds at a place where he waits.</summary>
    public float mapCharMoveSpeed = 16, moveWaitAllTime = 1.5f;

    /// <summary>Hears when he stops to look at something, and when he goes on.</summary>
    public Action<bool>? Waits;

    /// <summary>There and back for ever, on the same two ways until he is stopped.</summary>
    /// <param name="isComplete">The houses can be visited.</param>
    /// <param name="goesOn">He sets out where he stands, not at the end of the street.</param>
    public void StartWalk(MapWays ways, bool isComplete, bool goesOn)
    {
        StopWalk();
        MapWay there = Any(isComplete ? ways.splineStart_End : ways.splineStart_EndUnComplete),
            back = Any(isComplete ? ways.splineEnd_Start : ways.splineEnd_StartUnComplete);
        StartRoutine(Walking, Walk(there, back, goesOn));

        static MapWay Any(MapWay[] ways) => ways[Rng.Looks.Range(0, ways.Length)];
    }

    /// <summary>The same for somebody who is already on his way when the city is first seen.</summary>
    public void StartAnywhere(MapWays ways)
    {
        var way = ways.splineStart_EndUnComplete[0];
        Object.LocalPosition = way.PositionAt(Rng.Looks.Range(0, way.Length));
        StartWalk(ways, false, true);
    }

    public void StopWalk()
    {
        StopRoutine(Walking);
        Waits?.Invoke(false);
        HideBeyond(IntoRoomHideType.Normal, default);
    }

    IEnumerator Walk(MapWay there, MapWay back, bool goesOn)
    {
        for (var way = there; ; way = way == there ? back : there)
        {
            var (walked, next) = goesOn ? way.From(Object.LocalPosition) : default;
            for (var to = way.PositionAt(walked); goesOn;)
            {
                var here = Object.LocalPosition with { Y = 0 };
                float step = mapCharMoveSpeed * Time.Delta, left = Vector3.Distance(here, to);
                goesOn = left > step;
                if (!goesOn) break;
                MapCharacterPlayWalkClip();
                Step(here + (to - here) * (step / left), Maths.LookRotation(to - here, Vector3.UnitY), false);
                yield return null;
            }
            for (; next < way.Points.Count; walked += mapCharMoveSpeed * Time.Delta)
            {
                MapCharacterPlayWalkClip();
                bool isAtDoor = way.Points[next].pointType is MapWayPointType.IntoRoom or MapWayPointType.InRoom;
                Step(way.PositionAt(walked), way.RotationAt(walked), isAtDoor);
                if (Vector3.Distance(Object.LocalPosition, way.Points[next].Position) < Near)
                {
                    var kind = way.Points[next++].pointType;
                    if (kind == MapWayPointType.IntoRoom) HideBeyond(way.Points[next].hideType, way.Points[next].Position);
                    else if (kind != MapWayPointType.InRoom) HideBeyond(IntoRoomHideType.Normal, default);
                    if (kind == MapWayPointType.Wait)
                    {
                        MapCharacterPlayIldeClip();
                        Waits?.Invoke(true);
                        for (float time = 0; time < moveWaitAllTime; time += Time.Delta) yield return null;
                        Waits?.Invoke(false);
                    }
                }
                yield return null;
            }
        }
    }

    /// <summary>What of him is behind the wall of a house is not seen.</summary>
    void HideBeyond(IntoRoomHideType side, Vector3 wall)
    {
        if (_figure == null) return;
        var facing = side switch
        {
            IntoRoomHideType.LargeZ => Vector3.UnitZ,
            IntoRoomHideType.LessZ => -Vector3.UnitZ,
            IntoRoomHideType.LargeX => Vector3.UnitX,
            IntoRoomHideType.LessX => -Vector3.UnitX,
            _ => default,
        };
        var cut = new Vector4(facing, Vector3.Dot(facing, Object.Parent!.Transform.ToWorld(wall)));
        foreach (var skin in _figure.Skins.Skins) skin.Cut = cut;
    }
}
