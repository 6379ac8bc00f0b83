namespace LarderLane;

/// <summary>What leads into another city.</summary>
partial class Stretch
{
    const float GateHeight = 130;

    /// <summary>
    /// A gate across all lanes, at any height. The harbour town's first piece takes the last 180 units of the piece for itself, so a gate
    /// home leaves them bare, and stands far enough before them.
    /// </summary>
    public Stretch Portal(CityTransitionType city, float z)
    {
        var zone = new BoxCollider { Center = new(0, GateHeight / 2, 8), Size = new(3 * LaneWidth, GateHeight, 16), IsTrigger = true };
        return AddTall(kit.Show("World/portal", new(0, 0, z))).Add(new("Portal")
        {
            LocalPosition = new(0, 0, z), Components = [new TrackObject(), zone, new TransltionPickup { CUR = city, pickupCollider = zone }]
        });
    }
}
