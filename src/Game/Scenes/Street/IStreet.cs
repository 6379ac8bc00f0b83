namespace LarderLane;

interface IStreet
{
    IEnumerable<Stretch> Pieces { get; }

    /// <summary>The root of a city's track. Its streets are its sub-scenes, in the order of the city's settings.</summary>
    static SceneObject City(string name, params ReadOnlySpan<IStreet> streets)
    {
        SceneObject left = new("Left Lane") { LocalPosition = new(-Track.LaneWidth, 0, 0) }, right = new("Right Lane")
        {
            LocalPosition = new(Track.LaneWidth, 0, 0)
        };
        var city = new SceneObject(name)
        {
            Components = [new Track { cityName = name, trackLeft = left.Transform, trackRight = right.Transform }], Children = [left, right],
        };
        for (int i = 0; i < streets.Length; i++)
        {
            int order = i;
            foreach (var piece in streets[i].Pieces) piece.With(settings => settings.subscene = order).Build().SetParent(city, false);
        }
        return city;
    }
}
