namespace LarderLane;

/// <summary>The village in the wood: one long way under old trees.</summary>
static class Forest
{
    [Scene("Forest")]
    static IEnumerable<SceneObject> Make() => [IStreet.City("Forest", new Woodland())];
}
