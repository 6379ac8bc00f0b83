namespace LarderLane;

/// <summary>What leads into another city.</summary>
partial class Stretch
{
    const float GateHeight = 130, BeforeArch = 40, HomeLength = 1020;

    /// <summary>So far a road home has ground and scenery of its own.</summary>
    public const float LastHouse = 840;

    /// <summary>The road to the harbour town: an easy way through the portal, and a free one behind it until the first houses are reached.</summary>
    public static Stretch RoadHome(StreetKit kit, string gate) => new Stretch(kit, "Road Home", HomeLength).As(TrackPieceType.CityTransition)
        .AddTall(kit.Show(gate, new(0, 0, LastHouse - 60)))
        .JumpBarrier(Lane.Left, 90).RollBar(Lane.Middle, 90).RollBar(Lane.Right, 90).Coins(Lane.Middle, 60, 14).Portal(CityTransitionType.MainCity_Enter, 300)
        .Coins(Lane.Middle, 360, 8).CoinsAcross(Lane.Middle, Lane.Left, 500).Coins(Lane.Left, 560, 8);

    /// <summary>
    /// A gate across all lanes, at any height. The harbour town's first piece takes the last 180 units of the piece for itself, so a gate
    /// home leaves them bare, and stands far enough before them.
    /// </summary>
    public Stretch Portal(CityTransitionType city, float z) => Add(MakePortal(city, z));

    SceneObject MakePortal(CityTransitionType city, float z)
    {
        var zone = new BoxCollider { Center = new(0, GateHeight / 2, 8), Size = new(3 * LaneWidth, GateHeight, 16), IsTrigger = true };
        var arch = kit.Show("World/portal", default);
        HideInFlight(arch);
        var shine = kit.Show("Relic/hall_halo_gold", new(0, 50, 10), 0, false, 2.4f);
        shine.Get<MeshRenderer>()!.Material = StreetKit.GoldGlow;
        shine.Add(new InitMaterials());
        arch.Holding(shine);
        return new("Portal")
        {
            LocalPosition = new(0, 0, z), Children = [arch],
            Components = [new TrackObject(), zone, new TransltionPickup { CUR = city, pickupCollider = zone }],
        };
    }

    /// <summary>
    /// Each time the gate of another city. Those that the player's level does not open yet are grey, and the run goes on below them; where
    /// a city has no streets there is no gate.
    /// </summary>
    public Stretch Crossroads(float z)
    {
        var gates = new RandomizerOneWarpGate { ThreeToOne = new("Closed") };
        var doors = new SceneObject("Crossroads") { LocalPosition = new(0, 0, z), Children = [gates.ThreeToOne], Components = [gates] };
        foreach (var city in Atlas.All)
        {
            if (city.Gate == "" || city.Scene == "") continue;
            SceneObject open = new("To " + city.Scene) { Children = [Arch(city.Gate, Color.White), MakePortal(city.Type, -BeforeArch)] };
            doors.Holding(open);
            var closed = Atlas.BehindGates.Contains(city) ? Arch(city.Gate, "8A90A8") : null;
            if (closed != null) gates.ThreeToOne.Holding(closed);
            gates.Gates.Add(new(city, open, closed));
        }
        return Add(doors);

        SceneObject Arch(string gate, Color tint)
        {
            var arch = kit.Show(gate, default);
            arch.Get<MeshRenderer>()!.Tint = tint;
            HideInFlight(arch);
            return new(gate) { Children = [arch] };
        }
    }
}
