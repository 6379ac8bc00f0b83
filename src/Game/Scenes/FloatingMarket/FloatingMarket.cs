namespace LarderLane;

/// <summary>The floating market: a way of planks between houses on stilts and boats that sell.</summary>
static class FloatingMarket
{
    [Scene("FloatingMarket")]
    static IEnumerable<SceneObject> Make() => [IStreet.City("FloatingMarket", new Stilts())];
}
