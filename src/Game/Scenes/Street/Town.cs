namespace LarderLane;

/// <summary>
/// Builds the harbour town on both sides of a stretch: houses in rows that never repeat, things along the kerb, squares and the sea.
/// </summary>
sealed class Town(Stretch stretch, Sight sight) : Roadside(stretch)
{
    const float House = 44, Kerb = 38.5f, StallPlace = 34, Pavement = 1.2f, Gap = 0.6f, SquareLength = 76, BackRow = 96, QuayEdge = 46;

    static readonly string[] houses =
        ["house_arcade", "house_bakery", "house_cafe", "house_fish", "house_flower", "house_harbour", "house_home", "house_ice", "house_tall"];
    static readonly string[] greens = ["tree", "lemon_tree", "tree_olive", "palm", "cypress"];
    static readonly string[] kerbThings = ["flower_box", "bench", "crates", "barrel", "parasol", "flower_box", "palm", "lemon_tree", "bush", "tree"];
    static readonly string[] quayThings = ["bollard", "bench", "bollard", "barrel", "bollard", "flower_box"];
    static readonly string[] platformThings = ["signal", "bench", "flower_box", "power_box", "cypress", "crates"];

    /// <summary>On the left is the harbour, where no house holds what spans the street.</summary>
    bool _isQuay;

    // ---- whole streets

    /// <summary>A street with houses on both sides.</summary>
    public void Street()
    {
        if (sight == Sight.Station)
        {
            Station();
            return;
        }
        int side = SomeSide();
        Ground("street");
        for (int s = -1; s <= 1; s += 2)
        {
            Paved(s);
            string? middle = s != side ? null : sight switch { Sight.Fountain => "fountain", Sight.Bandstand => "bandstand", _ => null };
            Houses(s, House, Pavement, middle);
        }
        Across();
        if (sight == Sight.Stalls) Stalls(side);
        Things(1, Kerb, Pavement, "lamp", 2, kerbThings);
        Things(-1, Kerb, Pavement, "lamp", 2, kerbThings);
    }

    /// <summary>Houses on the right, the harbour on the left.</summary>
    public void Quay()
    {
        _isQuay = true;
        Ground("quay");
        Paved(1);
        Tiles(-1, 0, 0, "quay");
        Tiles(-1, 50, -8, "sea");
        Houses(1, House, Pavement, sight == Sight.Fountain ? "fountain" : null);
        Across();
        Harbour();
        Things(1, Kerb, Pavement, "lamp", 2, kerbThings);
        Things(-1, Kerb, Pavement, "lamp", 4, quayThings);
    }

    /// <summary>Platforms on both sides, houses behind them.</summary>
    void Station()
    {
        Ground("platform");
        for (int side = -1; side <= 1; side += 2)
        {
            Paved(side, "pavement_platform");
            Houses(side, 52, 4, null);
            Things(side, Kerb, 4, "lamp", 2, platformThings);
        }
        foreach (float z in (ReadOnlySpan<float>)[20, Stretch.Length - 20]) Stretch.AddTall(Kit.Show("garland", new(0, 0, z)));
    }

    // ---- sights

    /// <summary>What spans the street: one quarter hangs out flags, the next lanterns, and some whatever they like.</summary>
    void Across()
    {
        if (sight == Sight.Roofs) return;                           // who runs up there needs the air
        if (sight == Sight.WalkBridge)
        {
            float z = 200 + Chance.Next(60);
            Stretch.AddTall(Kit.Show("walk_bridge", new(0, 0, z)));
            Take(0, z - 2, z + 26);
        }
        else if (sight is Sight.Flags or Sight.Lanterns) Stretch.Add(Strings(sight == Sight.Flags ? "garland" : "lantern_string"));
        else Stretch.ForAWhile(Strings("garland"), Strings("lantern_string"), new("Anything")
        {
            Components = [new RandomizerOne()],
            Children = [Strings("garland"), Strings("lantern_string"), Balloon("balloon_red"), Balloon("balloon_blue")],
        });
    }

    SceneObject Strings(string model)
    {
        var strings = new SceneObject(model);
        var masts = new SceneObject("Masts");
        for (float z = 50; z < Stretch.Length; z += 90)
        {
            strings.Holding(Kit.Show(model, new(0, 0, z)));
            if (_isQuay) masts.Holding(Kit.Show("mast", new(-QuayEdge, Pavement, z), 0, false));
        }
        return HiddenInFlight(strings).Holding(masts);
    }

    SceneObject Balloon(string model) =>
        HiddenInFlight(Kit.Show(model, new(38 + Chance.Next(20), 104 + Chance.Next(16), Stretch.Length * 0.7f), 0, false))
            .With(new TrackObject(), new Mirror());

    /// <summary>Below an object of its own, which chance may switch off.</summary>
    SceneObject HiddenInFlight(SceneObject thing)
    {
        Stretch.HideInFlight(thing);
        return new("Above") { Children = [thing] };
    }

    void Stalls(int side)
    {
        for (float z = 60; z < Stretch.Length - 60; z += 28 + Chance.Next(3) * 26)
        {
            string name = Chance.Next(2) == 0 ? "stall_fish" : "stall_fruit";
            float width = WidthOf(name);
            Put(name, new(side * StallPlace, Pavement, side > 0 ? z : z + width), side > 0 ? 0 : 180, side > 0);
            Take(side, z - 3, z + width + 3);
        }
        List<SceneObject> cats = [Cat(side, 46), Cat(-side, 46), Cat(-side, Stretch.Length / 2)];
        Stretch.Add(new("Cat Somewhere") { Components = [new RandomizerTarget { Targets = cats }], Children = [.. cats] });
    }

    /// <summary>Sleeps on crates, and looks after the runner.</summary>
    SceneObject Cat(int side, float z)
    {
        const float ahead = 70, top = 13.6f, middle = 7.6f;
        var model = Kit.Model("market_cat")!;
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
                Kit.Show("crates", default, 0, side > 0),
                new("Body")
                {
                    LocalPosition = new(0, top, middle), LocalAngles = new(0, 180 + side * 40, 0),
                    Components = [player, new SkinnedRenderer { Model = model }, new TrackObject(), new RendererActivator()],
                },
            ],
        };
    }

    void Harbour()
    {
        float middle = Stretch.Length / 2;
        bool isBig = sight is Sight.Wheel or Sight.Steamer or Sight.Lighthouse;
        if (isBig)
            Stretch.OneOf(Kit.Show("wheel", new(-98, -6, middle + 60), -12, false), Kit.Show("steamer", new(-69, -6, middle + 40), 3, false),
                Kit.Show("steamer", new(-69, -6, middle + 40), 183, false), Kit.Show("lighthouse", new(-82, -8, middle + 60), 0, false, 1.2f));
        if (sight == Sight.Cranes)
            for (float z = 90; z < Stretch.Length; z += 150)
            {
                Put("harbour_crane", new(-41.5f, Pavement, z), 180 + Chance.Next(-20, 21), false);
                Take(-1, z - 9, z + 9);
            }
        int steps = sight == Sight.Regatta ? 34 : 90;
        bool Free(float z) => !isBig && sight != Sight.Cranes || z < middle - 90 || z > middle + 90;
        for (float z = 24 + Chance.Next(30); z < Stretch.Length - 16; z += steps + Chance.Next(40))
            if (Free(z)) Put(Chance.Next(2) == 0 ? "boat_red" : "boat_blue", new(-68 - Chance.Next(3) * 30, -7, z), Chance.Next(-30, 31), false);
    }

    // ---- parts

    void Ground(string kind)
    {
        foreach (var (from, to) in Stretch.Surface)
            Tiles(from, to, 1, 0, 0, kind == "street" ? ["ground_street", "ground_street", "ground_street", "ground_crossing"] : ["ground_" + kind]);
    }

    /// <summary>With the streets behind the houses, which wide windows show between them.</summary>
    void Paved(int side, string model = "pavement")
    {
        Tiles(side, 0, 0, model);
        Tiles(side, 0, 0, "harbour_far");
    }

    /// <summary>A row that fills the side; now and then a small garden lies between two houses, and perhaps a square.</summary>
    void Houses(int side, float at, float height, string? square)
    {
        var row = new ShuffledRow();
        Stretch.Add(new("Houses") { Components = [row] });
        float z = 2, gap = z;
        bool tower = Chance.Next(3) == 0;
        while (Stretch.Length - z >= Narrowest)
        {
            float left = Stretch.Length - z;
            if (square != null && z > 140)
            {
                Stand(SquareLength, 0, Square(side, square));
                square = null;
            }
            else if (left > 100 && Chance.Next(6) == 0) Stand(28, 0, Garden(side, at, height, 28));
            else
            {
                string name = tower && z > 120 ? "clock_tower" : Pick(houses, left);
                if (name == "clock_tower") tower = false;
                float width = WidthOf(name);
                Stand(width, Gap, MakeHouse(name, side, at, height, width));
            }
        }
        if (Stretch.Length - z > 8) Stand(Stretch.Length - z, 0, Garden(side, at, height, Stretch.Length - z));

        void Stand(float width, float gapBehind, SceneObject thing)
        {
            row.Append(thing, gap, width);
            z += width + gapBehind;
            gap = gapBehind;
        }
    }

    SceneObject MakeHouse(string name, int side, float at, float height, float width) => Beside(side, name, at, height, width, name == "clock_tower");

    /// <summary>The houses step back and leave room for trees around something to look at.</summary>
    SceneObject Square(int side, string middle)
    {
        var square = new SceneObject("Square") { Children = [Kit.Show(middle, new(side * 62, Pavement, SquareLength / 2), 0, side > 0)] };
        for (int i = 0; i < 4; i++)
            square.Holding(Kit.Show(greens[Chance.Next(greens.Length)],
                new(side * (46 + i % 2 * 32), Pavement, 10 + i / 2 * (SquareLength - 20)), Chance.Next(360), side > 0));
        for (float step = 0; step < SquareLength - 20;)
        {
            string name = Pick(houses, SquareLength);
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
            garden.Holding(Kit.Show(greens[Chance.Next(greens.Length)], new(side * (at + 6 + Chance.Next(14)), height, step),
                Chance.Next(360), side > 0));
        if (room > 20) garden.Holding(Kit.Show("cypress", new(side * (at + 26), height, room / 2), 0, false));
        return garden;
    }
}
