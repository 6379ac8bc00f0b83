namespace LarderLane;

/// <summary>The village in the wood: one long way under old trees.</summary>
static class Forest
{
    [Scene("Forest")]
    static IEnumerable<SceneObject> Make() => [IStreet.City("Forest", new Woodland()).Holding(Giants())];

    /// <summary>The oldest trees, far away in the mist. They hide the sea of the harbour town.</summary>
    static SceneObject Giants()
    {
        var all = new SceneObject("Skyline") { Components = [new Skyline()] };
        var air = Horizon.Air(0.35f);
        foreach (var (x, size) in (ReadOnlySpan<(float, float)>)[(-112, 1.5f), (-70, 1.3f), (-26, 1.6f), (16, 1.4f), (58, 1.6f)])
        {
            var tree = StreetKit.Forest.Show("forest_firs", new(x, -4, 0), 90, false, size);
            tree.Get<MeshRenderer>()!.Material = air;
            all.Holding(tree);
        }
        return all;
    }
}
