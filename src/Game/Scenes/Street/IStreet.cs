namespace LarderLane;

interface IStreet
{
    IEnumerable<Stretch> Pieces { get; }

    /// <summary>The root of a city's track, bare at first. Its streets are its sub-scenes, in the order of the city's settings.</summary>
    static SceneObject City(string name, params IStreet[] streets)
    {
        SceneObject left = new("Left Lane") { LocalPosition = new(-Track.LaneWidth, 0, 0) }, right = new("Right Lane")
        {
            LocalPosition = new(Track.LaneWidth, 0, 0)
        };
        return new(name)
        {
            Components = [new Track { cityName = name, trackLeft = left.Transform, trackRight = right.Transform, streets = streets }],
            Children = [left, right],
        };
    }
}
