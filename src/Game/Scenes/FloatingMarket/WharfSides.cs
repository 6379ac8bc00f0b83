namespace LarderLane;

/// <summary>The floating market: houses on stilts behind a quay, and water with boats where the bank is narrow.</summary>
sealed class WharfSides(Stretch stretch, float from = 0, float? to = null) : Roadside(stretch, from, to)
{
    const float House = 47, FarHouse = 66, Deck = 1.2f, Water = -7, Kerb = 38.5f, Stall = 38, Bank = 32.5f, Gate = 60;

    static readonly string[] houses = ["market_home", "market_inn", "market_silk", "market_tall", "market_tea", "market_bowl"];
    static readonly string[] boats = ["market_boat_fruit", "market_boat_flowers", "market_boat_soup"];
    static readonly string[] quayThings = ["market_jars", "market_bench", "market_baskets", "market_parasols", "market_bananas", "market_elephant"];
    static readonly string[] stalls = ["market_stall_fruit", "market_jars", "market_stall_soup", "market_baskets",
        "market_stall_grill", "market_parasols"];

    public void Build(Wharf wharf)
    {
        Tiles(1, 0, 0, wharf == Wharf.Canal ? ["market_ground_canal"] : ["market_ground", "market_ground", "market_ground_canal"]);
        int open = SomeSide();
        if (wharf == Wharf.Gate) Take(0, From + Gate - 22, From + Gate + 28);           // its towers stand there
        for (int side = -1; side <= 1; side += 2)
        {
            Tiles(side, 0, 0, "market_far");
            Tiles(side, 0, Water, "market_water");
            if (wharf is Wharf.Boats || side == open && wharf is not (Wharf.Stalls or Wharf.Gate)) Waterside(side, wharf);
            else Quay(side, wharf);
        }
        Above(wharf);
    }

    void Quay(int side, Wharf wharf)
    {
        Tiles(side, 0, 0, "market_quay");
        Row(side, House, Deck, 1, Rows(wharf, side));
        Things(side, wharf == Wharf.Stalls ? Stall : Kerb, Deck, "market_lamp", wharf == Wharf.Stalls ? 4 : 2,
            wharf == Wharf.Stalls ? stalls : quayThings);
    }

    /// <summary>Boats lie between the lanes and the houses.</summary>
    void Waterside(int side, Wharf wharf)
    {
        Tiles(side, 0, 0, "market_bank");
        Row(side, FarHouse, 0, 1, Rows(wharf, side));
        for (float z = From + 20 + Chance.Next(20); z < To - 24; z += (wharf == Wharf.Boats ? 44 : 62) + Chance.Next(16))
            PutBeside(side, Some(boats), 44 + Chance.Next(11), Water, z);
        if (wharf == Wharf.Boats && side > 0) Stretch.Shoal(new(41, Water, (From + To) / 2));
        for (float z = From + 20; z < To - 8; z += 78) PutBeside(side, "market_lamp", Bank, 0, z);
    }

    string[] Rows(Wharf wharf, int side) => wharf switch
    {
        Wharf.Hall => [.. houses, "market_hall", "market_hall"],
        Wharf.Gardens => ["market_garden", "market_home", "market_garden", "market_tea", "market_dock"],
        Wharf.Spires => ["market_spire", "market_hall", "market_spire", "market_garden", "market_silk"],
        Wharf.Lanterns => ["market_lanterns", "market_inn", "market_tall", "market_lanterns", "market_tea"],
        _ => [.. houses, side > 0 ? "market_dock" : "market_garden"],
    };

    void Above(Wharf wharf)
    {
        if (wharf == Wharf.Gate) Stretch.AddTall(Kit.Show("market_gate", new(0, 0, From + Gate)));
        if (wharf is Wharf.Gate or Wharf.Spires or Wharf.Hall) return;
        for (float z = From + 50; z < To - 20; z += wharf == Wharf.Lanterns ? 45 : 110)
            Stretch.AddTall(Kit.Show("market_garland", new(0, 0, z), 0, false));
    }
}
