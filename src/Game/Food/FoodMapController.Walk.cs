/*
 * Walks the character to and fro through the current city, with stops where he speaks.
 * ShowCharacter ends any earlier walk, dresses and scales him and starts the Walk routine. Walk
 * moves him along a way by distance covered and reacts to the kind of each point he reaches: it
 * waits and talks, or cuts away what lies behind a wall. StopCharacterMove ends the routine and
 * clears the bubble and the cut.
 */
namespace LarderLane;

// The character on his way through the city.
public sealed partial class FoodMapController
{
    const string Walking = "MapCharacterMoveSpline";

    /// <summary>From here on he has reached a point.</summary>
    const float Near = 5;

    const float Size = 0.9f, SizeInBoat = 0.7f;

    public MapCharacter mapCharacter = null!;

    /// <summary>Units a second; seconds at a place where he waits.</summary>
    public float mapCharMoveSpeed = 16, moveWaitAllTime = 1.5f;

    static readonly string[] buildingLines = ["MapSay_1", "MapSay_2", "MapSay_3", "MapSay_4"], completeLines = ["MapSay_5", "MapSay_6", "MapSay_7"];

    /// <param name="goesOn">He sets out where he stands, not at the end of the street.</param>
    void ShowCharacter(bool shown, bool goesOn = false)
    {
        StopCharacterMove();
        mapCharacter.Object.Active = shown;
        if (!shown) return;
        mapCharacter.InitMapCharacterSkin();
        mapCharacter.Object.LocalScale = new(curCityType == CityTransitionType.WaterCity_Enter ? SizeInBoat : Size);
        StartRoutine(Walking, Walk(goesOn));
    }

    public void StopCharacterMove()
    {
        StopRoutine(Walking);
        // A routine stopped in the middle of a wait or a room never reaches its own clean-up, so
        // the bubble and the cut are cleared here.
        Say(null);
        HideBeyond(IntoRoomHideType.Normal, default);
    }

    /// <summary>There and back for ever, on the same two ways until he is stopped.</summary>
    IEnumerator Walk(bool goesOn)
    {
        var ways = curCityMap!.Ways;
        bool isComplete = LocalDB.CityReward[curCityType];
        // Picked once per walk and kept; each array needs at least one way for the city's state,
        // finished or not.
        MapWay there = Any(isComplete ? ways.splineStart_End : ways.splineStart_EndUnComplete),
            back = Any(isComplete ? ways.splineEnd_Start : ways.splineEnd_StartUnComplete);
        string[] lines = isComplete ? completeLines : buildingLines;
        int line = Rng.Range(0, lines.Length);
        for (var way = there; ; way = way == there ? back : there)
        {
            // Gives the distance already covered and the next point to reach, so he goes on from
            // where he stands; otherwise both begin at 0.
            var (walked, next) = goesOn ? way.From(mapCharacter.Object.LocalPosition) : default;
            // Applies to the first way alone; the later ones are walked from their start.
            goesOn = false;
            // Being near the end is not enough: with five points, next must have reached 4, so a
            // way that passes close to its own end is not cut short.
            for (; Vector3.Distance(mapCharacter.Object.LocalPosition, way.End) > Near || next < way.Points.Count - 1; walked += mapCharMoveSpeed * Time.Delta)
            {
                mapCharacter.MapCharacterPlayWalkClip();
                mapCharacter.Step(way.PositionAt(walked), way.RotationAt(walked),
                    next < way.Points.Count && way.Points[next].pointType is MapWayPointType.IntoRoom or MapWayPointType.InRoom);
                // Steps must stay short against Near, or a point could be jumped over: at 16 units
                // a second a frame of 1/60 s covers about 0.27.
                if (next < way.Points.Count && Vector3.Distance(mapCharacter.Object.LocalPosition, way.Points[next].Position) < Near)
                {
                    var kind = way.Points[next++].pointType;
                    // After the increment, next is the point behind the door, which supplies the
                    // side and the wall. An IntoRoom point therefore must not be the last of its
                    // way.
                    if (kind is MapWayPointType.IntoRoom) HideBeyond(way.Points[next].hideType, way.Points[next].Position);
                    else if (kind is not MapWayPointType.InRoom) HideBeyond(IntoRoomHideType.Normal, default);
                    if (kind == MapWayPointType.Wait)
                    {
                        mapCharacter.MapCharacterPlayIldeClip();
                        // Lines follow in turn from a random start: with three lines and a start
                        // at 2 the order is 2, 0, 1.
                        Say(lines[line++ % lines.Length]);
                        // The distance walked stands still during this loop, so he goes on from
                        // the same spot.
                        for (float time = 0; time < moveWaitAllTime; time += Time.Delta) yield return null;
                        Say(null);
                    }
                }
                yield return null;
            }
        }

        static MapWay Any(MapWay[] ways) => ways[Rng.Range(0, ways.Length)];
    }

    /// <summary>Shows a line in a bubble over his head; none hides it.</summary>
    void Say(string? line)
    {
        if (MapPopUI.instance?.speech is not { } bubble) return;
        bubble.Show(line != null && textShow);
        if (line == null || mapCamera == null) return;
        const float aboveHead = 21;
        bubble.Position = InterfaceSystem.FromScreen(ToFlat(mapCamera.WorldToScreen(mapCharacter.Object.Position + new Vector3(0, aboveHead, 0))));
        var words = bubble.GetInChildren<LanguageLocal>()!;
        words.ReplaceText(words.languageKey = line, "");

        static Vector2 ToFlat(Vector3 point) => new(point.X, point.Y);
    }

    /// <summary>What is behind the wall of a house is not seen.</summary>
    void HideBeyond(IntoRoomHideType side, Vector3 wall)
    {
        var facing = side switch
        {
            IntoRoomHideType.LargeZ => Vector3.UnitZ, IntoRoomHideType.LessZ => -Vector3.UnitZ,
            IntoRoomHideType.LargeX => Vector3.UnitX, IntoRoomHideType.LessX => -Vector3.UnitX, _ => default,
        };
        // A plane as normal and distance in world space: LargeZ with a wall at z = 40 gives (0, 0,
        // 1, 40), LessZ gives (0, 0, -1, -40). Normal gives a zero normal, which describes no
        // plane.
        Drawing.SetGlobal("_Cut", new Vector4(facing, Vector3.Dot(facing, Transform.ToWorld(wall))));
    }
}
