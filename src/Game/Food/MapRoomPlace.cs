namespace LarderLane;

/// <summary>A room on a city's map.</summary>
public sealed class MapRoomPlace
{
    /// <summary>"patch", "ruin", and "1" to "4" for the stages.</summary>
    public Dictionary<string, MapSprite> sprites = [];

    public float[] door = [], button = [];

    /// <summary>The height in the picture from which on somebody stands in front of it.</summary>
    public float depth;

    /// <summary>The spots to hit on the way to each stage.</summary>
    public Dictionary<string, float[][]> hammers = [];
}
