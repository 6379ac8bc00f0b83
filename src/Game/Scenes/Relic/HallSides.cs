namespace LarderLane;

/// <summary>The hall below the temples: a causeway through a lake, between glowing mushrooms and sunken idols.</summary>
sealed class HallSides(Stretch stretch, float from = 0, float? to = null) : Roadside(stretch, from, to)
{
    const float WidestIsland = 64, Islands = 44, Water = -2.4f, Rock = 118, Kerb = 36, Edge = 0.6f;

    static readonly string[] islands =
        ["hall_mushrooms", "hall_crystals", "hall_mushrooms_gold", "hall_pillar", "hall_arcade", "hall_springs", "hall_roots", "hall_shrine",
            "hall_sunken"];
    static readonly string[] things = ["hall_pots", "hall_mushroom_pink", "hall_rocks", "hall_crystal", "hall_figure", "hall_mushroom_violet"];

    public void Build(Cave cave)
    {
        Tiles(1, 0, 0, "hall_ground", "hall_ground", "hall_ground_sun");
        for (float z = From; z < To - 1; z += 240) Stretch.AddTall(Kit.Show("hall_vault", new(0, 0, z), 0, false));
        for (int side = -1; side <= 1; side += 2)
        {
            Tiles(side, 0, 0, "hall_bank");
            Tiles(side, Rock, 0, "hall_wall");
            Shore(side, cave);
            Things(side, Kerb, Edge, "hall_lamp", 2, things);
        }
        if (cave == Cave.Gate) Stretch.AddTall(Kit.Show("hall_gate", new(0, 0, From + 150), 0, false));
        for (float z = From + 50 + Chance.Next(80); z < To - 40; z += 230)
            Stretch.AddTall(Kit.Show(Some("hall_beam", "hall_beam_gold"), new(30 * SomeSide(), 0, z), 0, false));
    }

    /// <summary>The lake shows between the islands.</summary>
    void Shore(int side, Cave cave)
    {
        string[] models = cave switch
        {
            Cave.Crystals => ["hall_crystals", "hall_mushrooms", "hall_crystals", "hall_springs"],
            Cave.Pillars => ["hall_pillar", "hall_pillar_cat", "hall_arcade", "hall_mushrooms_gold"],
            Cave.Springs => ["hall_springs", "hall_mushrooms", "hall_roots"],
            Cave.Sunken => ["hall_sunken", "hall_shrine", "hall_crystals", "hall_mushrooms"],
            Cave.Roots => ["hall_roots", "hall_mushrooms_gold", "hall_mushrooms", "hall_arcade"],
            _ => islands,
        };
        for (float z = From + 4 + Chance.Next(20); z < To - WidestIsland;)
        {
            string model = Pick(models, To - z);
            float room = WidthOf(model);
            PutBeside(side, model, Islands, Water, z, room, true, false);
            z += room + 8 + Chance.Next(34);
            if (Chance.Next(3) == 0) PutBeside(side, Some("hall_lotus", "hall_fireflies"), Islands + 6, Water, z - 8, 0, false, false);
        }
    }
}
