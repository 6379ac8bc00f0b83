namespace LarderLane;

static class Merge
{
    /// <summary>The scene of menu and run, one function a subsystem. Made one by one, so that the loading screen goes on moving.</summary>
    [Scene("Merge")]
    static IEnumerable<SceneObject> Make() => InterfaceLayers.Make().Concat(RunSet.Make()).Concat(MenuSet.Make());
}
