namespace LarderLane;

/// <summary>What only the great wall has in store.</summary>
static class WallWords
{
    /// <summary>Eight feet under a long silk back: nobody jumps over it.</summary>
    public static Stretch Dragon(this Stretch stretch, Lane lane, float z) => stretch.Animal("dawn_dragon", lane, z, 25, 0.3f);
}
