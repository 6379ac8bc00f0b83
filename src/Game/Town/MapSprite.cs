namespace LarderLane;

/// <summary>A picture on a city's map: left, top, width, height.</summary>
public sealed class MapSprite
{
    public string file = "";
    public float[] rect = [];
}
