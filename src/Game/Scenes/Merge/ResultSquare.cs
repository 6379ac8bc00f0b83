namespace LarderLane;

/// <summary>The market square, on whose podium the result of a run is celebrated.</summary>
static class ResultSquare
{
    public const float PodiumHeight = 3.2f * podium;
    const float PodiumDistance = 51, podium = 0.66f;

    /// <summary>The square leans towards its camera, as if that stood higher: the same camera shows other models too.</summary>
    public static SceneObject Stand(string name) => new(name)
    {
        LocalPosition = new(0, 1.1f - PodiumHeight, PodiumDistance), LocalAngles = new(-7, 0, 0),
    };

    public static SceneObject Make()
    {
        const float house = 0.44f, far = 78;
        var square = Stand("Square");
        for (int i = -3; i <= 3; i++) Put("pavement", i * 54 - 45, -0.72f, -60, 0, 0.6f);
        square.Holding(StreetKit.Props.Show("podium", default, 0, true, podium), StreetKit.Props.Show("mosaic", default, 0, false, 0.95f));
        float x = -156.5f;
        foreach (string front in (ReadOnlySpan<string>)["house_cafe", "house_tall", "house_ice", "house_home", "house_fish",
            "house_flower", "house_bakery", "house_home", "", "house_ice", "house_cafe", "house_harbour",
            "house_tall", "house_flower", "house_fish", "house_bakery", "house_home"])
        {
            float width = front == "" ? 12 : 18.5f;
            x += width;
            if (front != "") Put(front, x, 0, far, -90, house);
        }
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
        {
            Put("lemon_tree", side * 13, 0, 22, side * 40, 0.62f);
            Put("lamp", side * 16.5f, 0, 42, side < 0 ? 180 : 0, 0.5f);
            Put("flower_box", side * 10.5f, 0, 8, 90, 0.5f);
            // further out, for wide windows
            Put(side < 0 ? "fountain" : "bandstand", side * 46, 0, 34, 0, 0.6f);
            Put("tree", side * 72, 0, 46, 0, 0.6f);
            Put("lamp", side * 30, 0, 18, side < 0 ? 180 : 0, 0.5f);
            Put(side < 0 ? "stall_fruit" : "stall_fish", side * 66 - 5, 0, 20, side * 90, 0.55f);
        }
        // in front, beside the result
        Put("parasol", -17, 0, -13, 0, 0.5f);
        Put("flower_box", -26, 0, -9, 60, 0.5f);
        Put("bench", 17, 0, -12, -60, 0.55f);
        Put("lemon_tree", 23.5f, 0, -10, 0, 0.45f);
        Put("market_cat", 12, 0, -17, 30, 0.35f);
        Put("garland", 0, -6, 34, 0, 0.5f);
        Put("garland", 0, -4, 60, 0, 0.6f);
        Put("hills", 0, -6, 230, 0, 0.7f);
        square.SetLayer(Layers.Celebration);
        return square;

        void Put(string model, float x, float y, float z, float turn = 0, float size = 1) =>
            StreetKit.Harbour.Show(model, new(x, y, z), turn, true, size).SetParent(square, false);
    }
}
