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
        foreach (float z in (ReadOnlySpan<float>)[20, _stretch.Length - 20]) _stretch.AddTall(_kit.Show("garland", new(0, 0, z)));
    }

    // ---- sights

    /// <summary>What spans the street, another thing each time unless the piece is known for it.</summary>
    void Across()
    {
        if (_sight == Sight.WalkBridge)
        {
            float z = 200 + _chance.Next(60);
            _stretch.AddTall(_kit.Show("walk_bridge", new(0, 0, z)));
            Take(0, z - 2, z + 26);
        }
        else if (_sight is Sight.Flags or Sight.Lanterns) _stretch.Add(Strings(_sight == Sight.Flags ? "garland" : "lantern_string"));
        else _stretch.OneOf(Strings("garland"), Strings("lantern_string"), Balloon("balloon_red"), Balloon("balloon_blue"));
    }

    SceneObject Strings(string model)
    {
        var strings = new SceneObject(model);
        for (float z = 50; z < _stretch.Length; z += 90) strings.Holding(_kit.Show(model, new(0, 0, z)));
        return HiddenInFlight(strings);
    }

    SceneObject Balloon(string model) =>
        HiddenInFlight(_kit.Show(model, new(38 + _chance.Next(20), 104 + _chance.Next(16), _stretch.Length * 0.7f), 0, false))
            .With(new TrackObject(), new Mirror());

    /// <summary>Below an object of its own, which chance may switch off.</summary>
    SceneObject HiddenInFlight(SceneObject thing)
    {
        _stretch.HideInFlight(thing);
        return new("Above") { Children = [thing] };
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
        _stretch.Add(Cat(side, 46));
    }

    /// <summary>Sleeps on the crates before the first stall, and looks after the runner.</summary>
    SceneObject Cat(int side, float z)
    {
        const float ahead = 70, top = 13.6f, middle = 7.6f;
        var model = _kit.Model("market_cat")!;
        var player = new ClipPlayer { Clips = model.Clips };
        Take(side, z - 3, z + 19);
        return new("Cat")
        {
            LocalPosition = new(side * Kerb, Pavement, z),
            Components =
            [
                new TrackObject(),
                new AnimationColliderPlay { curAnimation = player, animationClips = [model.Clip("look")!, model.Clip("sleep")!] },
                new BoxCollider { Center = new(-side * Kerb, 30, -ahead), Size = new(60, 60, 6), IsTrigger = true },
            ],
            Children =
            [
                _kit.Show("crates", default, 0, side > 0),
                new("Body")
                {
                    LocalPosition = new(0, top, middle), LocalAngles = new(0, 180 + side * 40, 0),
                    Components = [player, new SkinnedRenderer { Model = model }],
                },
            ],
        };
    }

    void Harbour()
    {
        float middle = _stretch.Length / 2;
        bool isBig = _sight is Sight.Wheel or Sight.Steamer or Sight.Lighthouse;
        if (isBig)
            _stretch.OneOf(_kit.Show("wheel", new(-98, -6, middle + 60), -12, false), _kit.Show("steamer", new(-69, -6, middle + 40), 3, false),
                _kit.Show("steamer", new(-69, -6, middle + 40), 183, false), _kit.Show("lighthouse", new(-82, -8, middle + 60), 0, false, 1.2f));
        if (_sight == Sight.Cranes)
            for (float z = 90; z < _stretch.Length; z += 150)
            {
                Put("harbour_crane", new(-41.5f, Pavement, z), 180 + _chance.Next(-20, 21), false);
                Take(-1, z - 9, z + 9);
            }
        int steps = _sight == Sight.Regatta ? 34 : 90;
        bool Free(float z) => !isBig && _sight != Sight.Cranes || z < middle - 90 || z > middle + 90;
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

    /// <summary>A row that fills the side; now and then a small garden lies between two houses, and perhaps a square.</summary>
    void Houses(int side, float at, float height, string? square)
    {
        var row = new ShuffledRow();
        var houses = new SceneObject("Houses") { Components = [row] };
        _stretch.Add(houses);
        float z = 2, gap = z;
        bool tower = _chance.Next(3) == 0;
        while (_stretch.Length - z >= Narrowest)
        {
            float left = _stretch.Length - z;
            if (square != null && z > 140)
            {
                Stand(SquareLength, 0, Square(side, square));
                square = null;
            }
            else if (left > 100 && _chance.Next(6) == 0) Stand(28, 0, Garden(side, at, height, 28));
            else
            {
                string name = tower && z > 120 ? "clock_tower" : Pick(left);
                if (name == "clock_tower") tower = false;
                float width = WidthOf(name);
                Stand(width, Gap, MakeHouse(name, side, at, height, width));
            }
        }
        if (_stretch.Length - z > 8) Stand(_stretch.Length - z, 0, Garden(side, at, height, _stretch.Length - z));

        void Stand(float width, float gapBehind, SceneObject thing)
        {
            thing.LocalPosition += new Vector3(0, 0, z);
            thing.SetParent(houses, false);
            row.Places.Add((gap, width));
            z += width + gapBehind;
            gap = gapBehind;
        }
    }

    /// <summary>The sun comes from the left: the shade of the houses there would dull the lanes.</summary>
    SceneObject MakeHouse(string name, int side, float at, float height, float width)
    {
        var house = _kit.Show(name, new(side * at, height, side > 0 ? 0 : width), side > 0 ? 0 : 180, side > 0);
        if (name == "clock_tower") _stretch.HideInFlight(house);
        return house;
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
    SceneObject Square(int side, string middle)
    {
        var square = new SceneObject("Square") { Children = [_kit.Show(middle, new(side * 62, Pavement, SquareLength / 2), 0, side > 0)] };
        for (int i = 0; i < 4; i++)
            square.Holding(_kit.Show(greens[_chance.Next(greens.Length)],
                new(side * (46 + i % 2 * 32), Pavement, 10 + i / 2 * (SquareLength - 20)), _chance.Next(360), side > 0));
        for (float step = 0; step < SquareLength - 20;)
        {
            string name = Pick(SquareLength);
            float width = WidthOf(name);
            var house = MakeHouse(name, side, BackRow, Pavement, width);
            house.LocalPosition += new Vector3(0, 0, step);
            square.Holding(house);
            step += width + Gap;
        }
        return square;
    }

    SceneObject Garden(int side, float at, float height, float room)
    {
        var garden = new SceneObject("Garden");
        for (float step = 7; step < room; step += 12)
            garden.Holding(_kit.Show(greens[_chance.Next(greens.Length)], new(side * (at + 6 + _chance.Next(14)), height, step),
                _chance.Next(360), side > 0));
        if (room > 20) garden.Holding(_kit.Show("cypress", new(side * (at + 26), height, room / 2), 0, false));
        return garden;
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
