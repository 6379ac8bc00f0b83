namespace LarderLane;

/// <summary>The canal city: its quays, and the lagoon, over which a shark tows the runner.</summary>
static class Canals
{
    [Scene("Canals")]
    static IEnumerable<SceneObject> Make() => [IStreet.City("Canals", new Quays(), new Lagoon())];
}
