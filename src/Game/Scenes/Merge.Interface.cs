namespace LarderLane;

static partial class Scenes
{
    /// <summary>Screens, popups, tips and their sounds.</summary>
    static IEnumerable<SceneObject> MergeInterface()
    {
        yield return new("Interface") { Components = [new UIScreenController()] };          // [Later] its layers
    }
}
