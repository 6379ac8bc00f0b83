namespace LarderLane;

/// <summary>A point of a curved runway, which way the deck faces there, and what the rider does from there on, if it is something new.</summary>
readonly record struct RunwayPoint(Vector3 Place, Vector3 Up, CurvedCameraConfig.NodeCharPose Move = CurvedCameraConfig.NodeCharPose.None)
{
    public RunwayPoint(float x, float y, float z, CurvedCameraConfig.NodeCharPose move = CurvedCameraConfig.NodeCharPose.None)
        : this(new(x, y, z), Vector3.UnitY, move) { }
}
