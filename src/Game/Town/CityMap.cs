namespace LarderLane;

/// <summary>One city on the map: its ground and its rooms.</summary>
public sealed class CityMap : Component
{
    /// <summary>Behind everything that stands on the ground.</summary>
    const float GroundDepth = 400, BesideDepth = 420;

    public CityRoom[] cityRooms = [];
    public Color greyColor = "8C93AE", normalColor = Color.White;

    MapPicture _ground = null!;
    readonly List<MapPicture> _beyond = [];
    List<MapPicture> _pictures = [];

    public MapWays Ways { get; private init; } = null!;

    public static CityMap Make(CityProfile city)
    {
        var layout = MapLayout.Of(city.Map);
        string folder = $"Maps/{city.Map}/";
        var sheet = new SceneObject("Pictures") { LocalAngles = MapView.Angles };
        var map = new CityMap
        {
            Ways = new(layout), _ground = MapPicture.Make(folder + "backdrop", [0, 0, MapView.Width, MapView.Height], GroundDepth),
            cityRooms = [.. layout.rooms.Select(room => new CityRoom(folder, room))],
        };
        map._ground.Object.Name = "map01";
        sheet.Holding(map._ground.Object);
        // the country around it; in windows still taller than a phone's it is turned over, so that it goes on without a seam
        const float wide = MapView.Width + 2 * MapView.Beside, high = MapView.Height + 2 * MapView.Above;
        foreach (var (down, upright) in (ReadOnlySpan<(int, int)>)[(0, 1), (-2, -1), (0, -1)])
        {
            var part = MapPicture.Make(folder + "beyond", [-MapView.Beside, down * high - MapView.Above, wide, high], BesideDepth);
            part.IsBeyond = true;
            part.Object.LocalScale *= new Vector3(1, upright, 1);
            map._beyond.Add(part);
            sheet.Holding(part.Object);
        }
        foreach (var room in map.cityRooms) sheet.Holding(room.Make());
        map._pictures = sheet.GetAllInChildren<MapPicture>();
        _ = new SceneObject(city.Map)
        {
            Active = false, Components = [map], Children = [sheet, .. map.cityRooms.Select(static room => room.Site)]
        };
        return map;
    }

    public bool IsReady => _pictures.TrueForAll(static picture => picture.IsReady);

    /// <summary>Reads its pictures before anybody sees it.</summary>
    public void Prepare()
    {
        foreach (var picture in _pictures) picture.Prepare();
    }

    /// <summary>How much is seen of all pictures while they come in.</summary>
    public void Fade(float seen)
    {
        foreach (var picture in _pictures) picture.Alpha = seen;
    }

    public void InitCityRoomInfo(CityTransitionType city, bool isUpdate)
    {
        for (int i = 0; i < cityRooms.Length; i++) cityRooms[i].SetRommInfo(city, i + 1, isUpdate);
        _ground.Tint = Atlas.Of(city) is { IsOpen: true } ? normalColor : greyColor;
        foreach (var part in _beyond) part.Tint = _ground.Tint;
    }
}
