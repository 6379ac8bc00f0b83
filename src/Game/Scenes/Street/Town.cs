namespace LarderLane;

/// <summary>
/// Builds the harbour town on both sides of a stretch: houses in rows that never repeat, things along the kerb, and the sea. The
/// town is drawn from the name of the piece, so it is the same every time.
/// </summary>
sealed class Town
{
    const float Tile = 240, House = 44, Kerb = 38.5f, Pavement = 1.2f, Gap = 0.6f, Narrowest = 30;

    static readonly string[] houses =
        ["house_arcade", "house_bakery", "house_cafe", "house_fish", "house_flower", "house_harbour", "house_home", "house_ice", "house_tall"];
    static readonly string[] greens = ["tree", "lemon_tree", "tree_olive", "palm", "cypress"];
    static readonly string[] kerbThings = ["flower_box", "bench", "crates", "barrel", "parasol", "flower_box", "palm", "lemon_tree", "bush", "tree"];
    static readonly string[] quayThings = ["bollard", "crates", "palm", "bollard", "bench", "barrel", "flower_box", "bollard", "palm"];

    readonly Stretch _stretch;
    readonly StreetKit _kit;
    readonly Random _chance;
    readonly List<string> _recent = [];

    public Town(Stretch stretch)
    {
        (_stretch, _kit) = (stretch, stretch.Kit);
        int seed = 17;
        foreach (char letter in stretch.Name) seed = seed * 31 + letter;
        _chance = new Random(seed);
    }

    // ---- whole sides

    /// <summary>A street with houses on both sides.</summary>
    public Town Street(string ground = "street")
    {
        Ground(ground);
        Paved(1);
        Paved(-1);
        Houses(1);
        Houses(-1);
        KerbThings(1, kerbThings);
        KerbThings(-1, kerbThings);
        return this;
    }

    /// <summary>Houses on the right, the harbour on the left.</summary>
    public Town Quay()
    {
        Ground("street");
        Paved(1);
        for (float z = Tile; z <= _stretch.Length; z += Tile)
        {
            Put("quay", new(0, 0, z), 180, false);
            Put("sea", new(-50, -8, z), 180, false);
        }
        Houses(1);
        KerbThings(1, kerbThings);
        KerbThings(-1, quayThings);
        for (float z = 30 + _chance.Next(40); z < _stretch.Length - 20; z += 70 + _chance.Next(70))
            Put(_chance.Next(2) == 0 ? "boat_red" : "boat_blue", new(-68 - _chance.Next(3) * 32, -7, z), _chance.Next(-30, 31), false);
        return this;
    }

    /// <summary>Platforms on both sides, houses behind them.</summary>
    public Town Station()
    {
        Ground("platform");
        Paved(1, "pavement_platform");
        Paved(-1, "pavement_platform");
        Houses(1, 52, 4);
        Houses(-1, 52, 4);
        KerbThings(1, ["signal", "bench", "flower_box", "power_box", "cypress"], 4);
        KerbThings(-1, ["power_box", "cypress", "bench", "flower_box"], 4);
        return this;
    }

    /// <summary>Something special between the houses: keep it free with <see cref="Street"/> called first.</summary>
    public Town Garland(float z, float up = 0) => Tall("garland", new(0, up, z));
    public Town Gate(float z) => Tall("portal", new(0, 0, z));

    Town Tall(string model, Vector3 at)
    {
        _stretch.AddTall(_kit.Show(model, at));
        return this;
    }

    public Town Put(string model, Vector3 at, float turn = 0, bool casts = true, float size = 1)
    {
        _stretch.Add(_kit.Show(model, at, turn, casts, size));
        return this;
    }

    // ---- parts of them

    void Ground(string kind)
    {
        for (float z = 0; z < _stretch.Length; z += Tile)
            Put("ground_" + (kind == "street" && _chance.Next(4) == 0 ? "crossing" : kind), new(0, 0, z), 0, false);
    }

    void Paved(int side, string model = "pavement")
    {
        for (float z = 0; z < _stretch.Length; z += Tile) Put(model, new(0, 0, side > 0 ? z : z + Tile), side > 0 ? 0 : 180, false);
    }

    /// <summary>A row that fills the side; now and then a small garden lies between two houses.</summary>
    void Houses(int side, float at = House, float height = Pavement)
    {
        float z = 2;
        bool tower = _chance.Next(3) == 0;
        while (_stretch.Length - z >= Narrowest)
        {
            float left = _stretch.Length - z;
            if (left > 100 && _chance.Next(5) == 0)
            {
                Garden(side, z, at, height);
                z += 28;
                continue;
            }
            string name = tower && z > 120 ? "clock_tower" : Pick(left);
            if (name == "clock_tower") tower = false;
            float width = WidthOf(name);
            var house = _kit.Show(name, new(side * at, height, side > 0 ? z : z + width), side > 0 ? 0 : 180, side > 0);      // the sun comes from the left: shade would dull the lanes
            if (name == "clock_tower") _stretch.AddTall(house);
            else _stretch.Add(house);
            z += width + Gap;
        }
        if (_stretch.Length - z > 8) Garden(side, z, at, height, _stretch.Length - z);
    }

    string Pick(float room)
    {
        for (int tries = 0; ; tries++)
        {
            string name = houses[_chance.Next(houses.Length)];
            if (WidthOf(name) > room || tries < 20 && _recent.Contains(name))
            {
                if (tries < 60) continue;
                name = "house_tall";
            }
            _recent.Add(name);
            if (_recent.Count > 4) _recent.RemoveAt(0);
            return name;
        }
    }

    void Garden(int side, float z, float at, float height, float room = 28)
    {
        for (float step = 7; step < room; step += 12)
            Put(greens[_chance.Next(greens.Length)], new(side * (at + 6 + _chance.Next(14)), height, z + step), _chance.Next(360), side > 0);
        if (room > 20) Put("cypress", new(side * (at + 26), height, z + room / 2), 0, false);
    }

    void KerbThings(int side, string[] things, float height = Pavement)
    {
        int next = _chance.Next(things.Length);
        bool lamp = true;
        for (float z = 14; z < _stretch.Length - 8; z += 26, lamp = !lamp)
        {
            string name = lamp ? "lamp" : things[next++ % things.Length];
            Put(name, new(side * Kerb, height, z + _chance.Next(5)), side > 0 ? 0 : 180, side > 0);
        }
    }

    /// <summary>The room a house takes in its row; the overhang of its roof may touch the next one.</summary>
    float WidthOf(string name) => _kit.Model(name) is { Bounds: var bounds } ? bounds.Min.Z + bounds.Max.Z : Narrowest;
}
