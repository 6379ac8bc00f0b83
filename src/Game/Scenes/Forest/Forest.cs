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
        (string Tree, float X, float Size)[] trees =
            [("forest_firs", -112, 1.5f), ("forest_oak", -66, 1.3f), ("forest_firs", -22, 1.5f), ("forest_oak", 34, 1.3f)];
        foreach (var (name, x, size) in trees)
        {
            var tree = StreetKit.Forest.Show(name, new(x, -4, 0), 90, false, size);
            tree.Get<MeshRenderer>()!.Material = Horizon.Air;
            all.Holding(tree);
        }
        return all;
    }
}
