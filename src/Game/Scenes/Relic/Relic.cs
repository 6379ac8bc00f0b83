namespace LarderLane;

/// <summary>The temple city: its street in the jungle, and the glowing hall below it.</summary>
static class Relic
{
    [Scene("Relic")]
    static IEnumerable<SceneObject> Make() => [IStreet.City("Relic", new Temple(), new Hall())];
}
