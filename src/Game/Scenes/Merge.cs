namespace LarderLane;

static partial class Scenes
{
    /// <summary>The scene of menu and run, one function a subsystem. Made one by one, so that the loading screen goes on moving.</summary>
    [Scene("Merge")]
    static IEnumerable<SceneObject> MakeMerge() => MergeInterface().Concat(MergeRun()).Concat(MergeMenu());
}
