namespace LarderLane;

/// <summary>
/// Which models a city puts in the runner's way. The sizes of obstacles are the same everywhere. A name with a folder of its own, such as
/// "World/portal", is a model that all cities share.
/// </summary>
sealed record StreetKit(string Folder)
{
    public static readonly StreetKit Harbour = new("World"), Props = new("Props");

    public static readonly StreetKit West = new("West")
    {
        JumpBarrier = "west_jump", RollBar = "west_roll", Block = "west_block", Bush = "west_bush", Boxes = "west_barrels", Car = "west_wagon",
        Ramp = "west_ramp", Trams = ["west_tram", "west_coach"],
        Crossing = new("west_weed", 1.5f, ("wait", "cross"), ("wait_right", "cross_right")),
    };

    public static readonly StreetKit Mine = new("West")
    {
        JumpBarrier = "mine_jump", RollBar = "mine_roll", Block = "mine_block", Bush = "mine_bush", Boxes = "mine_powder", Car = "mine_cart_full",
        Ramp = "mine_ramp", Trams = ["mine_hopper", "mine_drill"],
    };

    public static readonly StreetKit Canal = new("Canal")
    {
        JumpBarrier = "canal_jump", RollBar = "canal_roll", Block = "canal_block", Bush = "canal_bush", Car = "gondola_car", Ramp = "canal_ramp",
        Trams = ["water_bus_teal", "water_bus_berry"],
    };

    public static readonly StreetKit Lagoon = new("Canal")
    {
        JumpBarrier = "lagoon_jump", RollBar = "lagoon_roll", Block = "lagoon_block", Bush = "lagoon_bush", Car = "lagoon_taxi", Ramp = "lagoon_ramp",
        Trams = ["ferry_sky", "ferry_violet"], Crossing = new("lagoon_octopus", 1.5f, ("wait", "cross"), ("wait_right", "cross_right")),
    };

    public static readonly StreetKit FloatingMarket = new("Forest")
    {
        JumpBarrier = "market_jump", RollBar = "market_roll", Block = "market_block", Bush = "market_bush",
        Boxes = "market_baskets", Car = "market_taxi",
        Ramp = "market_ramp", Trams = ["market_bus", "market_bus_blue"],
    };

    public static readonly StreetKit Forest = new("Forest")
    {
        JumpBarrier = "forest_jump", RollBar = "forest_roll", Block = "forest_block", Bush = "forest_bush",
        Boxes = "forest_hives", Car = "forest_cart",
        Ramp = "forest_ramp", Trams = ["forest_train", "forest_timber"],
        Crossing = new("World/dog", 1.5f, ("wait", "cross_1"), ("wait_right", "cross_2_right"), ("wait", "cross_3")),
    };

    public static readonly StreetKit Relic = new("Relic")
    {
        HasTwins = true, JumpBarrier = "temple_jump", RollBar = "temple_roll", Block = "temple_low", Bush = "temple_soft", Boxes = "vase_tall",
        Car = "temple_tortoise", Ramp = "temple_ramp", Boulder = "rolling_ball", Trams = ["temple_ram", "temple_idol"],
        Crossing = new("temple_hopper", 1.5f, ("wait", "cross"), ("wait_right", "cross_right")),
    };

    public static readonly StreetKit Hall = Relic with
    {
        JumpBarrier = "hall_jump",
        RollBar = "hall_roll",
        Block = "hall_low",
        Bush = "hall_soft",
        Boxes = "vase_dawn",
        Car = "hall_snail",
        Ramp = "hall_ramp",
        Trams = ["hall_idol", "temple_ram"],
    };

    public static readonly StreetKit GreatWall = Relic with
    {
        JumpBarrier = "dawn_jump",
        RollBar = "dawn_roll",
        Block = "dawn_low",
        Bush = "dawn_soft",
        Boxes = "vase_dawn",
        Car = "dawn_cart",
        Ramp = "dawn_ramp",
        Trams = ["dawn_wagon_carp", "dawn_wagon_drum"],
    };

    public string JumpBarrier { get; init; } = "barrier_jump";
    public string RollBar { get; init; } = "barrier_roll";
    public string Block { get; init; } = "block_low";
    public string Bush { get; init; } = "bush_jump";
    public string Boxes { get; init; } = "power_box";
    public string Car { get; init; } = "car";
    public string Ramp { get; init; } = "ramp";
    public string Boulder { get; init; } = "West/boulder";
    public string SpeedStrip { get; init; } = "World/speed_strip";

    /// <summary>Trams; each also has carriages, "…_middle".</summary>
    public string[] Trams { get; init; } = ["tram_blue", "tram_teal", "tram_violet"];

    /// <summary>The animal, or whatever else, that crosses the street.</summary>
    public Crosser Crossing { get; init; } = new("dog", 1.5f, ("wait", "cross_1"), ("wait_right", "cross_2_right"), ("wait", "cross_3"));

    /// <summary>How long before the runner it sets out, and its clips: waiting, and the whole walk.</summary>
    public sealed record Crosser(string Model, float Seconds, params (string Wait, string Cross)[] Ways);

    /// <summary>What stands on the left of the street is a model of its own, "…_left", and not that of the right turned round.</summary>
    public bool HasTwins { get; init; }

    public bool Has(string name) => Resources.Existing(Path.Combine(Resources.AssetsFolder, PathOf(name)), ".glb") != null;
    public string PathOf(string name) => name.Contains('/') ? "Models/" + name : $"Models/{Folder}/{name}";
    public Model? Model(string name) => Resources.Load<Model>(PathOf(name));

    public SceneObject Show(string model, Vector3 at, float turn = 0, bool casts = true, float size = 1) => new(model)
    {
        LocalPosition = at, LocalAngles = new(0, turn, 0), LocalScale = new(size),
        Components = [new MeshRenderer { Model = Model(model), CastsShadow = casts }],
    };

    public static SceneObject Cloud(bool isLong, Vector3 at, float turn, float size)
    {
        var cloud = Harbour.Show(isLong ? "cloud_long" : "cloud_short", at, turn, false, size);
        cloud.Get<MeshRenderer>()!.Material = White;
        return cloud;
    }

    /// <summary>Light that can only be seen from nearby.</summary>
    public static Material GoldGlow => field ??= new(Shading.Light, "Gold Glow");

    static Material White => field ??= new(Shading.Plain, "Cloud");

    /// <summary>Something that faces the street from one of its sides (1 is the right) and takes some room along it.</summary>
    public SceneObject ShowBeside(int side, string model, float x, float y, float z, float room, bool casts = true)
    {
        bool turned = side < 0 && !HasTwins;
        if (side < 0 && HasTwins && Has(model + "_left")) model += "_left";
        return Show(model, new(side * x, y, turned ? z + room : z), turned ? 180 : 0, casts);
    }
}
