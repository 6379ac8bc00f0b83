/*
 * Sets the ground, buildings, rocks and small things beside one stretch, between the two distances
 * given to the constructor. Build is the usual way in: it lays the ground and then treats the left
 * side (-1) and the right side (1) separately, sending each to Houses, Canyon or Outskirts. Loop
 * is the other way in, for a stretch whose right side must hold a road around a mesa. Neither
 * returns anything, as the results go straight into the stretch.
 */
namespace LarderLane;

/// <summary>The frontier town and the canyon in which it lies.</summary>
sealed class FrontierSides(Stretch stretch, float from = 0, float? to = null) : Roadside(stretch, from, to)
{
    /// <summary>
    /// House, Rock, Kerb and FarRocks are distances sideways from the middle of the road. Boards
    /// and Sand are heights: things on the boardwalk stand at 1.2, those on open ground at 0.8, so
    /// a new call must take the height of the tile below it.
    /// </summary>
    const float House = 46, Rock = 44, Kerb = 35, Boards = 1.2f, Sand = 0.8f, FarRocks = 104;

    static readonly string[] houses = ["west_bank", "west_store", "west_stable", "west_hotel", "west_post", "west_sheriff", "west_saloon"];
    static readonly string[] streetThings = ["west_barrels", "west_hitching", "west_hay", "west_wheels", "west_goods", "west_cactus_small"];
    static readonly string[] wildThings =
        ["west_cactus", "west_agave", "west_prickly", "west_cactus_patch", "west_tumbleweed", "west_cactus_small", "west_signpost"];

    public void Build(Outlook outlook)
    {
        Tiles(1, 0, 0, "west_ground", "west_ground", "west_ground_crossing");
        // One side is picked before the loop so that both turns compare with the same choice; the
        // arch, pump, hall or water tower then appears on one side only.
        int side = SomeSide();
        for (int s = -1; s <= 1; s += 2)
            switch (outlook)
            {
                case Outlook.Canyon or Outlook.Arch: Canyon(s, outlook == Outlook.Arch && s == side); break;
                // The side that was picked becomes open land, with true for a wind pump and false
                // for none. The other side gets null, which Outskirts takes as a request for
                // houses.
                case Outlook.Outskirts or Outlook.Pump: Outskirts(s, s == side ? outlook == Outlook.Pump : null); break;
                default: Houses(s, s == side ? SightOf(outlook) : null); break;
            }
        if (outlook == Outlook.Gate) Stretch.AddTall(Kit.Show("west_gate", new(0, 0, From + 60)));
    }

    /// <summary>Room on the right for a road that goes around a mesa.</summary>
    public void Loop(float middle)
    {
        // The mesa's centre lies 140 to the right, and the canyon tiles begin at 340.
        const float mesa = 140, beyond = 340, verge = 90, leaves = 240, joins = 480;     // between them the road lies over the verge
        Tiles(1, 0, 0, "west_ground");
        Houses(-1, null);
        // Strips of verge at 0, 90, 180 and 270 fill the ground up to the canyon tiles at 340.
        for (float x = 0; x <= beyond; x += verge) Tiles(1, x, 0, "west_verge");
        Tiles(1, beyond, 0, "west_canyon", "west_canyon_b");
        Take(1, leaves, joins);
        Things(1, Kerb, Sand, "west_hitching", 3, wildThings);
        // Positions are relative to the mesa's centre: the first cliff, at -46 and -34, ends up 94
        // to the right and 34 before the middle.
        foreach (var (model, x, z, size) in (ReadOnlySpan<(string, float, float, float)>)
            [("west_cliff_tall", -46, -34, 1.2f), ("west_cliff", 4, -46, 1.1f), ("west_arch", -20, 20, 0.8f), ("west_wind_pump", 52, 30, 1.2f),
                ("west_cactus", -64, 20, 1.4f), ("west_cactus", 40, -62, 1.2f), ("west_prickly", 30, 62, 1.5f)])
            Stretch.AddTall(Kit.Show(model, new(mesa + x, Sand, middle + z), 0, false, size));
    }

    static string? SightOf(Outlook outlook) => outlook switch { Outlook.Hall => "west_hall", Outlook.Tower => "west_water_tower", _ => null };

    void Houses(int side, string? sight)
    {
        Tiles(side, 0, 0, "west_boardwalk");
        Tiles(side, FarRocks, 0, "west_canyon", "west_canyon_b");
        Row(side, House, Boards, 3, sight == null ? houses : [sight, .. houses]);
        Things(side, Kerb, Boards, "west_lamp", 2, streetThings);
    }

    void Canyon(int side, bool arch)
    {
        Tiles(side, 0, 0, "west_verge");
        Row(side, Rock, Sand, -2, arch ? ["west_arch", "west_cliff", "west_cliff_tall"] : ["west_cliff", "west_cliff_tall"]);
        Things(side, Kerb, Sand, "west_lamp", 5, wildThings);
    }

    /// <summary>Open land on one side: a wind pump or some cacti, and the rocks far behind.</summary>
    void Outskirts(int side, bool? pump)
    {
        if (pump == null)
        {
            Houses(side, null);
            return;
        }
        Tiles(side, 0, 0, "west_verge");
        Tiles(side, FarRocks, 0, "west_canyon", "west_canyon_b");
        // With From at 0 the steps fall at 40, 110, 180 and so on, ending 30 before To. Only the
        // first lies below From + 60, so there is at most one pump, and it stands at 60. A range
        // of 70 or less gets nothing here.
        for (float z = From + 40; z < To - 30; z += 70)
        {
            if (pump == true && z < From + 60) PutBeside(side, "west_wind_pump", 62, Sand, z + 20, 0, true);
            else PutBeside(side, Some("west_cactus", "west_prickly", "west_cactus"), 52 + Chance.Next(30), Sand, z, 0);
        }
        Things(side, Kerb, Sand, "west_hitching", 3, wildThings);
    }
}
