namespace LarderLane;

static partial class Scenes
{
    /// <summary>The map of the cities.</summary>
    [Scene("Map")]
    static IEnumerable<SceneObject> MakeMap()
    {
        yield return new("Map");            // [Later] the cities and their rooms
    }
}
