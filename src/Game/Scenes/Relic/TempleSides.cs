namespace LarderLane;

/// <summary>The overgrown temples on both sides of the street, and the jungle behind them.</summary>
sealed class TempleSides(Stretch stretch, float from = 0, float? to = null) : Roadside(stretch, from, to)
{
    const float Temples = 44, Terrace = 1.2f, Jungle = 78, Kerb = 38.5f;

    static readonly string[] temples =
        ["temple_columns", "temple_gallery", "temple_steps", "temple_steles", "temple_spire", "temple_rooted", "temple_grove"];
    static readonly string[] heads = ["temple_cat", "temple_frog", "temple_owl"];
    static readonly string[] things =
        ["temple_fern", "temple_pots", "temple_palm", "temple_leaves", "temple_figure_cat", "temple_rocks", "temple_stump", "temple_fern",
            "temple_figure_frog"];

    public void Build(Ruins ruins)
    {
        Tiles(1, 0, 0, "temple_ground", "temple_ground", "temple_ground_sun");
        int side = SomeSide();
        for (int s = -1; s <= 1; s += 2)
        {
            Tiles(s, 0, 0, "temple_bank");
            Tiles(s, 0, 0, "temple_far");
            Tiles(s, Jungle, 0, "temple_jungle");
            Row(s, Temples, Terrace, 1.5f, Beside(ruins, s == side));
            Things(s, Kerb, Terrace, "temple_torch", 3, things);
            if (Chance.Next(2) == 0)
                PutBeside(s, Some("temple_parrot", "temple_parrot_blue"), 35, Terrace, From + 60 + Chance.Next(200), 0, false, false);
        }
        if (ruins == Ruins.Gate) Stretch.AddTall(Kit.Show("temple_gate", new(0, 0, From + 150)));
        if (ruins == Ruins.Vines)
            for (float z = From + 40; z < To; z += 110) Stretch.AddTall(Kit.Show("temple_vines", new(0, 0, z), 0, false));
        Stretch.AddTall(Kit.Show("temple_beam", new(30 * SomeSide(), 0, From + 100 + Chance.Next(200)), 0, false));
    }

    static string[] Beside(Ruins ruins, bool special) => ruins switch
    {
        Ruins.Grove => ["temple_grove", "temple_giant", "temple_rooted", "temple_steles"],
        Ruins.Heads when special => [.. heads, "temple_grove"],
        Ruins.Waterfall when special => ["temple_fall", "temple_grove", "temple_giant"],
        Ruins.Serpent when special => ["temple_serpent", "temple_grove", "temple_giant"],
        Ruins.Pyramids => ["temple_steps", "temple_spire", "temple_gallery", "temple_grove"],
        _ => temples,
    };
}
