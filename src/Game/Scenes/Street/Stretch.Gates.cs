namespace LarderLane;

/// <summary>What leads into another city.</summary>
partial class Stretch
{
    const float GateHeight = 130, HomeLength = 1020;

    /// <summary>So far a road home has ground and scenery of its own.</summary>
    public const float LastHouse = 840;

    /// <summary>The road to the harbour town: an easy way through the portal, and a free one behind it until the first houses are reached.</summary>
    public static Stretch RoadHome(StreetKit kit, string gate) => new Stretch(kit, "Road Home", HomeLength).As(TrackPieceType.CityTransition)
        .AddTall(kit.Show(gate, new(0, 0, LastHouse - 60)))
        .JumpBarrier(Lane.Left, 90).RollBar(Lane.Right, 90).Coins(Lane.Middle, 60, 14).Portal(CityTransitionType.MainCity_Enter, 300)
        .Coins(Lane.Middle, 360, 8).CoinsAcross(Lane.Middle, Lane.Left, 500).Coins(Lane.Left, 560, 8);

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
