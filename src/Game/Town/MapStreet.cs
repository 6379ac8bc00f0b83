namespace LarderLane;

/// <summary>The ways on a city's map: points, pairs of them that are joined, and the point in front of each room's door.</summary>
public sealed class MapStreet
{
    public float[][] points = [];
    public int[][] links = [];
    public Dictionary<string, int> doors = [];

    /// <summary>Lines along which somebody can row, in a city that is crossed by water.</summary>
    public float[][][] boats = [];
}
