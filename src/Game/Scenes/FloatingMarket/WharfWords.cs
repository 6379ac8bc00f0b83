namespace LarderLane;

/// <summary>What stands and walks in the lanes of the floating market only.</summary>
static class WharfWords
{
    /// <summary>A young elephant in a hurry; a good jump clears it.</summary>
    public static Stretch Elephant(this Stretch stretch, Lane lane, float z) => stretch.Animal("market_calf", lane, z, 15, 0.25f);

    /// <summary>A soup kitchen in the middle of the way.</summary>
    public static Stretch Kitchen(this Stretch stretch, Lane lane, float z) => stretch.Tall("market_stall_soup", lane, z, 25, 20);

    public static Stretch Grill(this Stretch stretch, Lane lane, float z) => stretch.Tall("market_stall_grill", lane, z, 25, 20);

    /// <summary>A stone elephant on its pedestal.</summary>
    public static Stretch Guardian(this Stretch stretch, Lane lane, float z) => stretch.Tall("market_elephant", lane, z, 21, 16);

    /// <summary>Jars of water lilies that fly off when the runner kicks them.</summary>
    public static Stretch Jars(this Stretch stretch, Lane lane, float z) => stretch.Kicked("market_jars", lane, z, "kicked_vase", 1);

    public static Stretch Baskets(this Stretch stretch, Lane lane, float z) => stretch.Kicked("market_baskets", lane, z, "kicked_can", 1);
}
