namespace LarderLane;

static partial class Scenes
{
    /// <summary>The scene of menu and run, one function a subsystem.</summary>
    [Scene("Merge")]
    static IEnumerable<SceneObject> MakeMerge() => [.. MergeInterface(), .. MergeRun(), .. MergeMenu()];
}
