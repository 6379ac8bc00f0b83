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
        SceneObject? west = Closed(Atlas.West, "West/west_gate"), canals = Closed(Atlas.Canals, "Canal/canal_gate"),
            temples = Closed(Atlas.Temples, "Relic/temple_gate");
        var gates = new RandomizerOneWarpGate
        {
            Door_open_west = Open(Atlas.West, "West/west_gate"), Door_open_venice = Open(Atlas.Canals, "Canal/canal_gate"),
            Door_open_relic = Open(Atlas.Temples, "Relic/temple_gate"), Door_open_Forest = Open(Atlas.Forest, "Forest/forest_gate"),
            Door_open_BangkOk = Open(Atlas.FloatingMarket, "Forest/market_gate"), Door_open_Wall = Open(Atlas.GreatWall, "Relic/dawn_gate"),
            ThreeToOne = new("Closed"), ThreeToOne_west = west, ThreeToOne_venice = canals, ThreeToOne_relic = temples,
        };
        foreach (var gate in (SceneObject?[])[west, canals, temples])
            if (gate != null) gates.ThreeToOne.Holding(gate);
        var doors = new SceneObject("Crossroads") { LocalPosition = new(0, 0, z), Components = [gates] };
        foreach (var door in (SceneObject?[])[gates.Door_open_west, gates.Door_open_venice, gates.Door_open_relic, gates.Door_open_Forest,
            gates.Door_open_BangkOk, gates.Door_open_Wall, gates.ThreeToOne])
            if (door != null) doors.Holding(door);
        return Add(doors);

        SceneObject? Open(CityProfile city, string gate) =>
            city.Scene == "" ? null : new("To " + city.Scene) { Children = [Arch(gate, Color.White), MakePortal(city.Type, -BeforeArch)] };

        SceneObject? Closed(CityProfile city, string gate) => city.Scene == "" ? null : Arch(gate, "8A90A8");

        SceneObject Arch(string gate, Color tint)
        {
            var arch = kit.Show(gate, default);
            arch.Get<MeshRenderer>()!.Tint = tint;
            HideInFlight(arch);
            return new(gate) { Children = [arch] };
        }
    }
}
