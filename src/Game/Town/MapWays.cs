using static LarderLane.MapWayPointType;

namespace LarderLane;

/// <summary>
/// The ways through a city, there and back. Each leads along the street with one visit on the way: as long as the city is built, to look
/// at a building site; later into the house.
/// </summary>
public sealed class MapWays
{
    /// <summary>Where the bars leave the street free.</summary>
    const float Top = 235, Bottom = 1085;

    /// <summary>From the place before a door to the wall, and as far again to where nobody is seen any more.</summary>
    const float ToWall = 4.5f, Inside = 9;

    public MapWay[] splineStart_End, splineEnd_Start, splineStart_EndUnComplete, splineEnd_StartUnComplete;

    /// <summary>He rows instead of walking.</summary>
    public bool IsWater { get; }

    public MapWays(MapLayout layout)
    {
        var street = layout.street;
        IsWater = street.boats.Length > 0;
        if (IsWater)
        {
            splineStart_End = splineStart_EndUnComplete = [.. street.boats.Select(static line => Row(line))];
            splineEnd_Start = splineEnd_StartUnComplete = [.. street.boats.Select(static line => Row([.. line.Reverse()]))];
            return;
        }
        int last = 0;
        while (Array.Exists(street.links, link => link[0] == last && link[1] == last + 1)) last++;
        int[] there = [.. Enumerable.Range(0, last + 1).Where(i => street.points[i][1] is > Top and < Bottom)], back = [.. there.Reverse()];
        splineStart_End = Visits(there, true);
        splineEnd_Start = Visits(back, true);
        splineStart_EndUnComplete = Visits(there, false);
        splineEnd_StartUnComplete = Visits(back, false);

        MapWay[] Visits(int[] line, bool isComplete) => [.. layout.rooms.Select(room => Visit(street, line, room, isComplete))];
    }

    static MapWay Visit(MapStreet street, int[] line, MapRoomPlace room, bool isComplete)
    {
        int door = street.doors[room.name], gate = Before(door), turn = Before(gate);
        var way = new List<MapWayPoint>();
        foreach (int point in line)
        {
            way.Add(new(At(point)));
            if (point != turn) continue;
            way.Add(new(At(gate)));
            if (isComplete) way.AddRange(GoIn(At(door), room));
            else way.Add(new(At(door), MapWayPointType.Wait));
            way.Add(new(At(gate), isComplete ? MapWayPointType.Wait : MapWayPointType.Normal));       // and tells what he thinks of it
        }
        return new([.. way]);

        Vector3 At(int point) => MapView.OnGround(street.points[point][0], street.points[point][1]);
        int Before(int point) => Array.Find(street.links, link => link[1] == point)![0];
    }

    /// <summary>The doors of the houses on the left look along -z, the others along -x.</summary>
    static IEnumerable<MapWayPoint> GoIn(Vector3 door, MapRoomPlace room)
    {
        var (ahead, hidden) = room.facing == "right" ? (Vector3.UnitZ, IntoRoomHideType.LargeZ) : (Vector3.UnitX, IntoRoomHideType.LargeX);
        return
        [
            new(door, IntoRoom), new(door + ahead * ToWall, InRoom, hidden), new(door + ahead * (ToWall + Inside), InRoom, hidden),
            new(door + ahead * ToWall, InRoom, hidden), new(door, OutRoom),
        ];
    }

    static MapWay Row(float[][] line) =>
        new([.. line.Select((point, i) =>
            new MapWayPoint(MapView.OnGround(point[0], point[1]), i == line.Length / 2 ? MapWayPointType.Wait : Normal))]);
}
