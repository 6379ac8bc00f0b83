namespace LarderLane;

/// <summary>The town on the great wall, high above the clouds.</summary>
static class GreatWall
{
    [Scene("GreatWall")]
    static IEnumerable<SceneObject> Make() => [IStreet.City("GreatWall", new WallWalk())];
}
