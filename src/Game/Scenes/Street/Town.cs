namespace LarderLane;

/// <summary>
/// Builds the harbour town on both sides of a stretch: houses in rows that never repeat, things along the kerb, squares and the sea.
/// The town is drawn from the name of the piece, so it is the same every time.
/// </summary>
sealed class Town
{
    const float UsualTile = 240, House = 44, Kerb = 38.5f, StallPlace = 34, Pavement = 1.2f, Gap = 0.6f, Narrowest = 30, SquareLength = 76,
        BackRow = 96;

    static readonly string[] houses =
        ["house_arcade", "house_bakery", "house_cafe", "house_fish", "house_flower", "house_harbour", "house_home", "house_ice", "house_tall"];
    static readonly string[] greens = ["tree", "lemon_tree", "tree_olive", "palm", "cypress"];
    static readonly string[] kerbThings = ["flower_box", "bench", "crates", "barrel", "parasol", "flower_box", "palm", "lemon_tree", "bush", "tree"];
    static readonly string[] quayThings = ["bollard", "bench", "bollard", "barrel", "bollard", "flower_box"];
    static readonly string[] platformThings = ["signal", "bench", "flower_box", "power_box", "cypress", "crates"];

    readonly Stretch _stretch;
    readonly StreetKit _kit;
    readonly Random _chance;
    readonly Sight _sight;
    readonly List<string> _recent = [];

    /// <summary>Tiles are stretched a little until they fit.</summary>
    readonly float _tile;

    /// <summary>Where the kerb is taken, by side.</summary>
    readonly List<(int Side, float From, float To)> _taken = [];

    public Town(Stretch stretch, Sight sight)
    {
        (_stretch, _kit, _sight) = (stretch, stretch.Kit, sight);
        _tile = stretch.Length / MathF.Floor(stretch.Length / UsualTile);
        int seed = 17;
        foreach (char letter in stretch.Name) seed = seed * 31 + letter;
        _chance = new Random(seed);
    }

    // ---- whole streets

    /// <summary>A street with houses on both sides.</summary>
    public void Street()
    {
        if (_sight == Sight.Station)
        {
            Station();
            return;
        }
        int side = _chance.Next(2) * 2 - 1;
        Ground("street");
        for (int s = -1; s <= 1; s += 2)
        {
            Paved(s);
            string? middle = s != side ? null : _sight switch { Sight.Fountain => "fountain", Sight.Bandstand => "bandstand", _ => null };
            Houses(s, House, Pavement, middle);
        }
        Across();
        if (_sight == Sight.Stalls) Stalls(side);
        KerbThings(1, kerbThings);
        KerbThings(-1, kerbThings);
    }

    /// <summary>Houses on the right, the harbour on the left.</summary>
    public void Quay()
    {
        Ground("quay");
        Paved(1);
        Tiles("quay", -1);
        Tiles("sea", -1, -50, -8);
        Houses(1, House, Pavement, _sight == Sight.Fountain ? "fountain" : null);
        Across();
        Harbour();
        KerbThings(1, kerbThings);
        KerbThings(-1, quayThings, lampEvery: 4);
    }

    /// <summary>Platforms on both sides, houses behind them.</summary>
    void Station()
    {
        Ground("platform");
        for (int side = -1; side <= 1; side += 2)
        {
            Paved(side, "pavement_platform");
            Houses(side, 52, 4, null);
            KerbThings(side, platformThings, 4);
        }
        Tall("garland", 20);
        Tall("garland", _stretch.Length - 20);
    }

    // ---- sights

    /// <summary>What spans the street.</summary>
    void Across()
    {
        switch (_sight)
        {
            case Sight.WalkBridge:
                Tall("walk_bridge", 200 + _chance.Next(60));
                break;
            case Sight.None or Sight.Regatta or Sight.Stalls:
                int side = _chance.Next(2) * 2 - 1;
                _stretch.AddTall(_kit.Show(side > 0 ? "balloon_red" : "balloon_blue",
                    new(side * (38 + _chance.Next(20)), 104 + _chance.Next(16), _stretch.Length * 0.7f), 0, false));
                break;
            case Sight.Lanterns or Sight.Flags:
                for (float z = 50; z < _stretch.Length; z += 90) Tall(_sight == Sight.Flags ? "garland" : "lantern_string", z);
                break;
        }
    }

    void Tall(string model, float z)
    {
        _stretch.AddTall(_kit.Show(model, new(0, 0, z)));
        if (model == "walk_bridge") Take(0, z - 2, z + 26);
    }

    void Stalls(int side)
    {
        for (float z = 60; z < _stretch.Length - 60; z += 28 + _chance.Next(3) * 26)
        {
            string name = _chance.Next(2) == 0 ? "stall_fish" : "stall_fruit";
            float width = WidthOf(name);
            Put(name, new(side * StallPlace, Pavement, side > 0 ? z : z + width), side > 0 ? 0 : 180, side > 0);
            Take(side, z - 3, z + width + 3);
        }
    }

    void Harbour()
    {
        float middle = _stretch.Length / 2;
        switch (_sight)
        {
            case Sight.Wheel: Put("wheel", new(-98, -6, middle + 120), -12, false); break;
            case Sight.Steamer: Put("steamer", new(-69, -6, middle + 40), _chance.Next(2) * 180 + 3, false); break;
            case Sight.Lighthouse: Put("lighthouse", new(-82, -8, middle + 90), 0, false, 1.2f); break;
            case Sight.Cranes:
                for (float z = 90; z < _stretch.Length; z += 150)
                {
                    Put("harbour_crane", new(-41.5f, Pavement, z), 180 + _chance.Next(-20, 21), false);
                    Take(-1, z - 9, z + 9);
                }
                break;
        }
        int steps = _sight == Sight.Regatta ? 34 : 90;
        bool Free(float z) => _sight is not (Sight.Steamer or Sight.Cranes) || z < middle - 90 || z > middle + 90;
        for (float z = 24 + _chance.Next(30); z < _stretch.Length - 16; z += steps + _chance.Next(40))
            if (Free(z)) Put(_chance.Next(2) == 0 ? "boat_red" : "boat_blue", new(-68 - _chance.Next(3) * 30, -7, z), _chance.Next(-30, 31), false);
    }

    // ---- parts

    void Put(string model, Vector3 at, float turn = 0, bool casts = true, float size = 1) => _stretch.Add(_kit.Show(model, at, turn, casts, size));

    void Ground(string kind)
    {
        for (float z = 0; z < _stretch.Length - 1; z += _tile) PutTile("ground_" + (kind == "street" && _chance.Next(4) == 0 ? "crossing" : kind),
            new(0, 0, z), 1);
    }

    /// <summary>With the streets behind the houses, which wide windows show between them.</summary>
    void Paved(int side, string model = "pavement")
    {
        Tiles(model, side);
        Tiles("harbour_far", side);
    }

    void Tiles(string model, int side, float x = 0, float y = 0)
    {
        for (float z = 0; z < _stretch.Length - 1; z += _tile) PutTile(model, new(x, y, z), side);
    }

    void PutTile(string model, Vector3 at, int side)
    {
        var tile = _kit.Show(model, side > 0 ? at : at with { Z = at.Z + _tile }, side > 0 ? 0 : 180, false);
        tile.LocalScale = new(1, 1, _tile / UsualTile);
        _stretch.Add(tile);
    }

    /// <summary>A row that fills the side; now and then a small garden lies between two houses, and perhaps a square in the middle.</summary>
    void Houses(int side, float at, float height, string? square)
    {
        float z = 2;
        bool tower = _chance.Next(3) == 0;
        while (_stretch.Length - z >= Narrowest)
        {
            float left = _stretch.Length - z;
            if (square != null && z > 140)
            {
                Square(side, z, square);
                z += SquareLength;
                square = null;
                continue;
            }
            if (left > 100 && _chance.Next(6) == 0)
            {
                Garden(side, z, at, height, 28);
                z += 28;
                continue;
            }
            string name = tower && z > 120 ? "clock_tower" : Pick(left);
            if (name == "clock_tower") tower = false;
            float width = WidthOf(name);
            PutHouse(name, side, at, height, z, width);
            z += width + Gap;
        }
        if (_stretch.Length - z > 8) Garden(side, z, at, height, _stretch.Length - z);
    }

    /// <summary>The sun comes from the left: the shade of the houses there would dull the lanes.</summary>
    void PutHouse(string name, int side, float at, float height, float z, float width)
    {
        var house = _kit.Show(name, new(side * at, height, side > 0 ? z : z + width), side > 0 ? 0 : 180, side > 0);
        if (name == "clock_tower") _stretch.AddTall(house);
        else _stretch.Add(house);
    }

    /// <summary>One that fits and has not been seen for a while.</summary>
    string Pick(float room)
    {
        string name = houses[_chance.Next(houses.Length)];
        for (int tries = 0; WidthOf(name) > room || _recent.Contains(name); tries++)
        {
            name = houses[_chance.Next(houses.Length)];
            if (tries > 40) _recent.Clear();
        }
        _recent.Add(name);
        if (_recent.Count > 4) _recent.RemoveAt(0);
        return name;
    }

    /// <summary>The houses step back and leave room for trees around something to look at.</summary>
    void Square(int side, float z, string middle)
    {
        Put(middle, new(side * 62, Pavement, z + SquareLength / 2), 0, side > 0);
        for (int i = 0; i < 4; i++)
            Put(greens[_chance.Next(greens.Length)], new(side * (46 + i % 2 * 32), Pavement, z + 10 + i / 2 * (SquareLength - 20)),
                _chance.Next(360), side > 0);
        for (float step = 0; step < SquareLength - 20;)
        {
            string name = Pick(SquareLength);
            float width = WidthOf(name);
            PutHouse(name, side, BackRow, Pavement, z + step, width);
            step += width + Gap;
        }
    }

    void Garden(int side, float z, float at, float height, float room)
    {
        for (float step = 7; step < room; step += 12)
            Put(greens[_chance.Next(greens.Length)], new(side * (at + 6 + _chance.Next(14)), height, z + step), _chance.Next(360), side > 0);
        if (room > 20) Put("cypress", new(side * (at + 26), height, z + room / 2), 0, false);
    }

    void Take(int side, float from, float to) => _taken.Add((side, from, to));

    void KerbThings(int side, string[] things, float height = Pavement, int lampEvery = 2)
    {
        int next = _chance.Next(things.Length), place = 0;
        for (float z = 14; z < _stretch.Length - 8; z += 26, place++)
        {
            string name = place % lampEvery == 0 ? "lamp" : things[next++ % things.Length];
            if (!_taken.Exists(taken => (taken.Side == side || taken.Side == 0) && taken.From < z + 8 && taken.To > z - 8))
                Put(name, new(side * Kerb, height, z), side > 0 ? 0 : 180, side > 0);
        }
    }

    /// <summary>The room a house takes in its row; the overhang of its roof may touch the next one.</summary>
    float WidthOf(string name) => _kit.Model(name) is { Bounds: var bounds } ? bounds.Min.Z + bounds.Max.Z : Narrowest;
}
