using static LarderLane.Lane;

namespace LarderLane;

/// <summary>The pieces that come only when they are called for.</summary>
partial class Scenes
{
    static IEnumerable<SceneObject> MakeSpecialPieces(int scene)
    {
        yield break;
    }
}
