namespace LarderLane.Engine;

/// <summary>Which level of a mesh will do at a distance. <c>art/finish</c> makes the levels.</summary>
static class Detail
{
    /// <summary>How far the surface of each coarser level may lie from the full mesh, as in <c>finish.mjs</c>.</summary>
    static readonly float[] errors = [0.2f, 0.6f, 1.3f];

    public static int Levels => errors.Length + 1;

    /// <summary>0 for the full mesh.</summary>
    /// <param name="visible">The smallest thing that somebody makes out, as a share of its distance.</param>
    public static int LevelAt(float distance, float visible)
    {
        int level = 0;
        while (level < errors.Length && errors[level] < distance * visible) level++;
        return level;
    }
}
