namespace LarderLane;

static partial class Templates
{
    [Template("UIPrefab/GlobalData")]
    static SceneObject MakeGlobalData() => new("GlobalData") { Components = [new GlobalData()] };
}
