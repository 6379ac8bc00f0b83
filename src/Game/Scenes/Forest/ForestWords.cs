namespace LarderLane;

/// <summary>Who lives in the wood and uses its lanes.</summary>
static class ForestWords
{
    public static Stretch Boar(this Stretch stretch, Lane lane, float z) => stretch.Animal("forest_boar", lane, z, 13);

    /// <summary>A squirrel that balances on a rolling log.</summary>
    public static Stretch LogRider(this Stretch stretch, Lane lane, float z) => stretch.Animal("forest_roller", lane, z, 13, 0.35f);
}
