namespace LarderLane;

/// <summary>The harbour town: a market street, and the way along the quay.</summary>
static partial class Scenes
{
    static readonly StreetKit harbour = new("World");

    [Scene("MainCity")]
    static IEnumerable<SceneObject> MakeMainCity()
    {
        var (left, right) = (new SceneObject("Left Lane") { LocalPosition = new(-20, 0, 0) }, new SceneObject("Right Lane") { LocalPosition = new(20, 0, 0) });
        yield return new("MainCity")
        {
            Components = [new Track { cityName = "MainCity", trackLeft = left.Transform, trackRight = right.Transform }],
            Children = [left, right, .. MakeMarketStreet(), .. MakeQuay(), .. MakeSpecialPieces(0), .. MakeSpecialPieces(1)],
        };
    }
}
