namespace LarderLane;

/// <summary>The floating market: a way of planks between houses on stilts and boats that sell.</summary>
static class FloatingMarket
{
    [Scene("FloatingMarket")]
    static IEnumerable<SceneObject> Make() => [IStreet.City("FloatingMarket", new Stilts()).Holding(Spires())];

    static SceneObject Spires()
    {
        var spires = StreetKit.FloatingMarket.Show("market_horizon", new(0, -7, 0), 0, false);
        spires.Get<MeshRenderer>()!.Material = Horizon.Air();
        spires.LocalScale = new(0.85f, 1.15f, 1);                      // close together: the street leaves little room between its houses
        return new("Skyline") { Components = [new Skyline()], Children = [spires] };
    }
}
