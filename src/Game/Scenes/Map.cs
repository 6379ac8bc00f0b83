namespace LarderLane;

static class Map
{
    /// <summary>The map of the cities.</summary>
    [Scene("Map")]
    static IEnumerable<SceneObject> Make()
    {
        yield return new("Map");            // [Later] the cities and their rooms
    }
}
