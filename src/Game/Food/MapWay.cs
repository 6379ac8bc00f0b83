namespace LarderLane;

/// <summary>A way on the map, from one end of the street to the other.</summary>
public sealed class MapWay(params MapWayPoint[] points)
{
    readonly Spline _line = new([.. points.Select(static point => point.Position)]);

    public IReadOnlyList<MapWayPoint> Points => points;
    public Vector3 End => points[^1].Position;
    public Vector3 PositionAt(float distance) => _line.PositionAt(distance / _line.Length);
    public Quaternion RotationAt(float distance) => _line.RotationAt(distance / _line.Length);
}
