namespace LarderLane;

/// <summary>Towers, tea houses and gardens behind the battlements, and between them the clouds below.</summary>
sealed class WallSides(Stretch stretch, float from = 0, float? to = null) : Roadside(stretch, from, to)
{
    const float Town = 44, Terrace = 1.2f, Peaks = 120, FarPeaks = 210, Verge = 41, Gate = 100;

    static readonly string[] houses = ["dawn_tower", "dawn_inn", "dawn_tea_house", "dawn_cherries", "dawn_bell", "dawn_market", "dawn_pagoda"];
    static readonly string[] things =
        ["dawn_bonsai", "dawn_stone_lantern", "dawn_cherry", "dawn_umbrella", "dawn_pine", "dawn_tea", "dawn_drum", "dawn_guardian"];

    public void Build(Rampart rampart)
    {
        Tiles(1, 0, 0, "dawn_ground", "dawn_ground", "dawn_ground_cloud");
        int side = SomeSide();
        if (rampart == Rampart.Gate) Take(0, From + Gate - 18, From + Gate + 36);       // its towers stand there
        for (int s = -1; s <= 1; s += 2)
        {
            Tiles(s, 0, 0, "dawn_battlement");
            bool isOpen = rampart == Rampart.Clouds || s != side && rampart is Rampart.Kites or Rampart.Crags;
            Tiles(s, isOpen ? FarPeaks : Peaks, 0, "dawn_peaks");
            if (isOpen) Sky(s);
            else Row(s, Town, Terrace, 1.5f, Beside(rampart, s == side));
            Things(s, Verge, Terrace, "dawn_lantern", isOpen ? 2 : 3, isOpen ? ["dawn_flag", "dawn_bonsai", "dawn_flag_yellow", "dawn_stone_lantern"] : things);
        }
        Above(rampart);
    }

    /// <summary>Room for a road that leaves the wall to the right and goes around some crags.</summary>
    public void Loop(float middle)
    {
        const float crags = 140, beyond = 330;
        Tiles(1, 0, 0, "dawn_ground");
        for (int s = -1; s <= 1; s += 2) Tiles(s, 0, 0, "dawn_battlement");
        Tiles(-1, Peaks, 0, "dawn_peaks");
        Tiles(1, beyond, 0, "dawn_peaks");
        Row(-1, Town, Terrace, 1.5f, houses);
        Things(-1, Verge, Terrace, "dawn_lantern", 3, things);
        Sky(1, hasKites: false);                     // they would hang in the road's way
        foreach (var (model, x, z, size) in (ReadOnlySpan<(string, float, float, float)>)
            [("dawn_crag", -40, -30, 1.5f), ("dawn_crag", 16, 0, 1.15f), ("dawn_cherries", -30, 40, 1.2f), ("dawn_pagoda", 14, -60, 1.1f)])
            Stretch.AddTall(Kit.Show(model, new(crags + x, 0, middle + z), 0, false, size));
    }

    static string[] Beside(Rampart rampart, bool isSpecial) => rampart switch
    {
        Rampart.Palace when isSpecial => ["dawn_palace", "dawn_cherries", "dawn_pagoda"],
        Rampart.Market => ["dawn_market", "dawn_tea_house", "dawn_inn", "dawn_kites"],
        Rampart.Cherries => ["dawn_cherries", "dawn_tea_house", "dawn_cherries", "dawn_bell"],
        Rampart.Kites when isSpecial => ["dawn_kites", "dawn_tower", "dawn_market"],
        Rampart.Drums when isSpecial => ["dawn_drums", "dawn_tower", "dawn_bell"],
        Rampart.Crags => ["dawn_crag", "dawn_pagoda", "dawn_cherries"],
        _ => houses,
    };

    /// <summary>Nothing but clouds below, and kites that stand in the wind.</summary>
    void Sky(int side, bool hasKites = true)
    {
        for (float z = From + 20; z < To; z += 46)
            Stretch.Add(StreetKit.Cloud(Chance.Next(2) == 0, new(side * (80 + Chance.Next(120)), -24 + Chance.Next(16), z), Chance.Next(360), 0.9f + 0.1f * Chance.Next(8)));
        if (!hasKites) return;
        for (float z = From + 40 + Chance.Next(60); z < To - 40; z += 90 + Chance.Next(60))
            Stretch.AddTall(Kit.Show(Some("dawn_kite_bird", "dawn_kite_fish", "dawn_kite_star"),
                new(side * (58 + Chance.Next(30)), 52 + Chance.Next(26), z), Chance.Next(-20, 21), false));
    }

    void Above(Rampart rampart)
    {
        if (rampart == Rampart.Gate) Stretch.AddTall(Kit.Show("dawn_gate", new(0, 0, From + Gate)));
        if (rampart is Rampart.Market or Rampart.Palace)
            for (float z = From + 50; z < To; z += 90) Stretch.AddTall(Kit.Show("dawn_lanterns", new(0, 0, z), 0, false));
    }
}
