namespace LarderLane;

/// <summary>The canal city: streets between palaces, quays along a canal, and piers with water on both sides.</summary>
sealed class CanalSides(Stretch stretch, float from = 0, float? to = null) : Roadside(stretch, from, to)
{
    const float House = 44, AcrossCanal = 71, BehindPier = 66, Kerb = 37, Pavement = 1.2f, CanalWater = -8, PierWater = -7, Mooring = 46, Shoal = 43;

    static readonly string[] palaces = ["palazzo_aqua", "palazzo_gold", "palazzo_lilac", "palazzo_peach", "palazzo_shell", "palazzo_mask", "garden"];
    static readonly string[] streetThings = ["oleander", "well", "oleander", "column", "oleander", "mask_stall"];
    static readonly string[] boats = ["gondola", "gondola_blue", "gondola", "barge_flowers", "barge_fruit"];

    public void Build(Vista vista)
    {
        if (vista >= Vista.Pier)
        {
            Tiles(1, 0, 0, "ground_pier");
            Tiles(1, 0, PierWater, "water");
            for (int side = -1; side <= 1; side += 2) Water(side, vista == Vista.Boatyard);
            return;
        }
        Tiles(1, 0, 0, "ground_quay", "ground_quay", "ground_rose");
        int canal = vista >= Vista.Canal ? SomeSide() : 0;
        int sight = canal != 0 ? -canal : SomeSide();
        for (int side = -1; side <= 1; side += 2)
            if (side == canal) Canal(side, vista);
            else Street(side, side == sight ? vista : Vista.Street);
        Across(canal);
    }

    void Street(int side, Vista vista)
    {
        Tiles(side, 0, 0, "pavement_rose");
        Tiles(side, 0, 0, "canal_far");
        Row(side, House, Pavement, 0.6f, vista switch
        {
            Vista.Church => ["church", .. palaces],
            Vista.Campanile => ["campanile", .. palaces],
            _ => palaces,
        });
        Things(side, Kerb, Pavement, "canal_lamp", 2, vista == Vista.Masks ? ["mask_stall", "oleander"] : streetThings);
    }

    void Canal(int side, Vista vista)
    {
        Tiles(side, 0, 0, "canal");
        Tiles(side, 0, CanalWater, "water_canal");
        Tiles(side, 0, 0, "canal_far");
        Row(side, AcrossCanal, Pavement, 0.6f, palaces);
        float bridge = vista == Vista.Bridge ? (From + To) / 2 - 8 : float.MaxValue;
        if (vista == Vista.Bridge) PutBeside(side, "bridge", 0, 0, bridge, 15);
        Boats(side, CanalWater, vista == Vista.Gondolas ? 52 : 90, bridge);
        Moorings(side, 37.6f, CanalWater);
        if (vista == Vista.Canal) Shoals(side, CanalWater);
    }

    void Water(int side, bool isYard)
    {
        Tiles(side, 0, PierWater, "water_side");
        Row(side, BehindPier, PierWater, 2, isYard ? ["boatyard", "palazzo_aqua", "palazzo_peach", "boatyard", "palazzo_gold"] : palaces);
        Boats(side, PierWater, 80, float.MaxValue);
        Moorings(side, 36, PierWater);
        if (!isYard && side > 0) Shoals(side, PierWater);
    }

    void Shoals(int side, float y)
    {
        for (float z = From + 110; z < To - 100; z += 170) Stretch.Shoal(new(side * Shoal, y, z));
    }

    void Boats(int side, float y, float every, float bridge)
    {
        for (float z = From + 30 + Chance.Next(30); z < To - 26; z += every + Chance.Next(20))
            if (MathF.Abs(z - bridge - 8) > 36) PutBeside(side, Some(boats), Mooring + Chance.Next(5), y, z);
    }

    void Moorings(int side, float x, float y)
    {
        for (float z = From + 16; z < To - 12; z += 96) PutBeside(side, "poles", x, y, z + Chance.Next(14));
    }

    /// <summary>What hangs over the lanes, from house to house: farther where a canal lies between.</summary>
    void Across(int canal)
    {
        const float more = AcrossCanal - House;
        float middle = (From + To) / 2;
        Stretch.OneOf(Above("washing", middle - 90, middle + 70), Above("lanterns", middle - 100, middle + 20, middle + 140),
            Above("sky_bridge", middle));

        SceneObject Above(string model, params ReadOnlySpan<float> places)
        {
            var all = new SceneObject(model) { LocalPosition = new(canal * more / 2, 0, 0), LocalScale = new(1 + Math.Abs(canal) * more / (2 * House), 1, 1) };
            foreach (float z in places) all.Holding(Kit.Show(model, new(0, 0, z)));
            Stretch.HideInFlight(all);
            return new("Above") { Children = [all] };
        }
    }
}
