namespace LarderLane;

/// <summary>A room on a city's map.</summary>
public sealed class MapRoomPlace
{
    public string name = "";

    /// <summary>Where its door looks in the picture: "left" or "right".</summary>
    public string facing = "";

    /// <summary>"patch", "ruin", and "1" to "4" for the stages.</summary>
    public Dictionary<string, MapSprite> sprites = [];

    /// <summary>A place for its price, before the corner that looks at us.</summary>
    public float[] button = [];

    /// <summary>The height in the picture from which on somebody stands in front of it.</summary>
    public float depth;
}
