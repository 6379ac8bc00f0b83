/*
 * Builds a scene object whose one component is a GlobalData.
 */
namespace LarderLane;

partial class GlobalData
{
    [Template("UIPrefab/GlobalData")]
    static SceneObject Make() => new("GlobalData") { Components = [new GlobalData()] };
}
