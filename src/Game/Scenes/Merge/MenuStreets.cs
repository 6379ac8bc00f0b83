namespace LarderLane;

/// <summary>
/// The streets behind the menu, one for each city in which a run can begin. Something on wheels or feet always stands on the left, behind the
/// place where the rival waits.
/// </summary>
static class MenuStreets
{
    /// <summary>The harbour town in the morning, in front of a café.</summary>
    public static Scenery Harbour() => new Scenery(StreetKit.Harbour, "City")
        .Ground("ground_street").Beside("pavement").Beside("harbour_far")
        .Row(1, 44, 1.2f, 0.6f, "house_bakery", "house_home", "house_fish", "house_tall", "house_ice", "house_harbour", "house_flower",
            "house_arcade")
        .Row(-1, 44, 1.2f, 0.6f, "house_tall", "house_arcade", "house_home", "house_ice", "house_flower", "clock_tower", "house_cafe",
            "house_bakery", "house_harbour", "house_fish")
        .Things(1, 38.5f, 1.2f, 27, "lamp", "flower_box", "lamp", "palm", "lamp", "crates", "lamp", "lemon_tree")
        .Things(-1, 38.5f, 1.2f, 27, "lamp", "flower_box", "lamp", "lemon_tree", "lamp", "parasol", "lamp", "barrel", "lamp", "flower_box")
        .Near("car", -36, 96, 180, y: 0).Near("food_basket", 22, 23, 200, 0.7f).Near("lemon_tree", 25, 15, size: 0.55f).Near("flower_box", 27, -1, 180, 0.6f)
        .Put("garland", 0, 0, 190).Put("garland", 0, 0, 60).Put("lighthouse", -16, 0, -70).Put("hills", 0, -8, -160, 180);

    public static Scenery West() => new Scenery(StreetKit.West, "West")
        .Ground("west_ground").Beside("west_boardwalk").Beside("west_canyon", 104)
        .Row(1, 46, 1.2f, 3, "west_bank", "west_store", "west_stable", "west_hotel", "west_post")
        .Row(-1, 46, 1.2f, 3, "west_post", "west_stable", "west_bank", "west_hotel", "west_sheriff", "west_saloon", "west_store", "west_water_tower")
        .Things(1, 35, 1.2f, 30, "west_lamp", "west_barrels", "west_hitching", "west_lamp", "west_hay")
        .Things(-1, 35, 1.2f, 30, "west_lamp", "west_wheels", "west_cactus_small", "west_lamp", "west_barrels", "west_goods", "west_hay")
        .Near("west_wagon", -36, 123, y: 0).Near("west_barrels", 27, 15, 180, 0.8f)
        .Put("west_gate", 0, 0, 0);

    public static Scenery Canals() => new Scenery(StreetKit.Canal, "Venice")
        .Ground("ground_rose").Beside("pavement_rose").Beside("canal_far")
        .Row(1, 44, 1.2f, 0.6f, "palazzo_aqua", "palazzo_gold", "palazzo_peach", "palazzo_lilac", "garden")
        .Row(-1, 44, 1.2f, 0.6f, "palazzo_shell", "garden", "palazzo_gold", "palazzo_peach", "palazzo_mask", "palazzo_aqua", "church",
            "palazzo_lilac", "campanile")
        .Things(1, 37, 1.2f, 30, "canal_lamp", "oleander", "column", "oleander")
        .Things(-1, 37, 1.2f, 30, "canal_lamp", "well", "oleander", "canal_lamp", "mask_stall", "oleander")
        .Near("gondola_car", -36, 123, y: 0).Near("oleander", 27, 16, 180, 0.7f)
        .Put("canal_gate", 0, 0, 0).Put("lanterns", 0, 0, 170);

    public static Scenery Temples() => new Scenery(StreetKit.Relic, "Relic")
        .Ground("temple_ground").Beside("temple_bank").Beside("temple_jungle", 78).Beside("temple_far")
        .Row(1, 44, 1.2f, 1.5f, "temple_columns", "temple_owl", "temple_grove", "temple_steles", "temple_spire")
        .Row(-1, 44, 1.2f, 1.5f, "temple_grove", "temple_cat", "temple_rooted", "temple_frog", "temple_gallery", "temple_steps")
        .Things(1, 38.5f, 1.2f, 30, "temple_torch", "temple_fern", "temple_pots", "temple_palm")
        .Things(-1, 38.5f, 1.2f, 30, "temple_torch", "temple_parrot", "temple_fern", "temple_stump", "temple_torch", "temple_figure_frog",
            "temple_pots")
        .Near("temple_tortoise", -36, 96, 180, y: 0).Near("temple_pots", 27, 16, 180, 0.8f)
        .Put("temple_gate", 0, 0, 0);

    public static Scenery GreatWall() => new Scenery(StreetKit.Relic, "GreatWall")
        .Ground("dawn_ground").Beside("dawn_battlement").Beside("dawn_peaks", 120)
        .Row(1, 44, 1.2f, 1.5f, "dawn_tower", "dawn_cherries", "dawn_inn")
        .Row(-1, 44, 1.2f, 1.5f, "dawn_cherries", "dawn_inn", "dawn_drums", "dawn_pagoda", "dawn_tea_house", "dawn_market", "dawn_palace")
        .Things(1, 41, 1.2f, 34, "dawn_lantern", "dawn_bonsai", "dawn_stone_lantern")
        .Things(-1, 41, 1.2f, 34, "dawn_lantern", "dawn_bonsai", "dawn_umbrella", "dawn_stone_lantern", "dawn_cherry")
        .Near("dawn_cart", -36, 96, 180, y: 0).Near("dawn_bonsai", 27, 16, 180, 0.8f, 8)
        .Put("dawn_gate", 0, 0, 0);

    /// <summary>A wood in the mist: nobody knows yet what lies behind it.</summary>
    public static Scenery Wood() => new Scenery(StreetKit.Forest, "ComeSoon")
        .Ground("forest_ground").Beside("forest_floor").Beside("forest_back").Beside("forest_far")
        .Row(1, 44, 1.2f, 2, "forest_oak", "forest_firs", "forest_twin", "forest_birches")
        .Row(-1, 44, 1.2f, 2, "forest_twin", "forest_oak_gold", "forest_mushroom", "forest_firs", "forest_acorn", "forest_oak_blue")
        .Things(1, 38.5f, 1.2f, 30, "forest_lamp", "forest_toadstools", "forest_flowers")
        .Things(-1, 38.5f, 1.2f, 30, "forest_lamp", "forest_toadstools_violet", "forest_flowers", "forest_rocks")
        .Near("forest_cart", -36, 96, 180, y: 0).Near("forest_toadstools", 27, 16, 180)
        .Put("forest_gate", 0, 0, 0);
}
