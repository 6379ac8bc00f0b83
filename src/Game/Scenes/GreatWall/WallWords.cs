namespace LarderLane;

/// <summary>What only the great wall has in store.</summary>
static class WallWords
{
    /// <summary>Eight feet under a long silk back: nobody jumps over it.</summary>
    public static Stretch Dragon(this Stretch stretch, Lane lane, float z) => stretch.Animal("dawn_dragon", lane, z, 25, 0.3f);

    /// <summary>A drum as tall as the drummer.</summary>
    public static Stretch Drum(this Stretch stretch, Lane lane, float z) => stretch.Tall("dawn_drum", lane, z, 21, size: 1.35f);

    /// <summary>A lion of stone that guards the way.</summary>
    public static Stretch Lion(this Stretch stretch, Lane lane, float z) => stretch.Tall("dawn_guardian", lane, z, 23, 14, 1.2f);

    /// <summary>A way with a roof over all lanes, in sections of 60. The view stays below its beams, whatever the runner jumps onto.</summary>
    public static Stretch Covered(this Stretch stretch, float z, int sections)
    {
        const float section = 60, highest = 11, before = 60;
        float way = section * sections;
        stretch.AddTall(stretch.Kit.Show("dawn_walk_front", new(0, 0, z), 0, false));
        for (int i = 0; i < sections; i++) stretch.AddTall(stretch.Kit.Show("dawn_walk", new(0, 0, z + section * i), 0, false));
        return stretch.Rule(Tags.Subway, z, z + way, 0, highest)
            .Through(TunnelType.StartTunnel, z - before, way + 2 * before).Through(TunnelType.EndTunnel, z + way);
    }
}
