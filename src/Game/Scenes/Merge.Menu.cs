namespace LarderLane;

static partial class Scenes
{
    /// <summary>The set of the main menu.</summary>
    static IEnumerable<SceneObject> MergeMenu()
    {
        yield return new("Menu Set");           // [Later] the characters and their street
    }
}
