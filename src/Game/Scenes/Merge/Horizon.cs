namespace LarderLane;

/// <summary>
/// What stands at the end of the world, by city: harbour town and wood, boss city, west, canals, the two floors of the relic city,
/// great wall.
/// </summary>
static class Horizon
{
    /// <summary>Less haze: otherwise nothing could be seen so far away.</summary>
    public static Material Air(float clear = 0.5f)
    {
        var air = new Material(Shading.Plain, "Horizon");
        air.SetFloat("_ClearAir", clear);
        return air;
    }

    public static SceneObject Make()
    {
        var air = Air();
        var hills = StreetKit.Harbour.Show("hills", new(0, 60, 0), 0, false);
        hills.Get<MeshRenderer>()!.Material = air;
        var rocks = StreetKit.West.Show("west_horizon", new(0, 0, 30), 0, false);
        SceneObject hall = StreetKit.Relic.Show("hall_end", new(0, 0, -100), 0, false),
            pyramid = StreetKit.Relic.Show("temple_horizon", default, 0, false);
        var mountains = StreetKit.GreatWall.Show("dawn_horizon", default, 0, false);
        mountains.Holding(StreetKit.GreatWall.Show("dawn_sun", new(-60, 150, 240), 0, false, 0.5f));
        var domes = StreetKit.Canal.Show("skyline", new(0, 0, -40), 0, false, 0.85f);
        domes.Get<MeshRenderer>()!.Material = air;
        return new("Horizon")
        {
            Children =
            [
                hills, new("Boss City"), new("West") { Children = [new("Mine"), rocks] }, new("Canals") { Children = [domes] },
                new("Relic City") { Children = [hall, pyramid] }, mountains,
            ],
        };
    }
}
