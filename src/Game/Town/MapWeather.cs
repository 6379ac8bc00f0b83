namespace LarderLane;

/// <summary>Bright air and clouds where the painted country ends, for windows wider than 16:9 or taller than a phone's. Each city has its own colour.</summary>
public sealed class MapWeather : Component
{
    const float HazeDepth = -305, CloudDepth = -310;

    /// <summary>How white the clouds are in the coloured air, and how fast it takes the next city's colour.</summary>
    const float Whiteness = 0.7f, SecondsToChange = 0.7f;

    /// <summary>How far clouds drift from their places, in picture units, and the seconds that it takes.</summary>
    const float Way = 26, Period = 21;

    readonly List<MapPicture> _haze = [], _clouds = [];
    readonly List<Vector3> _places = [];
    Color _color = Color.White;

    MapClouds _cover = null!;

    /// <param name="cover">Takes its colour, too.</param>
    public static MapWeather Make(MapClouds cover)
    {
        var weather = new MapWeather { _cover = cover };
        weather.AddHaze();
        for (int side = -1; side <= 1; side += 2) weather.AddClouds(side);
        _ = new SceneObject("Weather")
        {
            LocalAngles = MapView.Angles, Components = [weather], Children = [.. weather._haze.Concat(weather._clouds).Select(static picture => picture.Object)],
        };
        return weather;
    }

    /// <summary>It grows thicker outwards and hides where the country ends, on both sides and above.</summary>
    void AddHaze()
    {
        const float reach = 2000, reachAbove = 1200, thin = 200;
        for (int side = -1; side <= 1; side += 2)
        {
            float middle = MapView.Width / 2 + side * (MapView.Width / 2 + MapView.Beside - thin + reach / 2);
            var beside = MapPicture.Make("Maps/haze", [middle - reach / 2, -MapView.Above, reach, MapView.Height + 2 * MapView.Above], HazeDepth);
            beside.Object.LocalScale *= new Vector3(side, 1, 1);
            _haze.Add(beside);
        }
        var above = MapPicture.Make("Maps/haze", [0, 0, reachAbove, MapView.Width * 1.2f], HazeDepth);
        above.Object.LocalPosition = MapView.OnSheet(MapView.Width * 1.1f, -MapView.Above - reachAbove / 2, HazeDepth);
        above.Object.LocalAngles = new(0, 0, 90);
        _haze.Add(above);
    }

    /// <summary>Rows from the top to the bottom, the lower ones in front: smaller clouds along the country's edge, larger ones further out.</summary>
    void AddClouds(int side)
    {
        const int rows = 9, columns = 5, atEdge = 2;
        const float high = 300 / 480f, step = 150, overlap = 210;
        var chance = new Random(5 + side);
        for (int row = 0; row < rows; row++)
            for (int column = 0; column < columns; column++)
            {
                int further = column - atEdge;
                float width = further < 0 ? 230 + 190 * chance.NextSingle() : 340 + 280 * chance.NextSingle();
                float away = further < 0 ? width / 2 + Way + 50 * chance.NextSingle() : 230 + 400 * (further + row % 2 * 0.5f) + 240 * chance.NextSingle();
                float x = MapView.Width / 2 + side * (MapView.Width / 2 + MapView.Beside - overlap + away);
                float foot = 90 + step * (row + column % atEdge * 0.5f) + 80 * chance.NextSingle();
                var cloud = MapPicture.Make("Maps/cloud_" + (1 + (row + column * 2 + (side + 1) / 2) % 3), [x - width / 2, foot - width * high, width, width * high],
                    CloudDepth - row);
                if (chance.Next(2) == 0) cloud.Object.LocalScale *= new Vector3(-1, 1, 1);
                _clouds.Add(cloud);
                _places.Add(cloud.Object.LocalPosition);
            }
    }

    /// <summary>The air of the city that is shown next.</summary>
    public void Become(Color color, bool atOnce)
    {
        Tween.StopAll(this);
        var before = _color;
        if (atOnce) Paint(1);
        else Tween.Value(0, 1, SecondsToChange, Paint, null, true, this);

        void Paint(float share)
        {
            _color = Color.Lerp(before, color, share);
            foreach (var haze in _haze) haze.Tint = _color;
            _cover.Tint = Color.Lerp(_color, Color.White, Whiteness);
            foreach (var cloud in _clouds) cloud.Tint = Color.Lerp(_color, Color.White, Whiteness);
        }
    }

    protected override void Update()
    {
        bool isWider = Canvas.Room.X > MapView.Width + 2 * MapView.Beside;
        for (int i = 0; i < 2; i++) _haze[i].Object.Active = isWider;
        for (int i = 0; i < _clouds.Count; i++)
        {
            _clouds[i].Object.Active = isWider;
            _clouds[i].Object.LocalPosition = _places[i] + Vector3.UnitX * (MathF.Sin((Time.UnscaledNow / Period + i * 0.37f) * MathF.Tau) * Way / MapView.Unit);
        }
    }
}
