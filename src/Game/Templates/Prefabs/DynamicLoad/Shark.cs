namespace LarderLane;

static class Shark
{
    /// <summary>Swims along with the runner through the canals, unseen until a tow begins.</summary>
    [Template("Prefabs/dynamicload/Shark")]
    static SceneObject Make()
    {
        var model = Resources.Load<Model>("Models/Canal/shark");
        return new("Shark")
        {
            Components = [new SharkController()],
            Children = [new("Model")
            {
                Active = false, Components = [new ClipPlayer { Clips = model?.Clips ?? [] }, new SkinnedRenderer { Model = model }],
            }],
        };
    }
}
