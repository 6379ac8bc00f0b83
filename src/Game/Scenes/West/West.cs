namespace LarderLane;

/// <summary>The frontier town: its main street, and the gold mine, through which one rides in carts.</summary>
static class West
{
    [Scene("West")]
    static IEnumerable<SceneObject> Make() => [IStreet.City("West", new Frontier(), new Mine())];
}
