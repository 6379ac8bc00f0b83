namespace LarderLane;

/// <summary>The wood on both sides of the way, and the homes in it.</summary>
sealed class ForestSides(Stretch stretch, float from = 0, float? to = null) : Roadside(stretch, from, to)
{
    const float Tree = 44, Moss = 1.2f, Verge = 38.5f;

    static readonly string[] trees = ["forest_oak", "forest_firs", "forest_birches", "forest_twin", "forest_oak_blue", "forest_oak_gold"];
    static readonly string[] homes = ["forest_mushroom", "forest_acorn", "forest_stump", "forest_mushroom_violet"];
    static readonly string[] wildThings =
        ["forest_toadstools", "forest_flowers", "forest_rocks", "forest_toadstools_violet", "forest_berries", "forest_perch"];
    static readonly string[] villageThings =
        ["forest_woodpile", "forest_table", "forest_gourds", "forest_well", "forest_flowers", "forest_signpost", "forest_hives"];

    public void Build(Glade glade)
    {
        Tiles(1, 0, 0, glade is Glade.Spring or Glade.Bridge ? ["forest_ground_brook"] : ["forest_ground", "forest_ground", "forest_ground_brook"]);
        int side = SomeSide();
        for (int s = -1; s <= 1; s += 2)
        {
            foreach (string far in (ReadOnlySpan<string>)["forest_floor", "forest_back", "forest_far"]) Tiles(s, 0, 0, far);
            bool isHome = glade is Glade.Mushrooms or Glade.Village && (s == side || glade == Glade.Village);
            Row(s, Tree, Moss, 2, glade switch
            {
                Glade.Mushrooms when s == side => ["forest_mushroom", "forest_mushroom_violet", "forest_birches", "forest_mushroom"],
                Glade.Village => [.. homes, "forest_oak", "forest_firs"],
                Glade.Treetops => ["forest_oak", "forest_twin", "forest_oak_blue", "forest_oak_gold"],
                Glade.Spring when s == side => ["forest_spring", "forest_firs", "forest_birches", "forest_oak"],
                _ => [.. trees, Some(homes)],
            });
            Things(s, Verge, Moss, "forest_lamp", isHome ? 2 : 4, isHome ? villageThings : wildThings);
        }
        Above(glade);
    }

    /// <summary>A river far below, with three ropes across it.</summary>
    public void Ravine()
    {
        Put("forest_ravine", new(0, 0, From), 0, false);
        for (int side = -1; side <= 1; side += 2) Tiles(side, 0, 0, "forest_far");
    }

    void Above(Glade glade)
    {
        if (glade == Glade.Gate) Stretch.AddTall(Kit.Show("forest_gate", new(0, 0, From + 60)));
        if (glade == Glade.Village) Across("forest_lights", 90, 50);
        if (glade == Glade.Canopy) Across("forest_canopy", 160, 40);
        if (glade == Glade.Bridge) Across("forest_bridge", 200, 130);
        if (glade is Glade.Wood or Glade.Canopy or Glade.Spring) Across("light_shaft", 320, 100);
    }

    void Across(string model, float every, float first)
    {
        for (float z = From + first; z < To - 20; z += every) Stretch.AddTall(Kit.Show(model, new(0, 0, z), 0, false));
    }
}
