namespace LarderLane;

static partial class Scenes
{
    /// <summary>The first city.</summary>
    [Scene("MainCity")]
    static IEnumerable<SceneObject> MakeMainCity()
    {
        yield return new("MainCity");       // [Later] its track
    }
}
