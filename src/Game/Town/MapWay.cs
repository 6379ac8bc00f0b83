namespace LarderLane;

/// <summary>A way on the map, from one end of the street to the other.</summary>
public sealed class MapWay(params MapWayPoint[] points)
{
    readonly Spline _line = new([.. points.Select(static point => point.Position)]);

    public IReadOnlyList<MapWayPoint> Points => points;
    public float Length => _line.Length;

    /// <summary>How far somebody has come who stands beside the way, and the next point ahead of him.</summary>
    public (float Walked, int Next) From(Vector3 place)
    {
        const float step = 4;
        float nearest = 0;
        for (float walked = step; walked < _line.Length; walked += step)
            if (Vector3.DistanceSquared(PositionAt(walked), place) < Vector3.DistanceSquared(PositionAt(nearest), place)) nearest = walked;
        int next = 0;
        while (next < points.Length - 1 && _line.ShareOfNode(next) * _line.Length <= nearest) next++;
        return (nearest, next);
    }

    public Vector3 PositionAt(float distance) => _line.PositionAt(distance / _line.Length);
    public Quaternion RotationAt(float distance) => _line.RotationAt(distance / _line.Length);
}
