namespace LarderLane;

/// <summary>Where everything lies on a city's map, in units of its picture: 720 x 1280, from the upper left corner.</summary>
public sealed class MapLayout
{
    /// <summary>Room 1 first.</summary>
    public List<MapRoomPlace> rooms = [];
    public MapStreet street = new();

    public static MapLayout Of(string map) => Json.Read<MapLayout>(Resources.Load<string>($"Maps/{map}/map")!);
}
